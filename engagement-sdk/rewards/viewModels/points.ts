import { EngagementRoutes } from '../../contract';
import type { RewardsCmsContent } from '../../documents/types/rewards';
import type { RewardActivity, RewardMilestone, RewardMilestones, RewardProgram } from '../types';
import { LoadingViewModel, type LoadingState } from './LoadingViewModel';

interface CollectState extends LoadingState {
  rewards?: RewardMilestones;
}

/** The milestones on the way to a reward. */
export class CollectRewardsPointsViewModel extends LoadingViewModel<CollectState> {
  getInitialState(): CollectState {
    return { loading: true };
  }

  load(): Promise<void> {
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

export class HowToEarnRewardsPointsViewModel extends LoadingViewModel<HowToEarnState> {
  getInitialState(): HowToEarnState {
    return { loading: true };
  }

  load(): Promise<void> {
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
export class RewardPointsActivitiesViewModel extends LoadingViewModel<PointsActivitiesState> {
  getInitialState(): PointsActivitiesState {
    return { activities: [], loading: true };
  }

  async load(milestoneCd: string): Promise<void> {
    await this.read(async () => {
      const { rewardsContentService, rewardsService } = this.services;
      const content = await rewardsContentService.getContent();
      const [activities, { milestones }] = await Promise.all([
        rewardsService.getRewardsMilestonesActivities(milestoneCd, content),
        rewardsService.getRewardsMilestones(content),
      ]);
      return { activities, selectedMilestone: milestones.find((milestone) => milestone.milestoneCd === milestoneCd) };
    });
    const { selectedMilestone } = this.state;
    // After a late answer another one is on screen.
    if (selectedMilestone?.milestoneCd !== milestoneCd || !selectedMilestone.screenTitle) return;
    const { screenTitle: title } = selectedMilestone;
    this.engagement.headerListener.emit({ route: EngagementRoutes.REWARDS_POINTS_ACTIVITIES, title });
  }
}
