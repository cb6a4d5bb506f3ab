/*
 * Describes the reward tiles of the dashboard as plain data, without rendering or checking access.
 * getTiles fills six tiles from the content and returns all of them in display order; YourHealth
 * then filters them by their features. The smart flag changes the My Rewards and Badges tiles and
 * leaves the other four alone.
 */
import type { EngagementContent } from '../../content';
import { EngagementFeatures as Feature, EngagementRoutes as Route } from '../../contract';
import type { RouteParams } from '../../core/types';
import type { images } from '../../images';

export interface Tile {
  description: string;
  /** It is there when one of these is on. */
  features: Feature[];
  /**
   * Limited by its type to the names of the png images, so a wrong name in code fails type
   * checking.
   */
  imageKey: keyof typeof images.png;
  /** What the analytics call it. */
  label: string;
  /**
   * Tiles that share the INCENTIVES route differ by the path given here.
   */
  params?: RouteParams;
  /**
   * Where a press leads. It is also the tracked screen unless the tile sets another one.
   */
  route: Route;
  /** Where the analytics count it, if not at the route. */
  screen?: Route;
  title: string;
}

/** In their order. Smart rewards are a partner's. */
export function getTiles(content: EngagementContent['dashboard']['yourHealth'], isSmart: boolean): Tile[] {
  // Labels must differ within the list, because YourHealth uses them as React keys as well as for
  // tracking.
  const { badges, challenges, collectRewards, earnRewards, myRewards, redeemRewards } = content;
  // With smart rewards, My Rewards opens INCENTIVES with a path; otherwise it opens MY_REWARDS
  // without params, under a different label. The last two tiles open routes of their own but are
  // tracked under MY_REWARDS.
  return [
    {
      description: challenges.labels.content,
      features: [Feature.CHALLENGES],
      imageKey: challenges.imageKey,
      label: 'Challenges Tile',
      params: { path: challenges.path },
      route: Route.INCENTIVES,
      title: challenges.labels.title,
    },
    {
      features: [Feature.MYREWARDS, Feature.SMART_REWARDS],
      title: myRewards.labels.title,
      ...(isSmart
        ? {
            description: myRewards.labels.contentForSRRewards,
            imageKey: myRewards.imageKeyForSRRewards,
            label: 'My Rewards Tile',
            params: { path: myRewards.path },
            route: Route.INCENTIVES,
          }
        : {
            description: myRewards.labels.content,
            imageKey: myRewards.imageKey,
            label: 'My Rewards Link',
            route: Route.MY_REWARDS,
          }),
    },
    {
      description: redeemRewards.labels.content,
      features: [Feature.STOREFRONT],
      imageKey: redeemRewards.imageKey,
      label: 'Redeem Rewards Tile',
      params: { path: redeemRewards.path },
      route: Route.INCENTIVES,
      title: redeemRewards.labels.title,
    },
    {
      description: isSmart ? badges.labels.contentForSRBadges : badges.labels.content,
      features: [Feature.BADGES],
      imageKey: isSmart ? badges.imageKeyForSRBadges : badges.imageKey,
      label: 'Badges Link',
      route: Route.BADGES,
      title: badges.labels.title,
    },
    {
      description: collectRewards.labels.content,
      features: [Feature.MONETARY_REWARDS],
      imageKey: collectRewards.imageKey,
      label: 'Collect Rewards',
      route: Route.REWARDS_POINTS_COLLECT,
      screen: Route.MY_REWARDS,
      title: collectRewards.labels.title,
    },
    {
      description: earnRewards.labels.content,
      features: [Feature.NON_MONETARY_REWARDS],
      imageKey: earnRewards.imageKey,
      label: 'Earn Rewards',
      route: Route.REWARDS_DOLLARS_EARN,
      screen: Route.MY_REWARDS,
      title: earnRewards.labels.title,
    },
  ];
}
