import { Engagement } from '@core/models';

const { ActionPlanId: Id } = Engagement;

/** Who is in the middle of a plan, how many of its steps they have done, and for how many days they are on the next one. */
export const UNDER_WAY: Partial<
  Record<string, [planId: Engagement.ActionPlanId, stepsCompleted: number, days?: number]>
> = {
  c1001: [Id.GET_ACTIVE, 1],
  c2001: [Id.SLEEP_BETTER, 2],
  c3001: [Id.REDUCE_STRESS, 1, 5],
  c8001: [Id.REDUCE_STRESS, 1],
  c9801: [Id.REDUCE_STRESS, 1],
  t1001: [Id.INCREASE_ENERGY, 2, 5],
};
