import { type CacheKey, MappedCache } from './MappedCache';

type ListField<TPage> = {
  [F in keyof TPage]-?: NonNullable<TPage[F]> extends readonly unknown[] ? F : never;
}[keyof TPage];

/** The pages of lists, by key and cursor. */
export class PaginatedCache<TPage extends object, K extends CacheKey = CacheKey> {
  readonly serviceCache = new MappedCache<Map<number, TPage>, K>();

  /** The page at `pageCursor`, its `listField` holding the items of every held page up to and including it. */
  async getCachedOrExecute(
    fn: () => Promise<TPage>,
    pageCursor: number,
    listField: ListField<TPage>,
    key: K,
  ): Promise<TPage> {
    const pages = this.pagesOf(key);
    const page = pages.get(pageCursor) ?? (await fn());
    pages.set(pageCursor, page);

    const items = [...pages]
      .filter(([cursor]) => cursor <= pageCursor)
      .sort(([a], [b]) => a - b)
      .flatMap(([, held]) => held[listField] ?? []);
    return { ...page, [listField]: items };
  }

  async invalidatePageAndRefresh(fn: () => Promise<TPage>, key: K, pageCursor: number): Promise<void> {
    const pages = this.pagesOf(key);
    pages.set(pageCursor, await fn());
  }

  invalidateEntry(key: K): void {
    this.serviceCache.invalidateEntry(key);
  }

  clearCache(): void {
    this.serviceCache.clearCache();
  }

  // Taken before a request starts, so that the answer to an invalidated key lands in a map nobody reads.
  private pagesOf(key: K): Map<number, TPage> {
    const cache = this.serviceCache.getCache();
    const pages = cache.get(key) ?? new Map<number, TPage>();
    cache.set(key, pages);
    return pages;
  }
}
