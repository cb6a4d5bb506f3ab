import { useRoute, type RouteProp } from '@react-navigation/native';

import { isOfEnumType } from '@core/models';

import { IncentivesFeatures, type IncentivesParamList, IncentivesScreen } from '../contract';

export const AREAS = {
  [IncentivesScreen.CHALLENGES]: {
    analyticsName: 'Challenges',
    comingSoon: IncentivesFeatures.CHALLENGES_COMINGSOON,
    multiContract: IncentivesFeatures.CHALLENGES_MULTICONTRACT,
    vendorPath: '/challenges',
  },
  [IncentivesScreen.MY_REWARDS]: {
    analyticsName: 'My Rewards',
    comingSoon: IncentivesFeatures.SMARTREWARDS_COMINGSOON,
    multiContract: IncentivesFeatures.SMARTREWARDS_MULTICONTRACT,
    vendorPath: '/rewards',
  },
  [IncentivesScreen.REEDEM_REWARDS]: {
    analyticsName: 'Redeem Rewards',
    comingSoon: IncentivesFeatures.STOREFRONT_COMINGSOON,
    multiContract: IncentivesFeatures.STOREFRONT_MULTICONTRACT,
    vendorPath: '/store',
  },
};

const isArea = isOfEnumType(IncentivesScreen);

export const areaOf = (path: string | undefined) => (isArea(path) ? path : IncentivesScreen.MY_REWARDS);

/** What the member came for. */
export function useIncentivesRoute() {
  const { params } = useRoute<RouteProp<IncentivesParamList>>();
  return {
    area: areaOf(params?.path),
    groupId: params && 'groupId' in params ? params.groupId : undefined,
    loadActiveChallenges: String(params?.loadActiveChallenges) === 'true',
  };
}
