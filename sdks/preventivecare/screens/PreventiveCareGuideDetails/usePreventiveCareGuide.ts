import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAnalyticsOnFocus } from '@core/hooks';

import type { PreventiveCareGuideParamList, Screen } from '../../contract';
import { usePreventiveCares } from '../../hooks/usePreventiveCares';
import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import { SERVICES } from '../../utils/preventiveServices';

export function usePreventiveCareGuide() {
  const { content, getIcon, styles } = usePreventiveCareGuideContext();
  const { code } = useRoute<RouteProp<PreventiveCareGuideParamList, Screen.DETAILS>>().params;
  useAnalyticsOnFocus({ tag: SERVICES[code].stateTag });

  return {
    careSummary: usePreventiveCares().find((summary) => summary.code === code),
    content: content.services[code],
    icon: getIcon(SERVICES[code].icon),
    styles: styles.preventiveCareGuide,
  };
}
