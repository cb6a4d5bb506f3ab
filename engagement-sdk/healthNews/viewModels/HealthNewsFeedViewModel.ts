import { AbstractViewModel, type LoadingState } from '../../core/AbstractViewModel';
import type { HealthNewsCategory } from '../types';
import { withBookmark } from './cardViewModels';

interface FeedState extends LoadingState {
  categories: HealthNewsCategory[];
  /** How many of the categories are on the page. */
  shown: number;
}

const STEP = 3;

/** The categories of the For You page, those of the member's interests first. */
export class HealthNewsFeedViewModel extends AbstractViewModel<FeedState> {
  getInitialState(): FeedState {
    return { categories: [], loading: true, shown: STEP };
  }

  load(): Promise<boolean> {
    return this.read(async () => ({ categories: await this.services.healthNewsService.getCategories() }));
  }

  showMore(): void {
    this.setState({ shown: this.state.shown + STEP });
  }

  /** Only the items of a loaded category tell its name. */
  getCategoryName(categoryId?: string): string {
    return this.state.categories.find((category) => category.categoryId === categoryId)?.categoryName ?? '';
  }

  update(topicId: string, isSaved: boolean): void {
    const categories = this.state.categories.map((category) => ({
      ...category,
      topics: withBookmark(category.topics, topicId, isSaved),
    }));
    this.setState({ categories });
  }
}
