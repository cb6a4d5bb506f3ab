import {
  incentiveActivities,
  incentives,
  milestoneActivities,
  milestones,
  rewardPrograms,
} from '@app/features/engagement/mocks/rewards';

import type { SandboxFeature } from '../../backend/feature';

export const rewards: SandboxFeature = {
  operations: {
    bhrControllerGetBhrActivities: ({ translate }) => incentiveActivities(translate),
    bhrControllerGetBhrIncentives: ({ translate }) => incentives(translate),
    rewardsControllerGetRewardsMilestones: () => milestones(),
    rewardsControllerGetRewardsMilestonesActivities: ({ params }) => milestoneActivities(params.milestoneCd ?? ''),
    rewardsControllerGetRewardsPrograms: ({ params, translate }) => rewardPrograms(translate, params.program),
  },
};
