import { useLayoutEffect } from 'react';

import { DashboardNavigator } from '@sdks/dashboard';
import { DashboardPerformanceTraces } from '@sdks/dashboard/contract';

import { useTavrinContext } from '../../state';

/** The home tab. The shared context is already around it. */
export function DashboardWrapper() {
  const { metrics } = useTavrinContext().businessContext;
  // A layout effect, so that the trace has begun before the effect of the screen below ends it.
  useLayoutEffect(
    () => metrics.startTrace(DashboardPerformanceTraces.DASHBOARD_LOAD_START_TO_DASHBOARD_VIEW),
    [metrics],
  );
  return <DashboardNavigator />;
}
