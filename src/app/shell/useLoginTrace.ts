import { useEffect, useRef } from 'react';

import { GlobalPerformanceTraces, type Metrics } from '@core/host';

/** The login screen stops this trace once it is ready for input. */
export function useLoginTrace({ metrics }: { metrics: Metrics }): void {
  const hasStarted = useRef(false);
  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    metrics.startTrace(GlobalPerformanceTraces.LOGIN_READY_TO_INTERACT);
  }, [metrics]);
}
