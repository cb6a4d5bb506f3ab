import { EngagementRoutes } from '../../contract';
import { AbstractViewModel } from '../../core/AbstractViewModel';
import { ApiFailure } from '../../devices/services/ApiFailure';
import { NEWS_TAGS } from '../tags';
import { type ExploreEntry, QUELLAN } from '../types';

interface SearchState {
  error?: ApiFailure;
  loading: boolean;
  query?: string;
  topics: ExploreEntry[];
}

/** The page that a search starts from, with the topics to browse. */
export class HealthNewsSearchViewModel extends AbstractViewModel<SearchState> {
  getInitialState(): SearchState {
    return { loading: false, topics: [] };
  }

  load(admitQuellan: boolean): Promise<void> {
    return this.getContent(admitQuellan);
  }

  async getContent(admitQuellan: boolean): Promise<void> {
    this.setState({ error: undefined, loading: true });
    try {
      const { MHN_EXPLORE } = await this.services.healthNewsContentService.getExplore();
      const entries = MHN_EXPLORE[0]?.Explore ?? [];
      this.setState({
        loading: false,
        topics: entries.filter(({ exploreId }) => admitQuellan || exploreId !== QUELLAN),
      });
      this.track(EngagementRoutes.HEALTH_NEWS_SEARCH, NEWS_TAGS.SEARCH, undefined, 'trackState');
    } catch (error) {
      this.setState({ error: new ApiFailure(error), loading: false });
    }
  }

  setQuery(query: string): void {
    this.setState({ query });
  }
}
