/*
 * Keeps lists of news items that are read page by page. `load` stores the request and calls
 * `reload`, and `loadMore` asks for the next page; both end in `readFrom`, which joins the page to
 * the list and works out whether more is left. Subclasses supply the request and `readPage`.
 */
import { AbstractViewModel, type LoadingState } from '../../core/AbstractViewModel';
import { type ContentDetail, HEALTHWISE, type TopicsResult } from '../types';
import { withBookmark } from './cardViewModels';

interface ListState extends LoadingState {
  hasMore: boolean;
  topics: ContentDetail[];
}

const PAGE_SIZE = 10;

/**
 * Compares the JSON text, so the order of keys counts, while a key that is undefined is the same
 * as one left out.
 */
const isSame = (a: object, b: object) => JSON.stringify(a) === JSON.stringify(b);

/** A list of news that grows by pages. */
abstract class NewsListViewModel<Request extends object> extends AbstractViewModel<ListState> {
  protected abstract request: Request;

  getInitialState(): ListState {
    return { hasMore: false, loading: true, topics: [] };
  }

  protected abstract readPage(limit: number, offset: number): Promise<TopicsResult>;

  /** What was loaded for the same request stays on screen meanwhile. */
  async load(request: Request): Promise<void> {
    if (!isSame(request, this.request)) this.setState(this.getInitialState());
    // Stored before the reload because `readPage` takes the request from this field.
    this.request = request;
    await this.reload();
  }

  /** Reads as much anew as is on screen. */
  reload(): Promise<boolean> {
    // With 23 items on screen this is 3 pages, so 30 are read; an empty list still reads 10.
    const pages = Math.max(1, Math.ceil(this.state.topics.length / PAGE_SIZE));
    return this.readFrom(0, pages * PAGE_SIZE);
  }

  async loadMore(): Promise<void> {
    if (!this.state.loading) await this.readFrom(this.state.topics.length, PAGE_SIZE);
  }

  update(topicId: string, isSaved: boolean): void {
    this.setState({ topics: withBookmark(this.state.topics, topicId, isSaved) });
  }

  private readFrom(offset: number, limit: number): Promise<boolean> {
    return this.read(async () => {
      const { pagination, topics: page } = await this.readPage(limit, offset);
      // Taken after the page has arrived, so bookmarks changed during the wait are kept. Offset 0
      // leaves nothing before, and the page replaces the list.
      const before = this.state.topics.slice(0, offset);
      const known = new Set(before.map(({ topicId }) => topicId));
      // With a total of 25, ten items at offset 10 leave more (25 > 20), and five at offset 20 do
      // not. An empty page or a missing total ends the list.
      return {
        hasMore: page.length > 0 && (pagination?.total ?? 0) > offset + page.length,
        topics: [...before, ...page.filter(({ topicId }) => !known.has(topicId))],
      };
    });
  }
}

/**
 * Pages count from 1: offset 20 with limit 10 gives page 3. So does 19, when one of twenty items
 * was dropped as a duplicate.
 */
const pageAt = (limit: number, offset: number) => Math.ceil(offset / limit) + 1;

export interface TopicRequest {
  author?: string;
  categoryId: string;
}

/** The items of a category, of an author or of the member's care manager. */
export class TopicLandingPageViewModel extends NewsListViewModel<TopicRequest> {
  protected request: TopicRequest = { categoryId: '' };

  protected async readPage(limit: number, offset: number): Promise<TopicsResult> {
    const { author, categoryId } = this.request;
    const { healthNewsService } = this.services;
    // This list comes whole, whatever the limit, and without pagination, so `hasMore` becomes
    // false.
    if (categoryId === HEALTHWISE) return { topics: (await healthNewsService.getCareManagerTopics()).topics };
    const page = pageAt(limit, offset);
    return author
      ? healthNewsService.getProviderTopics(limit, page, author)
      : healthNewsService.getCategoryTopics(categoryId, limit, page);
  }
}

export class HealthNewsSavedViewModel extends NewsListViewModel<object> {
  /**
   * The request never varies, so `reload` works without a `load` before it.
   */
  protected request = {};

  protected readPage(limit: number, offset: number): Promise<TopicsResult> {
    return this.services.healthNewsService.getSavedTopics(limit, offset);
  }
}

export class HealthNewsSearchResultsViewModel extends NewsListViewModel<{ query: string }> {
  protected request = { query: '' };

  protected readPage(limit: number, offset: number): Promise<TopicsResult> {
    return this.services.healthNewsService.search(this.request.query, limit, offset);
  }
}
