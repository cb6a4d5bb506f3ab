/*
 * Holds the answer about one activity, sends it and decides where the member goes next. The
 * activity is looked up in the plan by the id from the route. A submission that earns something
 * stores the reward and waits for the alert to be dismissed, while one that earns nothing moves on
 * at once; both paths end in moveOn.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useAction, useAnalyticsOnFocus } from '@core/hooks';

import { MY_HEALTH_DASHBOARD_TAGS, type MyHealthDashboardParamList, Screen } from '../../contract';
import type { ActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { useActivityData } from '../../hooks/useActivityData';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { ActionPlanReward } from '../../services/plans/types';

const { ACTIONS, STATES } = MY_HEALTH_DASHBOARD_TAGS;

export function useActionPlanRateActivity(actionPlan: ActiveActionPlan) {
  const context = useMyHealthDashboardContext('actionPlanRateActivity');
  const { actionPlansService, content, logger, metrics, navigation } = context;
  const { activityId } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.ACTION_PLAN_RATE_ACTIVITY>>().params;
  const [helpful, setHelpful] = useState<boolean>();
  const [reward, setReward] = useState<ActionPlanReward>();

  const step = actionPlan.steps.find(({ activities }) => activities.some(({ id }) => id === activityId));
  const activity = step?.activities.find(({ id }) => id === activityId);
  // From here on the step and activity are certain, so an id that isn't in the given plan fails
  // during render.
  if (!step || !activity) throw new Error('activity and task are required');

  // The hook can return no reader; the image is then undefined and the subtitle ends after the
  // step number.
  const data = useActivityData(activity)?.();
  const analyticsData = {
    'a.actionPlanActivityName': activity.title,
    'a.actionPlanActivityType': activity.type,
    'a.actionPlanName': actionPlan.name,
    'a.actionPlanStepName': step.title,
    'a.actionPlanStepOrder': step.order,
  };
  useAnalyticsOnFocus({ data: analyticsData, tag: STATES.ACTION_PLAN_RATE_ACTIVITY });

  // With 4 steps in total, order 4 replaces this screen with the plan's rating, while order 3 goes
  // back to the plan.
  const moveOn = () =>
    step.order >= actionPlan.totalSteps
      ? navigation.replace(Screen.ACTION_PLAN_RATE_PLAN)
      : navigation.popTo(Screen.ACTION_PLAN);

  const submit = useAction(
    async () => {
      // Returning before the try block keeps an unanswered press out of the metrics; past this
      // point the press is tracked whether the call succeeds or fails.
      if (helpful === undefined) return;
      try {
        const { id: actionPlanId } = actionPlan;
        const request = { actionPlanId, activityId, feedback: activity.feedback[0], helpful, stepId: step.id };
        const earned = await actionPlansService.rateActivity(request);
        // Zero points without a badge count as nothing earned.
        if (earned.earnedBadge || earned.earnedPoints) setReward(earned);
        else moveOn();
      } finally {
        metrics.trackAction(ACTIONS.ACTION_PLANS_RATE_ACTIVITY_NEXT_STEP_BUTTON, analyticsData);
      }
    },
    (error) => logger.error('Failed to rate an activity', { error }),
  );

  return {
    ...context,
    activity,
    helpful,
    image: data?.image,
    onAlertDismiss() {
      // Clearing the reward hides the alert before the navigation.
      setReward(undefined);
      moveOn();
    },
    reward,
    setHelpful,
    submit,
    subtitle: `${content.completed} \n ${step.stepNumber} ${data?.title ?? ''}`,
  };
}
