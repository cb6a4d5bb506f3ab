import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAnalyticsOnFocus } from '@core/hooks';

import { DisclaimerContent } from '../../components/Disclaimers/DisclaimerContent';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { PROVIDER_FINDER_TAGS } from '../../tags';

export function Disclaimer() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.DISCLAIMER>>();
  useAnalyticsOnFocus({ tag: PROVIDER_FINDER_TAGS.STATES.SEARCH_RESULTS_DISCLAIMER });
  return <DisclaimerContent {...params} />;
}
