/*
 * Runs a health news search against two sources, a paged general one and a dental one, and joins
 * both into one list with the dental topics first. paginationReader gives the current general
 * page, onResultsLoad adds its items to the list kept in state, and onLoadMorePress asks for the
 * page after that.
 */
import { useState } from 'react';

import { readOr, useAsyncResource } from '@core/sdk';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsTopic } from '../../services/news/types';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { withoutRepeats } from '../../utils/withoutRepeats';

const PAGE_SIZE = 5;

export function useHealthNewsSearchResults(query: string) {
  const { engagementContentService, metrics } = useMyHealthDashboardContext('healthNewsSearchResults');
  const [generalReader, update] = useAsyncResource(engagementContentService.searchContent, {
    limit: PAGE_SIZE,
    offset: 0,
    query,
  });
  const [dentalReader] = useAsyncResource(engagementContentService.searchDentalContent, { query });
  const [general, setGeneral] = useState<HealthNewsTopic[]>();
  const [totalResults, setTotalResults] = useState(0);

  // The dental catalogue is a service of its own, without which the other results still count.
  const dentalResults = () => readOr(dentalReader, { topics: [] }).topics;

  return {
    /** Absent until both answers are there. */
    loadedResults: general && [...dentalResults(), ...general],
    onLoadMorePress() {
      metrics.trackAction(MY_HEALTH_DASHBOARD_TAGS.ACTIONS.MY_HEALTH_NEWS_SEARCH_LOAD_MORE);
      // The offset counts the general topics held so far, so with 5 loaded the next request starts
      // at 5. Dental topics come from another service and must not be counted.
      update({ limit: PAGE_SIZE, offset: general?.length ?? 0, query });
    },
    onResultsLoad(items: HealthNewsTopic[]) {
      // 12 general hits and 3 dental ones make 15; an answer without pagination adds 0.
      setTotalResults((generalReader().pagination?.total ?? 0) + dentalResults().length);
      setGeneral((loaded = []) => withoutRepeats(loaded, items));
    },
    paginationReader() {
      const { pagination, topics } = generalReader();
      // The value is dropped on purpose: the call makes this reader depend on the dental answer
      // too, before it hands out a page.
      dentalResults();
      return { items: topics, paginationToken: pagination?.nextPage?.toString() };
    },
    totalResults,
  };
}
