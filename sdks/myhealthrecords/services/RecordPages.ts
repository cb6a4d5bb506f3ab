import { MappedCache, PaginatedCache } from '@core/cache';

import type { PageRequest, RecordsPage } from './types';

const FIRST_PAGE = '1';

/** One kind of record, kept page by page for each member. */
export class RecordPages<TItem> {
  private readonly cache = new PaginatedCache<RecordsPage<TItem>, string>();
  /** What asks for each later page: the token that came with the page before it. By member and start item. */
  private readonly tokens = new MappedCache<string, string>();

  constructor(private readonly load: (request: PageRequest) => Promise<RecordsPage<TItem>>) {}

  /** The records that are loaded already, with the next page of them. */
  get(mcid: string, loaded: number): Promise<RecordsPage<TItem>> {
    const startItem = loaded + 1;
    return this.cache.getCachedOrExecute(() => this.fetchPage(mcid, startItem), startItem, 'items', mcid);
  }

  /** Fetches the pages anew, in their places, that hold such a record. */
  async refreshPagesWith(mcid: string, isWanted: (item: TItem) => boolean): Promise<void> {
    const pages = [...(this.cache.serviceCache.getCache().get(mcid) ?? [])];
    await Promise.all(
      pages
        .filter(([, { items }]) => items.some(isWanted))
        .map(([startItem]) =>
          this.cache.invalidatePageAndRefresh(() => this.fetchPage(mcid, startItem), mcid, startItem),
        ),
    );
  }

  drop(mcid: string): void {
    this.cache.invalidateEntry(mcid);
  }

  private async fetchPage(mcid: string, startItem: number): Promise<RecordsPage<TItem>> {
    const tokens = this.tokens.getCache();
    const page = await this.load({ mcid, page: tokens.get(`${mcid} ${startItem}`) ?? FIRST_PAGE });
    if (page.paginationToken) tokens.set(`${mcid} ${startItem + page.items.length}`, page.paginationToken);
    return page;
  }
}
