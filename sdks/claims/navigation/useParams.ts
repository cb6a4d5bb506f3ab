import { type RouteProp, useRoute } from '@react-navigation/native';

import type { ClaimsParamList } from './routes';

/** The parameters of the screen that is being drawn; its name only selects their type. */
export function useParams<Name extends keyof ClaimsParamList>(
  _screen: Name,
): RouteProp<ClaimsParamList, Name>['params'] {
  return useRoute<RouteProp<ClaimsParamList, Name>>().params;
}
