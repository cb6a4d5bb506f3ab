/*
 * Holds the stars for a plan, sends them and leaves the plan screens. Both buttons run the same
 * submit action and differ only in the tag they track. As with a single activity, a reward delays
 * the departure until its alert is dismissed. Leaving returns to the first screen of the stack and
 * has the service forget its plans.
 */
import { useState } from 'react';

import { useAction, useAnalyticsOnFocus } from '@core/hooks';
import { Engagement } from '@core/models';

import { MY_HEALTH_DASHBOARD_TAGS } from '../../contract';
import type { ActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { myHealthDashboardImage } from '../../illustrations/images';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { ActionPlanReward } from '../../services/plans/types';

const { ActionPlanCategory: Category } = Engagement;
const { ACTIONS, STATES } = MY_HEALTH_DASHBOARD_TAGS;

/** The name of a picture or of an illustration. */
const PICTURES: Partial<Record<Engagement.ActionPlanCategory, string>> = {
  [Category.EatHealthy]: myHealthDashboardImage.ACTION_PLAN_EAT_HEALTHY,
  [Category.GetActive]: myHealthDashboardImage.ACTION_PLAN_GET_ACTIVE,
  [Category.ImproveMySmile]: 'IMPROVE_MY_SMILE',
  [Category.IncreaseEnergy]: myHealthDashboardImage.ACTION_PLAN_INCREASE_ENERGY,
  [Category.LoseWeight]: myHealthDashboardImage.ACTION_PLAN_LOSE_WEIGHT,
  [Category.ReduceStress]: myHealthDashboardImage.ACTION_PLAN_REDUCE_STRESS,
  [Category.SleepWell]: myHealthDashboardImage.ACTION_PLAN_SLEEP_WELL,
};

export function useActionPlanRatePlan(actionPlan: ActiveActionPlan) {
  const context = useMyHealthDashboardContext('actionPlanRatePlan');
  const { actionPlansService, logger, metrics, navigation } = context;
  const [rating, setRating] = useState<number>();
  const [reward, setReward] = useState<ActionPlanReward>();

  const analyticsData = { 'a.actionPlanName': actionPlan.name };
  useAnalyticsOnFocus({ data: analyticsData, tag: STATES.ACTION_PLAN_RATE_PLAN });

  // Shared by the path without a reward and the one after the alert, so the plans are forgotten in
  // both.
  function leave() {
    navigation.popToTop();
    actionPlansService.forgetPlans();
  }

  const submit = useAction(
    async () => {
      // Guards the request, which needs a number; undefined means that no star was chosen yet.
      if (rating === undefined) return;
      const earned = await actionPlansService.ratePlan({ actionPlanId: actionPlan.id, rating });
      // Earning 0 points and no badge leads directly to leave, without an alert.
      if (earned.earnedBadge || earned.earnedPoints) setReward(earned);
      else leave();
    },
    (error) => logger.error('Failed to rate an action plan', { error }),
  );
  // Returns a press handler for the given tag. The press is tracked before the request starts, so
  // a failed attempt is counted, and a retry counts again.
  const submitWith = (tag: string) => () => {
    metrics.trackAction(tag, analyticsData);
    void submit.run();
  };

  // The picture is undefined for a category that PICTURES doesn't list, and the screen then shows
  // none.
  return {
    ...context,
    onAlertDismiss() {
      setReward(undefined);
      leave();
    },
    onDashboardPress: submitWith(ACTIONS.ACTION_PLANS_RATE_PLAN_GO_TO_DASHBOARD_BUTTON),
    onNewPlanPress: submitWith(ACTIONS.ACTION_PLANS_RATE_PLAN_PICK_NEW_PLAN_BUTTON),
    picture: PICTURES[actionPlan.category],
    rating,
    reward,
    setRating,
    submit,
  };
}
