import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { ClaimsParamList, ClaimsScreen } from './paths';

export const useClaimsNavigation = <Name extends ClaimsScreen = ClaimsScreen>() =>
  useNavigation<NativeStackNavigationProp<ClaimsParamList, Name>>();

export const useClaimsParams = <Name extends ClaimsScreen>() => useRoute<RouteProp<ClaimsParamList, Name>>().params;
