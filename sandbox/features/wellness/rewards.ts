import {
  type FinishedCode,
  incentiveActivities,
  incentives,
  milestoneActivities,
  milestones,
  rewardPrograms,
} from '@app/features/engagement/mocks/rewards';
import { EngagementFeatures as Area } from '@sdks/engagement/contract';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { dayFromNow } from '../../clock';
import { isAdult } from '../../members';
import { rememberFor } from '../../state';
import { stepsDoneBy } from './actionPlans';
import { isCompleted, offered } from './questionnaires';

/** The activity codes of what each person has reported. */
export const reportedBy = rememberFor(() => new Set<string>());

/** The kinds of rewards that they have. */
const flags: Record<string, string[]> = {
  'frank.dillard': [Area.MONETARY_REWARDS],
  'grace.whitlock': [Area.MYREWARDS, Area.NON_MONETARY_REWARDS],
  'ruth.okafor': [Area.CHALLENGES, Area.MYREWARDS],
  'tanya.brooks': [Area.MONETARY_REWARDS, Area.NON_MONETARY_REWARDS],
  'walter.brandt': [Area.NON_MONETARY_REWARDS, Area.STOREFRONT],
};

/** Their plan pays in points. */
const POINTS = ['ruth.okafor'];
const ALL_DONE = ['tanya.brooks'];

function finishedBy(call: Pick<Call, 'account' | 'person'>): FinishedCode[] {
  const { person } = call;
  const [checkIn = ''] = offered(call);
  const codes: FinishedCode[] = isCompleted(person, checkIn, dayFromNow(-365)) ? ['HEALTH_CHECK_IN'] : [];
  const reports = (['MNTLY_ACT', 'SLEEP'] as const).filter((code) => reportedBy(person).has(code));
  return [...codes, ...reports];
}

export const rewardsStoryOf = (call: Pick<Call, 'account' | 'person'>) => ({
  finished: finishedBy(call),
  isAdult: isAdult(call.person),
  planSteps: stepsDoneBy(call.person),
  rewardType: POINTS.includes(call.account.username) ? ('POINTS' as const) : undefined,
});

export const rewards: SandboxFeature = {
  flags: ({ username }) => flags[username] ?? [],
  operations: {
    bhrControllerGetBhrActivities: (call) => incentiveActivities(call.translate, rewardsStoryOf(call)),
    bhrControllerGetBhrIncentives(call) {
      const answer = incentives(call.translate, rewardsStoryOf(call));
      // "GC" asks for the key activities.
      const isWanted = call.params.filter === 'GC' ? 'isGatekeeper' : 'id';
      return { ...answer, programs: answer.programs?.filter((program) => program[isWanted]) };
    },
    rewardsControllerGetRewardsMilestones: ({ account }) => milestones(ALL_DONE.includes(account.username)),
    rewardsControllerGetRewardsMilestonesActivities: ({ params }) => milestoneActivities(params.milestoneCd ?? ''),
    rewardsControllerGetRewardsPrograms: ({ params, translate }) => rewardPrograms(translate, params.program),
  },
};
