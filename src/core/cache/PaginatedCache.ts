import { type CacheKey, MappedCache } from './MappedCache';

type ListField<TPage> = {
  [F in keyof TPage]-?: NonNullable<TPage[F]> extends readonly unknown[] ? F : never;
}[keyof TPage];

type Loader<TPage> = () => Promise<TPage>;

function entryOf<V, K extends CacheKey>(cache: MappedCache<Map<number, V>, K>, key: K): Map<number, V> {
  const entries = cache.getCache();
  const entry = entries.get(key) ?? new Map<number, V>();
  entries.set(key, entry);
  return entry;
}

/** The pages of lists, by key and cursor. Calls for one page share the running request. */
export class PaginatedCache<TPage extends object, K extends CacheKey = CacheKey> {
  readonly serviceCache = new MappedCache<Map<number, TPage>, K>();
  /** They outlast their pages: after a list was dropped, its next page brings back those before it. */
  private readonly loaders = new MappedCache<Map<number, Loader<TPage>>, K>();
  private readonly running = new WeakMap<Map<number, TPage>, Map<number, Promise<TPage>>>();

  /** The page at `pageCursor`, its `listField` holding the items of every page up to and including it. */
  async getCachedOrExecute(fn: Loader<TPage>, pageCursor: number, listField: ListField<TPage>, key: K): Promise<TPage> {
    // Taken before a request starts, so that the answer to an invalidated key lands in a map nobody reads.
    const pages = entryOf(this.serviceCache, key);
    const loaders = entryOf(this.loaders, key).set(pageCursor, fn);

    const earlier: TPage[] = [];
    for (const [cursor, load] of [...loaders].sort(([a], [b]) => a - b)) {
      if (cursor < pageCursor) earlier.push(await this.getPage(pages, cursor, load));
    }
    const page = await this.getPage(pages, pageCursor, fn);
    return { ...page, [listField]: [...earlier, page].flatMap((each) => each[listField] ?? []) };
  }

  async invalidatePageAndRefresh(fn: Loader<TPage>, key: K, pageCursor: number): Promise<void> {
    const pages = entryOf(this.serviceCache, key);
    pages.set(pageCursor, await fn());
    entryOf(this.loaders, key).set(pageCursor, fn);
  }

  invalidateEntry(key: K): void {
    this.serviceCache.invalidateEntry(key);
  }

  clearCache(): void {
    this.serviceCache.clearCache();
    this.loaders.clearCache();
  }

  private async getPage(pages: Map<number, TPage>, cursor: number, load: Loader<TPage>): Promise<TPage> {
    const held = pages.get(cursor);
    if (held) return held;

    const running = this.running.get(pages) ?? new Map<number, Promise<TPage>>();
    this.running.set(pages, running);
    const request = running.get(cursor) ?? load();
    running.set(cursor, request);
    try {
      const page = await request;
      pages.set(cursor, page);
      return page;
    } finally {
      running.delete(cursor);
    }
  }
}
