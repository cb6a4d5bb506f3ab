/*
 * Turns a page of search results into the same page model as the other news lists, with a fixed
 * author and content type for each result.
 */
import { Engagement } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import type { HealthNewsPage } from '../types';
import type { SearchResponse } from '../wire';

export class SearchContentAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(answer: SearchResponse): HealthNewsPage {
    const { count, skip, top } = answer.pagination;
    const locale = `${this.context.language.toLowerCase()}-us`;
    // Skip 5 and top 5 give page 2; a count of 12 exceeds 5 * 2, so page 3 follows.
    const currentPage = skip / top + 1;
    // For the language "ES" the title is looked up under "es-us"; failing that, the first title
    // present is taken, then an empty string.
    return {
      pagination: { currentPage, nextPage: count > top * currentPage ? currentPage + 1 : undefined, total: count },
      topics: findList(answer, 'items', 'pagination').map(({ data: { id, thumbnail, title } }) => ({
        id,
        author: Engagement.HealthNewsAuthor.HEALTHWISE,
        contentType: 'article',
        image: thumbnail,
        title: title.consumer[locale] ?? Object.values(title.consumer)[0] ?? '',
      })),
    };
  }
}
