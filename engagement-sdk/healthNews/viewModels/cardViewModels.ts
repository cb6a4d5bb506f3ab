import { consoleLog } from '@core/utils';

import { AbstractViewModel } from '../../core/AbstractViewModel';
import { ApiFailure } from '../../devices/services/ApiFailure';
import { type ContentDetail, QUELLAN, type TopicsResult } from '../types';

/** The items with the bookmark of one of them changed. */
export const withBookmark = (topics: ContentDetail[], topicId: string, isSaved: boolean): ContentDetail[] =>
  topics.map((topic) => (topic.topicId === topicId ? { ...topic, isSaved } : topic));

interface CardState {
  error?: unknown;
  healthNews?: TopicsResult;
  loading: boolean;
  showSavedConfirmationModal: boolean;
}

/** A section that is there only when it has enough to show. */
abstract class SectionViewModel extends AbstractViewModel<CardState> {
  getInitialState(): CardState {
    return { loading: true, showSavedConfirmationModal: false };
  }

  protected async show(read: () => Promise<TopicsResult>, minimum: number, failure: string): Promise<void> {
    const settled = { error: undefined, healthNews: undefined, loading: false, showSavedConfirmationModal: false };
    try {
      const healthNews = await read();
      if (healthNews.topics.length >= minimum) this.setState({ ...settled, healthNews });
      else this.setState({ ...settled, error: new Error(`Invalid response ${JSON.stringify(healthNews)}`) });
    } catch (error) {
      consoleLog.warn(failure, error);
      this.setState({ ...settled, error });
    }
  }
}

/** What the member's care manager has sent. */
export class HealthwiseCardViewModel extends SectionViewModel {
  load(): Promise<void> {
    return this.show(() => this.services.healthNewsService.getCareManagerTopics(), 1, 'Error fetching Healthwise API');
  }
}

export class WhatsNewCardViewModel extends SectionViewModel {
  load(): Promise<void> {
    return this.show(() => this.services.healthNewsService.getNewContentTopics(), 2, 'Error');
  }

  update(topicId: string, isSaved: boolean): void {
    const { healthNews } = this.state;
    if (!healthNews) return;
    this.setState({ healthNews: { ...healthNews, topics: withBookmark(healthNews.topics, topicId, isSaved) } });
  }

  toggleModal(showSavedConfirmationModal: boolean): void {
    this.setState({ showSavedConfirmationModal });
  }
}

interface TopicsState {
  error?: ApiFailure;
  loading: boolean;
  topics: ContentDetail[];
}

abstract class TopicsViewModel extends AbstractViewModel<TopicsState> {
  getInitialState(): TopicsState {
    return { loading: true, topics: [] };
  }

  protected abstract read(): Promise<TopicsResult>;

  async load(): Promise<void> {
    this.setState({ error: undefined, loading: true });
    try {
      const { topics } = await this.read();
      this.setState({ loading: false, topics });
    } catch (error) {
      this.setState({ error: new ApiFailure(error), loading: false });
    }
  }

  update(topicId: string, isSaved: boolean): void {
    this.setState({ topics: withBookmark(this.state.topics, topicId, isSaved) });
  }
}

/** The articles of the partner. */
export class AroundWebViewModel extends TopicsViewModel {
  protected read(): Promise<TopicsResult> {
    return this.services.healthNewsService.getProviderTopics(10, 1, QUELLAN);
  }
}

/** The news on the dashboard: a large card and two small ones. */
export class HealthNewsCardViewModel extends TopicsViewModel {
  protected async read(): Promise<TopicsResult> {
    const result = await this.services.healthNewsService.getRecommendedTopics(3);
    // There is always something to recommend.
    if (result.topics.length === 0) throw new Error('No health news came');
    return result;
  }
}
