import { EngagementRoutes } from '../../contract';
import type { ApiState } from '../../core/AbstractViewModel';
import { ApiViewModel } from '../../core/ApiViewModel';

interface ArticleState extends ApiState {
  articleHtml: string;
  title?: string;
  /** The article that is asked for, to ask again after a failure. */
  topicId: string;
}

/** The article that the member reads, and those that its links lead to. */
export class CarePlanDetailsViewModel extends ApiViewModel<ArticleState> {
  /** The screen that has asked for its article last, whatever its links have led to since. */
  openedBy?: string;

  getInitialState(): ArticleState {
    return { apiLoading: false, articleHtml: '', topicId: '' };
  }

  getcarePlanArticleDetails(topicId: string, screen?: string): Promise<void> {
    this.openedBy = screen;
    return this.getLinkContent(topicId);
  }

  async getLinkContent(topicId: string): Promise<void> {
    this.setState({ articleHtml: '', title: undefined, topicId });
    const isRead = await this.read(async () => {
      if (!topicId) return {};
      const { textWithHtml = '', title } = await this.services.carePlanService.getArticlesDetails(topicId);
      return { articleHtml: textWithHtml, title };
    });
    const { title } = this.state;
    if (isRead && title) this.engagement.headerListener.emit({ route: EngagementRoutes.CARE_MANAGER_ARTICLE, title });
  }

  retry(): void {
    void this.getLinkContent(this.state.topicId);
  }
}
