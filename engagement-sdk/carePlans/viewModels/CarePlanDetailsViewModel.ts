import { consoleLog } from '@core/utils';

import { EngagementRoutes } from '../../contract';
import { AbstractViewModel } from '../../core/AbstractViewModel';
import { ApiFailure } from '../../devices/services/ApiFailure';

interface ArticleState {
  apiError?: ApiFailure;
  apiLoading: boolean;
  articleHtml: string;
  /** The article that is asked for, to ask again after a failure. */
  topicId: string;
}

/** The article that the member reads, and those that its links lead to. */
export class CarePlanDetailsViewModel extends AbstractViewModel<ArticleState> {
  /** Of the screen that is open, whatever its links have led to since. */
  openedTopicId?: string;

  getInitialState(): ArticleState {
    return { apiLoading: false, articleHtml: '', topicId: '' };
  }

  getcarePlanArticleDetails(topicId: string): Promise<void> {
    this.openedTopicId = topicId;
    return this.getLinkContent(topicId);
  }

  async getLinkContent(topicId: string): Promise<void> {
    this.setState({ apiError: undefined, apiLoading: topicId !== '', articleHtml: '', topicId });
    if (!topicId) return;
    const isLate = () => this.state.topicId !== topicId;
    try {
      const { textWithHtml, title } = await this.services.carePlanService.getArticlesDetails(topicId);
      if (isLate()) return;
      this.setState({ apiLoading: false, articleHtml: textWithHtml ?? '' });
      if (title) this.engagement.headerListener.emit({ route: EngagementRoutes.CARE_MANAGER_ARTICLE, title });
    } catch (error) {
      consoleLog.warn('Error in getting a care plan article', error);
      if (!isLate()) this.setState({ apiError: new ApiFailure(error), apiLoading: false });
    }
  }

  retry(): void {
    void this.getLinkContent(this.state.topicId);
  }
}
