import { readOr, useAsyncResource } from '@core/sdk';
import { useChildComponentContext } from '@ui';

import { MY_HEALTH_DASHBOARD_TAGS, Screen } from '../../contract';
import { useActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { StepDetails } from '../../services/plans/types';
import { isTracked, metricOfPlan } from './planProgress';

export function useActionPlan() {
  const context = useMyHealthDashboardContext('actionPlan');
  const { activityTrackingService, metrics, navigation } = context;
  const { actionPlan } = useActiveActionPlan();
  const [readSummary] = useAsyncResource(activityTrackingService.getSummary);
  const childContext = useChildComponentContext({ inverted: true });

  const metricCategory = actionPlan?.deviceRequired ? metricOfPlan[actionPlan.category] : undefined;
  // If the trackers fail, the progress that is read from them says so in its own place.
  const summary = readOr(readSummary, undefined);
  const hasDevice = metricCategory !== undefined && (!summary || isTracked(summary, metricCategory));

  return {
    ...context,
    actionPlan,
    childContext,
    headerImage: actionPlan?.images.card ?? '',
    metricCategory,
    onLinkDevicePress: () => navigation.navigate(Screen.ACTION_PLAN_LINK_DEVICE),
    onRatePlanPress: () => navigation.navigate(Screen.ACTION_PLAN_RATE_PLAN),
    onStepPress(step: StepDetails) {
      metrics.trackAction(MY_HEALTH_DASHBOARD_TAGS.ACTIONS.ACTION_PLANS_DETAIL_STEP_LINK, {
        'a.actionPlanName': actionPlan?.name,
        'a.actionPlanStepName': step.title,
        'a.actionPlanStepOrder': step.order,
      });
      navigation.navigate(Screen.ACTION_PLAN_STEP, { stepId: step.id });
    },
    showAddDevice: metricCategory !== undefined && !hasDevice,
    showMetricProgress: hasDevice,
  };
}
