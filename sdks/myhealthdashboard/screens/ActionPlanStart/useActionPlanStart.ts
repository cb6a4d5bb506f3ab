/*
 * Decides what pressing the start button means for the plan named in the route. The plan in
 * progress is simply opened, a different one in progress raises a question first, and otherwise
 * the plan is started. After a start, the next screen depends on whether the plan needs a device
 * that the tracking summary doesn't show.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useAction } from '@core/hooks';
import { readOr, useAsyncResource } from '@core/sdk';

import { type MyHealthDashboardParamList, Screen } from '../../contract';
import { useActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { isTracked, metricOfPlan } from '../ActionPlan/planProgress';

export function useActionPlanStart() {
  const context = useMyHealthDashboardContext('actionPlanStart');
  const { actionPlansService, activityTrackingService, logger, navigation } = context;
  const { actionPlanId } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.ACTION_PLAN_START>>().params;
  const { actionPlan: current, actionPlans } = useActiveActionPlan();
  const [readSummary] = useAsyncResource(activityTrackingService.getSummary);
  const [asksToSwitch, setAsksToSwitch] = useState(false);

  const plan = actionPlans.find(({ id }) => id === actionPlanId);
  // The screen reads the plan's fields without checks, so an unknown id has to stop here.
  if (!plan) throw new Error(`There is no action plan ${actionPlanId}`);
  const metric = plan.deviceRequired ? metricOfPlan[plan.category] : undefined;
  // Without its trackers the plan can be started all the same.
  const summary = readOr(readSummary, undefined);
  // All three conditions must hold: a required device with a known metric, a summary that could be
  // read, and no tracking of that metric. With a missing summary this is false, and the start
  // leads to the plan itself.
  const needsDevice = metric !== undefined && summary !== undefined && !isTracked(summary, metric);
  const isCurrent = current?.id === actionPlanId;

  const start = useAction(
    async () => {
      await actionPlansService.startActionPlan({ actionPlanId });
      // Runs only after the service call succeeds. Replacing the screen keeps the back action from
      // returning to the start button.
      navigation.replace(needsDevice ? Screen.ACTION_PLAN_LINK_DEVICE : Screen.ACTION_PLAN);
    },
    (error) => logger.error('Failed to start an action plan', { error }),
  );

  return {
    ...context,
    asksToSwitch,
    closeQuestion: () => setAsksToSwitch(false),
    current,
    isCurrent,
    onStartPress() {
      if (isCurrent) navigation.replace(Screen.ACTION_PLAN);
      else if (current) setAsksToSwitch(true);
      else void start.run();
    },
    onSwitchPress() {
      // Closes the popup first, because an error from the start is shown on the screen beneath it.
      setAsksToSwitch(false);
      void start.run();
    },
    plan,
    start,
  };
}
