/*
 * Takes the member from a tapped card to its item. The author is checked first, because a
 * partner's item leaves for the web through single sign-on whatever its kind; the rest go by
 * content type to a screen of the app. Articles split once more, since those from a care manager
 * have a route of their own and are tracked here.
 */
import { Engagement as Model } from '@core/models';
import { consoleLog } from '@core/utils';

import { EngagementRoutes as Route } from '../contract';
import { type Engagement, getEngagement } from '../core/Engagement';
import { CARE_MANAGER_ARTICLE_STATE } from './tags';
import { type ContentDetail, QUELLAN } from './types';

export interface CardOptions {
  /** Without the controls to rate and save the item. */
  hideActions?: boolean;
  isCareManager?: boolean;
}

/**
 * For an article only `isCareManager` has an effect, as `openArticle` leaves `hideActions` out of
 * the care manager's params; recipes and videos receive both.
 */
export const careManagerOptions: CardOptions = { hideActions: true, isCareManager: true };

type Item = Pick<ContentDetail, 'author' | 'contentType' | 'orderId' | 'title' | 'topicId' | 'url'>;

function openArticle(navigate: Engagement['navigate'], item: Item, options: CardOptions): void {
  const { author, contentType, orderId, title, topicId } = item;
  if (!options.isCareManager) {
    navigate(Route.HEALTH_NEWS_DETAIL_ARTICLE, { params: { ...options, author, topicId } });
    return;
  }
  // The state is the fixed prefix with the title right behind it, so a title 'Naps' is tracked as
  // '... | article | Naps'.
  const data = { 'a.cmArticleId': topicId, orderId };
  const state = CARE_MANAGER_ARTICLE_STATE + title;
  getEngagement().track(Route.HEALTH_NEWS_DETAIL_ARTICLE, state, data, 'trackState');
  navigate(Route.CARE_MANAGER_ARTICLE, { params: { topicId, topicType: contentType } });
}

/** Opens an item of the health news: on the screen of its kind, or a partner's article on the web. */
export function navigateToCardDetail(navigate: Engagement['navigate'], item: Item, options: CardOptions = {}): void {
  const { author, contentType, orderId, topicId, url } = item;
  if (author === QUELLAN) {
    getEngagement().ssoNavigate({ ssoSubType: 'web', ssoType: Model.SsoType.StaticLink, url });
    return;
  }
  switch (contentType) {
    case 'article':
    case 'topic':
      openArticle(navigate, item, options);
      break;
    case 'recipe':
      navigate(Route.HEALTH_NEWS_DETAIL_RECIPE, { params: { ...options, orderId, topicId } });
      break;
    case 'video':
      navigate(Route.HEALTH_NEWS_DETAIL_VIDEO, { params: { ...options, author, orderId, topicId } });
      break;
    // A kind without a screen leaves the member where they are, with just a warning in the log.
    default:
      consoleLog.warn(`unknown content type ${contentType}`);
  }
}
