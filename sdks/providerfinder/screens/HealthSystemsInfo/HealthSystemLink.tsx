import { handleLinkNavigation } from '@core/device';
import { AppUrl } from '@core/models';
import { NavigationLink } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface HealthSystemLinkProps {
  description?: string;
  externalLink?: string;
  /** Whose page it is, for those who only hear the label. */
  founderName: string;
  isContactUs?: boolean;
  isExternalLink?: boolean;
  isNurseLineProgramId?: boolean;
  label: string;
  nurseProgramId?: string;
  /** Runs after an outside link, whether or not it could be opened. */
  onPress?: () => void;
}

export function HealthSystemLink({
  description,
  externalLink,
  founderName,
  isContactUs,
  isExternalLink = false,
  isNurseLineProgramId,
  label,
  nurseProgramId,
  onPress,
}: HealthSystemLinkProps) {
  const { navigationHandler, styles } = useProviderFinderContext('healthSystemLink');
  function follow() {
    if (isExternalLink) {
      handleLinkNavigation(externalLink);
      onPress?.();
    } else if (isContactUs) {
      navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
    } else if (isNurseLineProgramId && nurseProgramId) {
      navigationHandler.linkTo({ action: AppUrl.PROGRAMS_DETAILS, params: { programId: nurseProgramId } });
    }
  }

  return (
    <NavigationLink
      accessibilityLabel={[founderName, label, description].filter(Boolean).join(' ')}
      external={isExternalLink}
      label={label}
      onPress={follow}
      styles={styles.navigationLink}
      subtitle={description}
      testID="healthSystemExtLnk"
    />
  );
}
