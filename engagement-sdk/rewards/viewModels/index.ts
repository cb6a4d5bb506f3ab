import { AboutBadgesViewModel, BadgesViewModel } from './badges';
import {
  BhrIncentivesViewModel,
  CashIncentivesViewModel,
  GatekeeperViewModel,
  RewardDollarsActivitiesViewModel,
} from './dollars';
import {
  CollectRewardsPointsViewModel,
  HowToEarnRewardsPointsViewModel,
  RewardPointsActivitiesViewModel,
} from './points';

export const rewardsViewModels = {
  aboutBadges: () => AboutBadgesViewModel,
  badges: () => BadgesViewModel,
  bhrIncentives: () => BhrIncentivesViewModel,
  cashIncentives: () => CashIncentivesViewModel,
  collectRewardsPoints: () => CollectRewardsPointsViewModel,
  gatekeeper: () => GatekeeperViewModel,
  howToEarnRewardsPoints: () => HowToEarnRewardsPointsViewModel,
  rewardDollarsActivities: () => RewardDollarsActivitiesViewModel,
  rewardPointsActivities: () => RewardPointsActivitiesViewModel,
};
