import { useEffect } from 'react';

import { AuthEvent, eventBus } from '@core/events';
import { CoreFeatures } from '@core/features';
import { Business } from '@core/models';
import { consoleLog } from '@core/utils';
import { system } from '@platform/system';

import type { BusinessContext } from '../business/BusinessContext';
import { initQuantumMetric, setQuantumEvents, stopQuantumMetric } from './quantumMetric';

/** Runs session replay for as long as the commercial line has its feature on. */
export function useQuantumMetrics(businessContext: BusinessContext): void {
  const feature = system.isAndroid ? CoreFeatures.QUANTUM_METRICS_ANDROID : CoreFeatures.QUANTUM_METRICS_IOS;
  const qmEnabled = businessContext.business === Business.COMMERCIAL && businessContext.enabledFeatures.has(feature);
  const { key, subscriptionId, url } = businessContext.getAppConfig().quantumMetric;

  useEffect(() => {
    consoleLog.info({ qmEnabled });
    if (!qmEnabled) return;
    initQuantumMetric({ key, subscriptionId, url });
    return stopQuantumMetric;
  }, [key, qmEnabled, subscriptionId, url]);

  useEffect(() => {
    if (!qmEnabled) return;
    // The feature can arrive with the member's own flags, that is, after the login event.
    const { loggedIn, memberContext } = businessContext.state.current;
    if (loggedIn) setQuantumEvents(memberContext);
    return eventBus.on(AuthEvent.LOGIN_SUCCESSFUL, setQuantumEvents).remove;
  }, [businessContext, qmEnabled]);
}
