import { AbstractViewModel, type LoadingState } from '../../core/AbstractViewModel';
import { failWith } from '../../core/ApiFailure';
import { type ContentDetail, QUELLAN, type TopicsResult } from '../types';

/** The items with the bookmark of one of them changed. */
export const withBookmark = (topics: ContentDetail[], topicId: string, isSaved: boolean): ContentDetail[] =>
  topics.map((topic) => (topic.topicId === topicId ? { ...topic, isSaved } : topic));

interface CardState extends LoadingState {
  healthNews?: TopicsResult;
  showSavedConfirmationModal: boolean;
}

/** A section that is there only when it has enough to show. */
abstract class SectionViewModel extends AbstractViewModel<CardState> {
  getInitialState(): CardState {
    return { loading: true, showSavedConfirmationModal: false };
  }

  protected async show(getTopics: () => Promise<TopicsResult>, minimum: number, failure: string): Promise<void> {
    // The item that the question was about is forgotten with the visit.
    this.setState({ showSavedConfirmationModal: false });
    await this.read(async () => {
      const healthNews = await getTopics().catch(failWith(failure));
      return { healthNews: healthNews.topics.length >= minimum ? healthNews : undefined };
    });
    if (this.state.error) this.setState({ healthNews: undefined });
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

interface TopicsState extends LoadingState {
  topics: ContentDetail[];
}

abstract class TopicsViewModel extends AbstractViewModel<TopicsState> {
  getInitialState(): TopicsState {
    return { loading: true, topics: [] };
  }

  protected abstract getTopics(): Promise<TopicsResult>;

  load(): Promise<boolean> {
    return this.read(async () => ({ topics: (await this.getTopics()).topics }));
  }

  update(topicId: string, isSaved: boolean): void {
    this.setState({ topics: withBookmark(this.state.topics, topicId, isSaved) });
  }
}

/** The articles of the partner. */
export class AroundWebViewModel extends TopicsViewModel {
  protected getTopics(): Promise<TopicsResult> {
    return this.services.healthNewsService.getProviderTopics(10, 1, QUELLAN);
  }
}

/** The news on the dashboard: a large card and two small ones. */
export class HealthNewsCardViewModel extends TopicsViewModel {
  protected async getTopics(): Promise<TopicsResult> {
    const result = await this.services.healthNewsService.getRecommendedTopics(3);
    // There is always something to recommend.
    if (result.topics.length === 0) throw new Error('No health news came');
    return result;
  }
}
