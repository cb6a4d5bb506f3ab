import { readOr, useAsyncResource } from '@core/sdk';

import { useActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import { isTracked, metricOfPlan } from './planProgress';

/** What the plan in progress measures, and whether a linked device does. */
export function usePlanDevice() {
  const { activityTrackingService, content } = useMyHealthDashboardContextOnly();
  const { actionPlan } = useActiveActionPlan();
  const [readSummary] = useAsyncResource(activityTrackingService.getSummary);
  // Without an answer nobody knows of a device.
  const summary = readOr(readSummary, undefined);
  const metricCategory = actionPlan?.deviceRequired ? metricOfPlan[actionPlan.category] : undefined;

  return {
    actionPlan,
    deviceNeeded: metricCategory && content.actionPlan.deviceNeeded[metricCategory],
    hasDevice: summary && metricCategory && isTracked(summary, metricCategory),
    metricCategory,
  };
}
