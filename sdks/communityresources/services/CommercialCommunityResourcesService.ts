/*
 * Looks up programs and a provider's other programs for the commercial line. A search goes through
 * a paginated cache, which joins the pages of one search into a growing list, and the length of
 * that list yields the cursor of the next page. Callers start at cursor 0 and pass back
 * `nextCursor` until it is undefined.
 */
import { mappedCache, PaginatedCache } from '@core/cache';
import { isErrorResponse } from '@core/errors';

import { CommercialGetCategoriesAdapter } from './adapters/categories';
import { CommercialGetOtherProgramsAdapter, CommercialGetProgramsAdapter } from './adapters/programs';
import { CommunityResourcesService } from './CommunityResourcesService';
import { GET_COMMUNITY_RESOURCES_OTHER_PROGRAMS, GET_COMMUNITY_RESOURCES_PROGRAMS } from './endpoints';
import type { ProgramsPage, SortBy } from './types';

const PAGE_SIZE = 20;

// Only the code in the body means "no programs". A bare 404 is a fault like any other.
function handleGetProgramsError(error: unknown): ProgramsPage {
  // A substring is enough, so a code such as CR-4041 matches as well, whatever the HTTP status.
  if (isErrorResponse(error) && error.code.includes('404'))
    return { filterCategoryGroups: [], programs: [], totalProgramsCount: 0 };
  throw error;
}

export class CommercialCommunityResourcesService extends CommunityResourcesService {
  protected readonly adapters = {
    getCategoriesAdapter: new CommercialGetCategoriesAdapter(),
    getOtherProgramsAdapter: new CommercialGetOtherProgramsAdapter(),
    getProgramsAdapter: new CommercialGetProgramsAdapter(),
  };

  private readonly getProgramsCache = new PaginatedCache<ProgramsPage>();

  async getPrograms(
    zipCode: string,
    searchTerm: string,
    cursor: number,
    sortBy: SortBy,
    attributes: readonly string[] = [],
    categoryName = '',
  ): Promise<ProgramsPage> {
    // Sorted so that the same filters in another order share one cache entry, and copied first
    // because `sort` would reorder the caller's array.
    const filters = [...attributes].sort();
    // JSON keeps the parts apart: the filters a and b differ from the single filter ab, and from a
    // category called ab. The cursor is left out because the pages of one search belong together.
    const key = JSON.stringify([zipCode, searchTerm, sortBy, categoryName, filters]);
    const params = {
      zipCode,
      searchTerm,
      categoryNm: categoryName,
      cursor: String(cursor),
      limit: String(PAGE_SIZE),
      sortBy,
      attributeNm: filters.join(',') || undefined,
    };

    const fetchPage = async () => {
      const body = await this.serviceProvider.callService(GET_COMMUNITY_RESOURCES_PROGRAMS.setParams(params));
      return this.adapters.getProgramsAdapter.transformResponse(body);
    };
    // The handler sits outside the cache, so the cache sees the rejection and not the empty page
    // made from it.
    const page = await this.getProgramsCache
      .getCachedOrExecute(fetchPage, cursor, 'programs', key)
      .catch(handleGetProgramsError);

    // A page that adds nothing ends the list too, whatever the total says.
    const held = page.programs.length;
    // With 25 programs and a claimed total of 60, cursor 20 brings the list to 25 and the next
    // cursor is 25. That request adds nothing, 25 > 25 fails, and paging stops.
    return { ...page, nextCursor: held > cursor && held < page.totalProgramsCount ? held : undefined };
  }

  @mappedCache
  async getOtherPrograms(providerId: string) {
    const body = await this.serviceProvider.callService(
      GET_COMMUNITY_RESOURCES_OTHER_PROGRAMS.setParams({ providerId }),
    );
    return this.adapters.getOtherProgramsAdapter.transformResponse(body);
  }
}
