import { MappedCache } from './MappedCache';

/** At most one result. */
export class SimpleCache<T> {
  private readonly cache = new MappedCache<T, undefined>();

  getCachedOrExecute(fn: () => Promise<T>): Promise<T> {
    return this.cache.getCachedOrExecute(fn, undefined);
  }

  executeAndClear<R>(fn: () => Promise<R>): Promise<R> {
    return this.cache.executeAndClear(fn);
  }

  clearCache(): void {
    this.cache.clearCache();
  }
}
