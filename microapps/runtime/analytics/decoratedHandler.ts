import { consoleLog } from '@core/utils';

import type { AnalyticsEvent, AnalyticsHandler, AnalyticsMapping } from './types';

/** The host's handler under the micro app's event names. Events wait for the mapping; one without a host name is dropped. */
export function createDecoratedAnalyticsHandler<H extends AnalyticsHandler>(
  mappingPromise: Promise<AnalyticsMapping>,
  handler: H,
): H {
  let mapping: AnalyticsMapping | undefined;
  let queue: AnalyticsEvent[] = [];

  async function send(names: AnalyticsMapping, event: AnalyticsEvent) {
    const hostName = names[event.event];
    if (hostName) await handler.handle({ ...event, event: hostName });
  }

  void mappingPromise.then((names) => {
    mapping = names;
    const waiting = queue;
    queue = [];
    for (const event of waiting) {
      send(names, event).catch((error: unknown) => consoleLog.error('Failed to track analytics event:', error));
    }
  });

  return {
    ...handler,
    async handle(event: AnalyticsEvent) {
      if (mapping) await send(mapping, event);
      else queue.push(event);
    },
  };
}
