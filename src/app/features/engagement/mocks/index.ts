/*
 * Maps operation names to functions that produce mocked answers, and registers each function under
 * both the commercial and the Tolva business. Because the table holds functions and not finished
 * answers, the relative dates inside them are worked out when an operation is called.
 */
import type { Translate } from '@core/content';
import { Business } from '@core/models';
import type { MockTable } from '@core/service';
import { mapValues } from '@core/utils';

import { carePlan, carePlanArticle } from './carePlans';
import { incentiveActivities, incentives, milestoneActivities, milestones, rewardPrograms } from './rewards';

/**
 * Picks the first of the two texts a translator is given, so these answers are in English.
 */
const english: Translate = (text) => text;

/** What only the wellness clients ask for. Their other operations are the health dashboard's too. */
export const wellnessClientMocks: MockTable = mapValues(
  {
    bhrControllerGetBhrActivities: () => incentiveActivities(english),
    bhrControllerGetBhrIncentives: () => incentives(english),
    GET_PROGRAM_CHAT_HOURS: () => ({ topicsInfo: [] }),
    careplanControllerCarePlanUpdate: () => ({ isSuccess: true }),
    careplanControllerEligibleCareplan: () => ({ carePlans: [carePlan(english)] }),
    contentHubControllerGetItem: () => carePlanArticle(english),
    homeTestKitControllerGetOrderDetails: () => ({ isEligible: true }),
    questionnaireControllerEligibleQuestionnaires: () => ({ questionnaires: [] }),
    rewardsControllerGetRewardsMilestones: () => milestones(),
    // Fixed to M1, the completed milestone, whose two activities add up to 75 + 25 = 100 points.
    rewardsControllerGetRewardsMilestonesActivities: () => milestoneActivities('M1'),
    rewardsControllerGetRewardsPrograms: () => rewardPrograms(english),
    selfReportedActivityRequest: () => ({ status: 'success' }),
  },
  (answer: () => object) => ({ [Business.COMMERCIAL]: answer, [Business.TOLVA]: answer }),
);
