/*
 * Configures the bot sensor at most once in a process, for a commercial business context that has
 * the feature enabled. A later context finds the flag set and leaves the first configuration in
 * place.
 */
import { useEffect } from 'react';

import { CoreFeatures } from '@core/features';
import { botSensor } from '@platform/vendors';

import { CommercialBusinessContext } from '../../business/CommercialBusinessContext';
import { useTavrinContext } from '../../state';

// The sensor can be configured only once in a process.
let isConfigured = false;

function configureSensor(businessContext: CommercialBusinessContext) {
  if (isConfigured) return;
  isConfigured = true;
  botSensor.configure(businessContext.getAkamaiBmpDomain());
}

export function useAkamaiBmp(): void {
  const { businessContext } = useTavrinContext();
  const isEnabled = businessContext.enabledFeatures.has(CoreFeatures.AKAMAI_BMP);

  useEffect(() => {
    // The `instanceof` check also narrows the type to the one that `configureSensor` accepts.
    if (isEnabled && businessContext instanceof CommercialBusinessContext) configureSensor(businessContext);
  }, [businessContext, isEnabled]);
}
