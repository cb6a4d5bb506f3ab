/*
 * Keeps the promise of each started trace under its name, so that a stop which comes before the
 * start has finished waits for it.
 */
import { consoleLog } from '@core/utils';
import { performanceTraces, type Trace } from '@platform/vendors';

const running = new Map<string, Promise<Trace | void>>();

/** Starting a trace that is running starts it over. */
export function startTrace(name: string): void {
  running.set(name, performanceTraces.startTrace(name).catch(consoleLog.warn));
}

export function stopTrace(name: string): void {
  running
    .get(name)
    ?.then((trace) => trace?.stop())
    .catch(consoleLog.warn);
  running.delete(name);
}
