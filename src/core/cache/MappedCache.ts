import { getMemberEpoch } from '../lifecycle';

export type CacheKey = string | number | boolean | undefined;

/** Results by key. Calls for one key share the running request; a failure is never held. */
export class MappedCache<T, K extends CacheKey = CacheKey> {
  private readonly results = new Map<K, T>();
  private readonly running = new Map<K, Promise<T>>();
  private memberEpoch = getMemberEpoch();

  getCachedOrExecute(fn: () => Promise<T>, key: K): Promise<T> {
    const results = this.getCache();
    if (results.has(key)) return Promise.resolve(results.get(key) as T);
    return this.running.get(key) ?? this.execute(fn, key);
  }

  /** Runs an update and empties the cache, also when it fails: the back end may have applied it all the same. */
  async executeAndClear<R>(fn: () => Promise<R>): Promise<R> {
    try {
      return await fn();
    } finally {
      this.clearCache();
    }
  }

  getCache(): Map<K, T> {
    if (this.memberEpoch !== getMemberEpoch()) {
      this.memberEpoch = getMemberEpoch();
      this.clearCache();
    }
    return this.results;
  }

  invalidateEntry(key: K): void {
    this.results.delete(key);
    this.running.delete(key);
  }

  clearCache(): void {
    this.results.clear();
    this.running.clear();
  }

  invalidate(): void {
    this.clearCache();
  }

  private execute(fn: () => Promise<T>, key: K): Promise<T> {
    // A request that was invalidated while it ran still answers its callers, but its result is stale.
    const isCurrent = () => this.running.get(key) === request;
    const request: Promise<T> = new Promise<T>((resolve) => resolve(fn()))
      .then((result) => {
        if (isCurrent()) this.results.set(key, result);
        return result;
      })
      .finally(() => {
        if (isCurrent()) this.running.delete(key);
      });
    this.running.set(key, request);
    return request;
  }
}
