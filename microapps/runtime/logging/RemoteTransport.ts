/*
 * Queues log entries with their secrets masked and hands them to sendLogs in batches. A batch
 * leaves when the queue reaches batchSize, when the timer fires or on stop, with one send under
 * way at a time. A refused batch returns to the front of the queue, and retryAttempt then
 * lengthens the wait and holds back sends by size until one succeeds. No timer is set before start
 * or after stop.
 */
import { LogLevel } from '@models/lib/common';
import type { LogEntry } from '@models/lib/procedures';

import { maskSecrets } from '@core/safety';

import type { LogMeta, LogTransport } from '../context/handlers';

export type SendLogs = (batch: { logs: LogEntry[] }) => Promise<unknown>;

interface RemoteTransportOptions {
  applicationInfo: LogEntry['application'];
  sendLogs: SendLogs;
  batchSize?: number;
  flushInterval?: number;
  level?: LogLevel;
}

const BACK_OFF_BASE = 10_000;
const MAX_BACK_OFF = 10 * 60_000;
const MAX_QUEUE = 500;

/**
 * A lower rank is graver. With the level at Info, rank 3, a debug entry of rank 4 is dropped, and
 * so is an entry whose level has no rank.
 */
const RANKS: Partial<Record<string, number>> = {
  [LogLevel.Error]: 1,
  [LogLevel.Warn]: 2,
  [LogLevel.Info]: 3,
  [LogLevel.Debug]: 4,
} satisfies Record<LogLevel, number>;

const isLevel = (level: string): level is LogLevel => RANKS[level] !== undefined;

/** Ships a micro app's log to its back end in batches, and slows down while they are refused. */
export class RemoteTransport implements LogTransport {
  private queue: LogEntry[] = [];
  private timer: ReturnType<typeof setTimeout> | undefined;
  private isFlushing = false;
  private isStopped = true;
  private retryAttempt = 0;

  private readonly options: Required<RemoteTransportOptions>;

  constructor(options: RemoteTransportOptions) {
    this.options = { batchSize: 20, flushInterval: 30_000, level: LogLevel.Info, ...options };
  }

  log(message: string, meta: LogMeta): void {
    this.add(message, meta);
  }

  logError(error: Error, meta: LogMeta): void {
    this.add(error.message, meta, error.stack);
  }

  start(): void {
    this.isStopped = false;
    this.schedule();
  }

  /** Makes one last send. What that cannot deliver is dropped. */
  async stop(): Promise<void> {
    // Set before the flush, whose end would otherwise set a new timer.
    this.isStopped = true;
    clearTimeout(this.timer);
    await this.flush();
  }

  /** Never rejects. */
  async flush(): Promise<void> {
    if (this.isFlushing || this.queue.length === 0) return;
    const logs = this.queue;
    this.queue = [];
    this.isFlushing = true;
    try {
      await this.options.sendLogs({ logs });
      this.retryAttempt = 0;
    } catch {
      // The refused entries are older, so they go first. Beyond 500 the oldest are lost: 20
      // refused and 490 newer ones drop the first 10.
      this.queue = [...logs, ...this.queue].slice(-MAX_QUEUE);
      this.retryAttempt++;
    }
    this.isFlushing = false;
    this.schedule();
  }

  private add(message: string, { level, location, timestamp }: LogMeta, errorStack?: string): void {
    if (!isLevel(level) || (RANKS[level] ?? 0) > (RANKS[this.options.level] ?? 0)) return;
    this.queue.push({
      application: this.options.applicationInfo,
      ...(errorStack && { errorStack: maskSecrets(errorStack) }),
      level,
      location: typeof location === 'string' ? location : 'unknown',
      message: maskSecrets(message),
      timestamp: (timestamp instanceof Date ? timestamp : new Date()).toISOString(),
    });
    // While the back end refuses them, a full queue waits for the timer.
    if (this.queue.length >= this.options.batchSize && this.retryAttempt === 0) void this.flush();
  }

  private schedule(): void {
    clearTimeout(this.timer);
    if (this.isStopped) return;
    // No refusal adds 0, the first adds 10 s, the second 20 s, and from the seventh on 640 s or
    // more is cut to 600 s.
    const backOff = this.retryAttempt && Math.min(BACK_OFF_BASE * 2 ** (this.retryAttempt - 1), MAX_BACK_OFF);
    this.timer = setTimeout(() => {
      // A flush sets the next timer when its send ends, but returns early on an empty queue, so
      // that case sets the timer here.
      if (this.queue.length > 0) void this.flush();
      else this.schedule();
    }, this.options.flushInterval + backOff);
  }
}
