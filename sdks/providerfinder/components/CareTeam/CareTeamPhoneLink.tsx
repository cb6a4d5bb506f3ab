/*
 * Offers the right way to contact a helper. Without a phone it points to the ID card; with one it
 * gives a link that calls the number. Providers get nothing here.
 */
import { View } from 'react-native';

import { callPhoneNumber } from '@core/device';
import { formatLabel } from '@core/format';
import { AppUrl, Icon } from '@core/models';
import type { CareTeamMember } from '@sdks/careteam/contract';
import { Link, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface CareTeamPhoneLinkProps {
  /** Runs before the ID cards open. */
  onIdCardPress?: () => void;
  teamMember: CareTeamMember;
}

function useCareTeamPhoneLink({ onIdCardPress }: Pick<CareTeamPhoneLinkProps, 'onIdCardPress'>) {
  const context = useProviderFinderContext('careTeamPhoneLink');
  return {
    ...context,
    // Replaces the prop of the same name for the component below. Inside, the name still means the
    // caller's callback, as a shorthand method does not bind its own name, so this does not call
    // itself.
    onIdCardPress() {
      onIdCardPress?.();
      context.navigationHandler.linkTo({ action: AppUrl.IDCARD_LANDING });
    },
  };
}

/** How to reach someone of the care team. A provider's own details say that. */
export function CareTeamPhoneLink({ teamMember, ...props }: CareTeamPhoneLinkProps) {
  // The hook must run before the return for providers, to keep the order of hooks the same.
  const { content, getIconNode, onIdCardPress, styles, testId } = useCareTeamPhoneLink(props);
  const { phone, type } = teamMember;
  if (type === 'provider') return null;
  if (!phone) {
    return (
      <View style={styles.container}>
        <Text style={styles.contactInstructions}>{content.advocateContactIdCard}</Text>
        <Link icon={getIconNode(Icon.ID_CARD)} label={content.idCard} onPress={onIdCardPress} testID={testId`idCard`} />
      </View>
    );
  }

  // An advocate gets an instruction and the bare number, without any extension. Others, such as a
  // coach with 800-555-0145 and extension 12, get Call 800-555-0145 and (ext-12).
  const isAdvocate = type === 'advocate';
  return (
    <View style={styles.container}>
      {isAdvocate && <Text style={styles.contactInstructions}>{content.advocateContactPhone}</Text>}
      <Link
        icon={getIconNode(Icon.PHONE)}
        label={isAdvocate ? phone.number : formatLabel(content.callPhone, { phone: phone.number })}
        onPress={() => callPhoneNumber(phone.number)}
        testID={testId`phone`}
      />
      {!isAdvocate && phone.extension ? <Text h5>{`(ext-${phone.extension})`}</Text> : null}
    </View>
  );
}
