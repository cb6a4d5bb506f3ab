/*
 * Ties the reward routes to the screen components shown for them: badges, dollars, points and the
 * My Rewards page. An entry holds a getter rather than the component itself, so the component is
 * read only when the getter is called. The screen modules are still imported statically and load
 * along with this table.
 */
import { EngagementRoutes } from '../contract';
import type { ScreenList } from '../core/types';
import { AboutBadgesScreen } from './badges/AboutBadgesScreen';
import { BadgesScreen } from './badges/BadgesScreen';
import { CashIncentivesScreen } from './dollars/CashIncentivesScreen';
import { EarnRewardsDollarsScreen } from './dollars/EarnRewardsDollarsScreen';
import { RewardDollarsActivitiesScreen } from './dollars/RewardDollarsActivitiesScreen';
import { MyRewardsScreen } from './MyRewardsScreen';
import { CollectRewardsPointsScreen } from './points/CollectRewardsPointsScreen';
import { HowToEarnRewardsPointsScreen } from './points/HowToEarnRewardsPointsScreen';
import { RewardPointsActivitiesScreen } from './points/RewardPointsActivitiesScreen';

/**
 * Reading a component inside its getter tolerates import cycles: a screen module that is still
 * loading when the table is built is not touched until later.
 */
export const rewardsScreens: ScreenList = {
  [EngagementRoutes.BADGES]: { getComponent: () => BadgesScreen },
  [EngagementRoutes.BADGES_ABOUT]: { getComponent: () => AboutBadgesScreen },
  [EngagementRoutes.CASH_INCENTIVES]: { getComponent: () => CashIncentivesScreen },
  [EngagementRoutes.MY_REWARDS]: { getComponent: () => MyRewardsScreen },
  [EngagementRoutes.REWARDS_DOLLARS_ACTIVITIES]: { getComponent: () => RewardDollarsActivitiesScreen },
  [EngagementRoutes.REWARDS_DOLLARS_EARN]: { getComponent: () => EarnRewardsDollarsScreen },
  [EngagementRoutes.REWARDS_POINTS_ACTIVITIES]: { getComponent: () => RewardPointsActivitiesScreen },
  [EngagementRoutes.REWARDS_POINTS_COLLECT]: { getComponent: () => CollectRewardsPointsScreen },
  [EngagementRoutes.REWARDS_POINTS_HOW_TO_EARN]: { getComponent: () => HowToEarnRewardsPointsScreen },
};
