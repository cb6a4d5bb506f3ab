import { hasProp } from '@core/utils';

import { getSecureStorage, SecureStorageNamespace } from '../storage';
import { LoggingBadRequestError } from './LoggingBadRequestError';
import type { LogService, RemoteLogEntry } from './types';

const BATCH_SIZE = 25;
const MAX_PENDING = 200;
const GATHER_MS = 5000;
const MAX_RETRY_MS = 5 * 60_000;
const SAVED_ENTRIES_KEY = 'pendingLogRequests';

const savedEntries = getSecureStorage(SecureStorageNamespace.Logging);

/** The queues that hold undelivered entries, including those of business contexts that have been replaced. */
const busyQueues = new Set<RemoteLogQueue>();

function isRemoteLogEntry(value: unknown): value is RemoteLogEntry {
  return hasProp(value, 'message') && hasProp(value, 'level') && hasProp(value, 'timestamp');
}

async function readSavedEntries(): Promise<RemoteLogEntry[]> {
  const saved = await savedEntries.getSecureData(SAVED_ENTRIES_KEY);
  return Array.isArray(saved) ? saved.filter(isRemoteLogEntry) : [];
}

/** Gathers entries into batches and keeps each one until the log service has taken or refused it. */
export class RemoteLogQueue {
  private entries: RemoteLogEntry[] = [];
  private isScheduled = false;
  private failures = 0;
  private readonly getService: () => LogService;

  constructor(getService: () => LogService) {
    this.getService = getService;
  }

  get pending(): readonly RemoteLogEntry[] {
    return this.entries;
  }

  add(...entries: RemoteLogEntry[]): void {
    this.entries = [...this.entries, ...entries].slice(-MAX_PENDING);
    this.schedule();
  }

  /** Takes over the entries that an earlier run saved when it crashed. */
  async resendSaved(): Promise<void> {
    const saved = await readSavedEntries();
    if (saved.length === 0) return;
    await savedEntries.resetSecureData(SAVED_ENTRIES_KEY);
    this.add(...saved);
  }

  private schedule(): void {
    if (this.entries.length === 0) {
      busyQueues.delete(this);
    } else if (!this.isScheduled) {
      busyQueues.add(this);
      this.isScheduled = true;
      setTimeout(() => void this.sendBatch(), Math.min(GATHER_MS * 2 ** this.failures, MAX_RETRY_MS));
    }
  }

  private async sendBatch(): Promise<void> {
    const batch = this.entries.slice(0, BATCH_SIZE);
    if (await this.deliver(batch)) {
      this.entries = this.entries.filter((entry) => !batch.includes(entry));
      this.failures = 0;
    } else {
      this.failures += 1;
    }
    this.isScheduled = false;
    this.schedule();
  }

  /** Whether we are done with the batch. */
  private async deliver(batch: RemoteLogEntry[]): Promise<boolean> {
    try {
      await this.getService().log(batch);
      return true;
    } catch (error) {
      return error instanceof LoggingBadRequestError;
    }
  }
}

/** Saves the undelivered entries, so that the next run can send them. */
export async function syncLogRequestToSecureStorage(): Promise<void> {
  const pending = [...busyQueues].flatMap((queue) => queue.pending);
  if (pending.length > 0) await savedEntries.setSecureData(SAVED_ENTRIES_KEY, pending.slice(-MAX_PENDING));
}
