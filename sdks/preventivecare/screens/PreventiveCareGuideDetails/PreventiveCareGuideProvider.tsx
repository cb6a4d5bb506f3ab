import { View } from 'react-native';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';
import { BandColumn } from './BandColumn';
import { PreventiveCareGuideDetailsStatus } from './PreventiveCareGuideDetailsStatus';
import { usePreventiveCareGuideProvider } from './usePreventiveCareGuideProvider';

/** The band with the service's status and the way to find care. */
export function PreventiveCareGuideProvider({ careSummary }: { careSummary: PreventiveCareSummary }) {
  const { styles, theme } = usePreventiveCareGuideContext();
  const { onMarkAsDonePress, providerButton } = usePreventiveCareGuideProvider(careSummary.code);
  return (
    <View style={styles.preventiveCareGuideProvider.band}>
      <PreventiveCareGuideDetailsStatus onMarkAsDonePress={onMarkAsDonePress} status={careSummary.serviceStatusCode} />
      {providerButton && <BandColumn {...providerButton} color={theme.colorScheme.primary} />}
    </View>
  );
}
