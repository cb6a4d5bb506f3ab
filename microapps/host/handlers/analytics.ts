import type { AnalyticsHandler } from '@microapps/runtime';

import type { Metrics } from '@core/host';

/** The event's name is the host's own tag by now. */
export function createAnalyticsHandler(metrics: Metrics): AnalyticsHandler {
  return {
    async handle({ data: { type, ...data }, event }) {
      if (type === 'state') metrics.trackState(event, data);
      else metrics.trackAction(event, data);
    },
  };
}
