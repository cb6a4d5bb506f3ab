import { openOutside } from '@core/device';
import { Engagement } from '@core/models';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext, useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { HealthNewsItem, HealthNewsTopic } from '../../services/news/types';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';

const { HealthNewsAuthor, TopicPseudoCategory } = Engagement;

/** An item with what the member has done with it, whichever answer brought that last. */
export function useMemberFields({ id, isSaved, thumbStatus }: Pick<HealthNewsItem, 'id' | 'isSaved' | 'thumbStatus'>) {
  const seen = useMyHealthDashboardContextOnly().state.healthNewsItemsUserFields[id];
  return { isSaved: seen?.isSaved ?? isSaved, thumbStatus: seen?.thumbStatus ?? thumbStatus };
}

/** Opens an item of a list: outside the app, as a page of the care manager or as a screen. */
export function useOpenItem(topic: HealthNewsTopic, analyticsSource?: Screen) {
  const { metrics, navigation } = useMyHealthDashboardContext('healthNewsItemTile');
  const { author, categoryId, contentType, id, title, url } = topic;

  return () => {
    metrics.trackAction(MY_HEALTH_DASHBOARD_TAGS.ACTIONS.MY_HEALTH_NEWS_ITEM_TILE, {
      'a.articleTitle': title,
      'a.source': analyticsSource,
    });
    if (url) openOutside(url);
    else if (categoryId === TopicPseudoCategory.CARE_MANAGER && contentType !== 'video')
      navigation.navigate(Screen.CARE_MANAGER_ARTICLE, { topicId: id, topicType: contentType });
    else {
      navigation.push(Screen.HEALTH_NEWS_CONTENT, {
        healthwise: author === HealthNewsAuthor.HEALTHWISE,
        id,
        type: contentType,
      });
    }
  };
}
