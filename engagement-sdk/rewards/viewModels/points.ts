import { EngagementRoutes } from '../../contract';
import type { LoadingState } from '../../core/AbstractViewModel';
import type { RewardsCmsContent } from '../../documents/types/rewards';
import type { RewardActivity, RewardMilestone, RewardMilestones, RewardProgram } from '../types';
import { RewardsViewModel } from './RewardsViewModel';

interface CollectState extends LoadingState {
  rewards?: RewardMilestones;
}

/** The milestones on the way to a reward. */
export class CollectRewardsPointsViewModel extends RewardsViewModel<CollectState> {
  getInitialState(): CollectState {
    return { loading: true };
  }

  load(): Promise<boolean> {
    return this.read(async () => {
      const { rewardsContentService, rewardsService } = this.services;
      return { rewards: await rewardsService.getRewardsMilestones(await rewardsContentService.getContent()) };
    });
  }
}

interface HowToEarnState extends LoadingState {
  content?: RewardsCmsContent['howToEarnRewardsPoints'];
  programs?: RewardProgram[];
}

export class HowToEarnRewardsPointsViewModel extends RewardsViewModel<HowToEarnState> {
  getInitialState(): HowToEarnState {
    return { loading: true };
  }

  load(): Promise<boolean> {
    return this.read(async () => {
      const { rewardsContentService, rewardsService } = this.services;
      const content = await rewardsContentService.getContent();
      return {
        content: content.howToEarnRewardsPoints,
        programs: await rewardsService.getRewardsPrograms(content),
      };
    });
  }
}

interface PointsActivitiesState extends LoadingState {
  activities: RewardActivity[];
  selectedMilestone?: RewardMilestone;
}

/** What has earned points within one milestone. */
export class RewardPointsActivitiesViewModel extends RewardsViewModel<PointsActivitiesState> {
  getInitialState(): PointsActivitiesState {
    return { activities: [], loading: true };
  }

  async load(milestoneCd: string): Promise<void> {
    const isRead = await this.read(async () => {
      const { rewardsContentService, rewardsService } = this.services;
      const content = await rewardsContentService.getContent();
      const [activities, { milestones }] = await Promise.all([
        rewardsService.getRewardsMilestonesActivities(milestoneCd, content),
        rewardsService.getRewardsMilestones(content),
      ]);
      return { activities, selectedMilestone: milestones.find((milestone) => milestone.milestoneCd === milestoneCd) };
    });
    const title = this.state.selectedMilestone?.screenTitle;
    if (isRead && title)
      this.engagement.headerListener.emit({ route: EngagementRoutes.REWARDS_POINTS_ACTIVITIES, title });
  }
}
