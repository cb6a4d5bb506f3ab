/*
 * Loads the tracking summary, fills in a missing device choice for each metric that has connected
 * devices, and sends the result back. It writes only when at least one metric needs it, and a
 * failure ends as a warning in the log.
 */
import { useCallback } from 'react';

import { useEffectAsync } from '@core/hooks';

import { useMyHealthDashboardContextOnly } from '../MyHealthDashboardContext';

/** Gives a source to each metric that has connected devices and none chosen. */
export function useFixActivityTrackingNoTracker(): void {
  const { activityTrackingService, logger, state } = useMyHealthDashboardContextOnly();
  const isRepresentative = state.memberContext.emulation !== undefined;

  const repair = useCallback(
    async (signal: AbortSignal) => {
      // A representative who looks at the account changes nothing.
      if (isRepresentative) return;
      const { metrics } = await activityTrackingService.getSummary();
      if (signal.aborted) return;
      // An empty or absent device list doesn't count, so metrics without devices cause no update.
      if (!metrics.some((metric) => metric.connectedDeviceTypes?.length && !metric.selectedDeviceType)) return;

      // Choices already made are sent along unchanged, and metrics with neither a choice nor a
      // device are left out.
      const repaired = metrics
        .map((metric) => ({
          ...metric,
          selectedDeviceType: metric.selectedDeviceType || metric.connectedDeviceTypes?.[0],
        }))
        .filter(({ selectedDeviceType }) => selectedDeviceType);
      await activityTrackingService.updateMetricIntegrations({ metrics: repaired });
    },
    [activityTrackingService, isRepresentative],
  );
  useEffectAsync(
    useCallback(
      (signal) => repair(signal).catch((error: unknown) => logger.warn('Failed to choose a tracker', { error })),
      [logger, repair],
    ),
  );
}
