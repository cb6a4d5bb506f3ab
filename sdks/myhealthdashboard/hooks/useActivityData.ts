/*
 * Chooses the reader for the content that one activity of a plan refers to. The type of the
 * activity decides which of the three conditional loads is switched on, and the same type then
 * picks the matching reader from a table. All three hooks run on every render, since React needs
 * them in the same order each time.
 */
import { Engagement } from '@core/models';
import { type ResourceReader, useAsyncResourceWhen } from '@core/sdk';

import { useMyHealthDashboardContextOnly } from '../MyHealthDashboardContext';
import type { StepActivity } from '../services/plans/types';

const { ActivityType } = Engagement;

type ActivityReader = ResourceReader<{ image?: { uri: string }; title: string } | undefined>;

/** The reader of what an activity opens. */
export function useActivityData({
  referenceId,
  type,
}: Pick<StepActivity, 'referenceId' | 'type'>): ActivityReader | undefined {
  const { actionPlansService, engagementContentService } = useMyHealthDashboardContextOnly();
  // Videos come from the same call as articles, so both types share one load and one reader.
  const isArticle = type === ActivityType.Article || type === ActivityType.Video;
  const [readArticle] = useAsyncResourceWhen(isArticle, engagementContentService.getArticle, { id: referenceId });
  const [readChallenge] = useAsyncResourceWhen(type === ActivityType.Challenge, actionPlansService.getChallenge, {
    challengeId: referenceId,
  });
  const [readMealPlan] = useAsyncResourceWhen(type === ActivityType.MealPlan, actionPlansService.getMealPlan, {
    mealPlanId: referenceId,
  });

  // The partial record makes the lookup possibly undefined: a type outside these four has no
  // reader, and the caller must allow for that.
  const readers: Partial<Record<string, ActivityReader>> = {
    [ActivityType.Article]: readArticle,
    [ActivityType.Challenge]: readChallenge,
    [ActivityType.MealPlan]: readMealPlan,
    [ActivityType.Video]: readArticle,
  };
  return readers[type];
}
