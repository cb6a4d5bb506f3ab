/*
 * Shapes the requests that register an activity or rate a plan or activity, and reduces the
 * answers to ratings to the badge and points earned. The app's `stepId` goes out as `taskId`. The
 * adapters keep no state and don't read the context.
 */
import { AbstractAdapter } from '@core/service';

import type { ActionPlanReward, ActivityRequest, RateActivityRequest, RatePlanRequest } from '../types';
import type { ActivityBody, RateActivityBody, RateActivityResponse, RatePlanBody } from '../wire';

export class RegisterActivityAdapter extends AbstractAdapter {
  transformRequest({ actionPlanId, activityId, stepId }: ActivityRequest): ActivityBody {
    return { actionPlanId, activityId, taskId: stepId };
  }
}

export class RateActionPlanAdapter extends AbstractAdapter {
  transformRequest({ actionPlanId, rating }: RatePlanRequest): RatePlanBody {
    return { actionPlanId, ratingFeedback: rating };
  }

  transformResponse({ earnedBadge, earnedPoints }: ActionPlanReward): ActionPlanReward {
    return { earnedBadge, earnedPoints };
  }
}

export class RateActionPlanActivityAdapter extends AbstractAdapter {
  /**
   * `feedback` may be left out: spreading undefined adds nothing, so `helpful: true` alone sends
   * `[{ response: 'yes' }]`.
   */
  transformRequest({ actionPlanId, activityId, feedback, helpful, stepId }: RateActivityRequest): RateActivityBody {
    return {
      actionPlanId,
      activityId,
      feedback: [{ ...feedback, response: helpful ? 'yes' : 'no' }],
      taskId: stepId,
    };
  }

  transformResponse({ earnedBadge, earnedPoints, isSuccess }: RateActivityResponse): ActionPlanReward {
    // An answer can arrive and still report failure, so the flag is checked before the reward is
    // passed on.
    if (!isSuccess) throw new Error('error updating activity rating');
    return { earnedBadge, earnedPoints };
  }
}
