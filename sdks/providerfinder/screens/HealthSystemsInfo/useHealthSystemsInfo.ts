import { type RouteProp, useRoute } from '@react-navigation/native';

import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';

export function useHealthSystemsInfo() {
  const context = useProviderFinderContext('healthSystemsInfo');
  const { healthSystem } = useRoute<RouteProp<ProviderFinderParamList, Screen.HEALTH_SYSTEM>>().params;
  return {
    ...context,
    healthSystem,
    memberServicePhone: healthSystem.hsePhNo,
    onBackToCareTeamPress: () => context.navigation.navigate(Screen.MY_CARETEAM, undefined, { pop: true }),
  };
}
