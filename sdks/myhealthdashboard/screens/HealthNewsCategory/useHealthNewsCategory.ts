/*
 * Feeds the category screen: it picks the service call that fits the category's id, asks for
 * topics in pages and gathers them in state. `onLoadMorePress` changes the request,
 * `paginationReader` hands out the page that the request brings, and `onResultsLoad` takes its
 * items into the list.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Engagement } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useHealthNewsHeaderSearchButton } from '../../components/news/useHealthNewsHeaderSearchButton';
import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { CategoryRequest, HealthNewsCategory, HealthNewsTopic } from '../../services/news/types';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { withoutRepeats } from '../../utils/withoutRepeats';

const { TopicCategory, TopicPseudoCategory } = Engagement;
const { ACTIONS, STATES } = MY_HEALTH_DASHBOARD_TAGS;

const PAGE_SIZE = 10;

const DENTAL_CATEGORIES: string[] = [
  TopicCategory.DENTAL_CONDITIONS,
  TopicCategory.DENTAL_PROCEDURES,
  TopicCategory.ORAL_CARE_PREVENTION,
  TopicCategory.ORAL_HEALTH_AGE_STAGE,
  TopicCategory.ORAL_HEALTH_MEDICAL_CONDITIONS,
  TopicCategory.ORAL_HEALTH_RISKS,
];

/**
 * The flag tells whether the source has further pages. The methods are handed over without their
 * service, so they have to work when they are called without `this`.
 */
function useCategorySource(
  id: string,
): [isPaged: boolean, load: (request: CategoryRequest) => Promise<HealthNewsCategory>] {
  const { engagementContentService: service } = useMyHealthDashboardContext('healthNewsCategory');
  if (id === TopicPseudoCategory.CARE_MANAGER) return [false, service.getHealthNewsCareManagerCategory];
  if (DENTAL_CATEGORIES.includes(id)) return [true, service.getDentalHealthNewsArticlesByCategory];
  return [true, service.getHealthNewsCategory];
}

export function useHealthNewsCategory() {
  const { content, metrics, styles, theme } = useMyHealthDashboardContext('healthNewsCategory');
  const { id } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.HEALTH_NEWS_CATEGORY>>().params;
  const [isPaged, load] = useCategorySource(id);
  const [reader, update] = useAsyncResource(load, { id, limit: PAGE_SIZE, offset: 0 });
  const [loadedResults, setLoadedResults] = useState<HealthNewsTopic[]>();
  const [loadedName, setLoadedName] = useState('');

  // The content's own name for an id goes before the one from the response. `loadedName` is an
  // empty string until a page has been taken in.
  const categoryName =
    id === TopicPseudoCategory.CARE_MANAGER ? content.careManagerHeader : (content.categoryName[id] ?? loadedName);
  const data = { 'a.categoryName': categoryName };
  useHealthNewsHeaderSearchButton({ analytics: { data, tag: ACTIONS.MY_HEALTH_NEWS_CATEGORY_HEADER_SEARCH } });
  useAnalyticsOnFocus({ data, tag: STATES.MY_HEALTH_NEWS_CATEGORY });

  return {
    categoryName,
    content,
    loadedResults,
    onLoadMorePress() {
      metrics.trackAction(ACTIONS.MY_HEALTH_NEWS_CATEGORY_LOAD_MORE, data);
      // By page, since the app may have left out some items of those before.
      const { nextPage = 1 } = reader().pagination ?? {};
      // Pages count from 1: a `nextPage` of 3 gives the offset (3 - 1) * 10 = 20. Without
      // pagination details it is page 1 with the offset 0.
      update({ id, limit: PAGE_SIZE, offset: (nextPage - 1) * PAGE_SIZE });
    },
    onResultsLoad(items: HealthNewsTopic[]) {
      // The updater works on the latest list, which is undefined before the first page and then
      // counts as empty.
      setLoadedResults((loaded = []) => withoutRepeats(loaded, items));
      // The name is copied into state so that the hook's own body need not call `reader` to get
      // it.
      setLoadedName(reader().name ?? '');
    },
    // The token is the next page as text, '2' for page 2. It is undefined when the response names
    // no next page.
    paginationReader() {
      const { pagination, topics } = reader();
      // The care manager's articles come all at once.
      return { items: topics, paginationToken: isPaged ? pagination?.nextPage?.toString() : undefined };
    },
    styles,
    theme,
  };
}
