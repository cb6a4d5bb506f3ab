import { AbstractViewModel } from '../../core/AbstractViewModel';
import { ApiFailure } from '../../devices/services/ApiFailure';
import { type ContentDetail, HEALTHWISE, type TopicsResult } from '../types';
import { withBookmark } from './cardViewModels';

interface ListState {
  error?: ApiFailure;
  hasMore: boolean;
  loading: boolean;
  topics: ContentDetail[];
}

const PAGE_SIZE = 10;

const isSame = (a: object, b: object) => JSON.stringify(a) === JSON.stringify(b);

/** A list of news that grows by pages. */
abstract class NewsListViewModel<Request extends object> extends AbstractViewModel<ListState> {
  protected abstract request: Request;
  private lastRead = 0;

  getInitialState(): ListState {
    return { hasMore: false, loading: true, topics: [] };
  }

  protected abstract readPage(limit: number, offset: number): Promise<TopicsResult>;

  /** What was loaded for the same request stays on screen meanwhile. */
  async load(request: Request): Promise<void> {
    if (!isSame(request, this.request)) this.setState(this.getInitialState());
    this.request = request;
    await this.reload();
  }

  /** Reads as much anew as is on screen. */
  reload(): Promise<void> {
    const pages = Math.max(1, Math.ceil(this.state.topics.length / PAGE_SIZE));
    return this.read(pages * PAGE_SIZE, 0);
  }

  async loadMore(): Promise<void> {
    if (!this.state.loading) await this.read(PAGE_SIZE, this.state.topics.length);
  }

  update(topicId: string, isSaved: boolean): void {
    this.setState({ topics: withBookmark(this.state.topics, topicId, isSaved) });
  }

  private async read(limit: number, offset: number): Promise<void> {
    const read = ++this.lastRead;
    this.setState({ error: undefined, loading: true });
    try {
      const { pagination, topics: page } = await this.readPage(limit, offset);
      if (read !== this.lastRead) return;
      const before = this.state.topics.slice(0, offset);
      const known = new Set(before.map(({ topicId }) => topicId));
      const topics = [...before, ...page.filter(({ topicId }) => !known.has(topicId))];
      const hasMore = page.length > 0 && (pagination?.total ?? 0) > offset + page.length;
      this.setState({ hasMore, loading: false, topics });
    } catch (error) {
      if (read === this.lastRead) this.setState({ error: new ApiFailure(error), loading: false });
    }
  }
}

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
    if (categoryId === HEALTHWISE) return { topics: (await healthNewsService.getCareManagerTopics()).topics };
    const page = pageAt(limit, offset);
    return author
      ? healthNewsService.getProviderTopics(limit, page, author)
      : healthNewsService.getCategoryTopics(categoryId, limit, page);
  }
}

export class HealthNewsSavedViewModel extends NewsListViewModel<object> {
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
