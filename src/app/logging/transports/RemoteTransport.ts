import { isLogLevel, type LogLevel } from '@core/host';

import { passesLevel } from '../format';
import type { LogRecord, Transport } from '../types';

/**
 * What to do with an entry that has a given field: `true` or `false` decides outright; a level lets entries
 * down to that level through; any other text lets that value through; a record gives a level per value.
 */
type FilterRule = boolean | string | Record<string, string>;

export interface RemoteTransportConfig {
  level?: LogLevel;
  filterConfig?: Record<string, FilterRule>;
}

export interface RemoteTransportHost {
  readonly enabledFeatures: ReadonlySet<string>;
}

/** Gives `undefined` when the rule does not decide. */
function applyRule(rule: FilterRule, level: string, value: unknown): boolean | undefined {
  if (typeof rule === 'boolean') return rule;
  if (typeof rule === 'string') return (isLogLevel(rule) && passesLevel(level, rule)) || rule === value || undefined;
  const threshold = typeof value === 'string' ? rule[value] : undefined;
  return isLogLevel(threshold) ? passesLevel(level, threshold) : undefined;
}

/** The base of the transports that send entries off the device. */
export abstract class RemoteTransport implements Transport {
  readonly level: LogLevel;
  readonly filterConfig: RemoteTransportConfig['filterConfig'];
  protected readonly businessContext: RemoteTransportHost;

  constructor(businessContext: RemoteTransportHost, { level = 'warn', filterConfig }: RemoteTransportConfig) {
    this.businessContext = businessContext;
    this.level = level;
    this.filterConfig = filterConfig;
  }

  shouldLog(level: string, data?: Record<string, unknown>): boolean {
    if (!data?.remote) return false;
    for (const [field, rule] of Object.entries(this.filterConfig ?? {})) {
      const decision = field in data ? applyRule(rule, level, data[field]) : undefined;
      if (decision !== undefined) return decision;
    }
    return passesLevel(level, this.level);
  }

  abstract write(message: string, data: LogRecord): Promise<void>;
  abstract writeError(error: Error, data: LogRecord): Promise<void>;
}
