/*
 * Adapts the host's logger for micro apps: each line goes to the host's logger first and then to
 * the transports collected so far.
 */
import type { LogTransport, MicroAppLogger } from '@microapps/runtime';

import type { Logger, LogLevel } from '@core/host';

/** The host's logger with the `child` that micro apps ask for. */
export function createMicroAppLogger(
  logger: Logger,
  bindings: Record<string, unknown> = {},
  transports: readonly LogTransport[] = [],
): MicroAppLogger {
  const write = (level: LogLevel) => (message: string, extra?: Record<string, unknown>) => {
    // Later spreads win, so a `location` given with the call replaces the bound one, also in
    // `meta`.
    const data = { ...bindings, ...extra };
    logger[level](message, data);
    const meta = { level, location: data.location, timestamp: new Date() };
    for (const transport of transports) {
      if (data.error instanceof Error) transport.logError(data.error, meta);
      else transport.log(message, meta);
    }
  };
  return {
    debug: write('debug'),
    error: write('error'),
    info: write('info'),
    warn: write('warn'),
    // Builds new bindings and a new list, so the parent and its other children stay unchanged.
    child: (more, others = []) => createMicroAppLogger(logger, { ...bindings, ...more }, [...transports, ...others]),
  };
}
