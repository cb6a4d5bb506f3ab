/*
 * Loads the topics offered for browsing and keeps the text of the query. `load` reports the page
 * view only after a successful read, while `setQuery` stores the text and starts no search.
 */
import { EngagementRoutes } from '../../contract';
import { AbstractViewModel, type LoadingState } from '../../core/AbstractViewModel';
import { NEWS_TAGS } from '../tags';
import { type ExploreEntry, QUELLAN } from '../types';

interface SearchState extends LoadingState {
  query?: string;
  topics: ExploreEntry[];
}

/** The page that a search starts from, with the topics to browse. */
export class HealthNewsSearchViewModel extends AbstractViewModel<SearchState> {
  getInitialState(): SearchState {
    return { loading: false, topics: [] };
  }

  async load(admitQuellan: boolean): Promise<void> {
    const isRead = await this.read(async () => {
      const { MHN_EXPLORE } = await this.services.healthNewsContentService.getExplore();
      const entries = MHN_EXPLORE[0]?.Explore ?? [];
      // Only the `QUELLAN` entry depends on the flag; the others stay either way. An empty explore
      // list gives no topics instead of an error.
      return { topics: entries.filter(({ exploreId }) => admitQuellan || exploreId !== QUELLAN) };
    });
    if (isRead) this.track(EngagementRoutes.HEALTH_NEWS_SEARCH, NEWS_TAGS.SEARCH, undefined, 'trackState');
  }

  setQuery(query: string): void {
    this.setState({ query });
  }
}
