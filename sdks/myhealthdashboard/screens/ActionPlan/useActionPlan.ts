/*
 * Gathers what the plan screen needs: the shared context, the plan with its metric and device
 * state, and the handlers that navigate onwards.
 */
import { useChildComponentContext } from '@ui';

import { MY_HEALTH_DASHBOARD_TAGS, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { StepDetails } from '../../services/plans/types';
import { usePlanDevice } from './usePlanDevice';

export function useActionPlan() {
  const context = useMyHealthDashboardContext('actionPlan');
  const { metrics, navigation } = context;
  // `hasDevice` is undefined when the tracking summary could not be read. The default turns that
  // into `true`, so only a definite `false` brings up the prompt to link a device.
  const { actionPlan, deviceNeeded, hasDevice = true, metricCategory } = usePlanDevice();
  const childContext = useChildComponentContext({ inverted: true });

  return {
    ...context,
    actionPlan,
    childContext,
    deviceNeeded,
    headerImage: actionPlan?.images.card ?? '',
    metricCategory,
    onLinkDevicePress: () => navigation.navigate(Screen.ACTION_PLAN_LINK_DEVICE),
    onRatePlanPress: () => navigation.navigate(Screen.ACTION_PLAN_RATE_PLAN),
    // The press is recorded before navigating. The step screen gets only the id, so it has to find
    // the step again by itself.
    onStepPress(step: StepDetails) {
      metrics.trackAction(MY_HEALTH_DASHBOARD_TAGS.ACTIONS.ACTION_PLANS_DETAIL_STEP_LINK, {
        'a.actionPlanName': actionPlan?.name,
        'a.actionPlanStepName': step.title,
        'a.actionPlanStepOrder': step.order,
      });
      navigation.navigate(Screen.ACTION_PLAN_STEP, { stepId: step.id });
    },
    showAddDevice: metricCategory !== undefined && !hasDevice,
    // If the trackers fail, the progress that is read from them says so in its own place.
    showMetricProgress: metricCategory !== undefined && hasDevice,
  };
}
