import { useCallback } from 'react';

import { useEffectAsync } from '@core/hooks';
import { Engagement } from '@core/models';
import { isOfEnumType, retry } from '@core/utils';
import { system } from '@platform/system';
import { ValidicCore } from '@platform/vendors';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import {
  getNativeIntegrationType,
  initializeValidicSession,
  isNativeIntegrationConnected,
  subscribeAndroid,
  subscribeIos,
} from '../../utils/healthPlatform';

const isMetricType = isOfEnumType(Engagement.MetricType);

const RETRIES = { delay: 10_000, exponential: true, maxAttempts: 5 };

function useValidicSessionBackground() {
  const { activityTrackingService, logger, metrics, state } = useMyHealthDashboardContextOnly();
  const { getIntegrations, getSummary } = activityTrackingService;
  const { emulation } = state.memberContext;

  const keepSession = useCallback(
    async (signal: AbortSignal) => {
      const [integrations, summary] = await Promise.all([getIntegrations(), getSummary({ refresh: true })]);
      const nativeType = await getNativeIntegrationType();
      if (signal.aborted) return;
      const isTracked = summary.metrics.some(
        ({ name, selectedDeviceType }) => nativeType && selectedDeviceType === nativeType && isMetricType(name),
      );
      if (!isTracked) {
        void ValidicCore.endSession();
        return;
      }
      await initializeValidicSession(integrations, signal);
      if (signal.aborted || (await isNativeIntegrationConnected())) return;
      await (system.isIOS ? subscribeIos : subscribeAndroid)(metrics);
    },
    [getIntegrations, getSummary, metrics],
  );

  useEffectAsync(
    useCallback(
      async (signal) => {
        // The vendor's session could send the health data of the representative who looks at the account.
        if (emulation) return;
        await retry({ ...RETRIES, signal }, () => keepSession(signal)).catch((error: unknown) => {
          if (!signal.aborted) logger.debug('useValidicSession error', { error });
        });
      },
      [emulation, keepSession, logger],
    ),
  );
}

/** Keeps the vendor's session on this phone in step with the member's devices. It draws nothing. */
export function ValidicSessionBackground() {
  useValidicSessionBackground();
  return null;
}
