/*
 * Defines what both lines of the community resources service share. Looking up categories is
 * written once here and leaves the reading of the answer to the adapter that each subclass
 * provides, while the program methods are left to the subclasses.
 */
import { mappedCache } from '@core/cache';
import type { Logger } from '@core/host';
import { AbstractService, type BaseServiceContext } from '@core/service';

import { GET_COMMUNITY_RESOURCES_CATEGORIES } from './endpoints';
import type { CommunityCategory, OtherProgram, ProgramsPage, SortBy } from './types';
import type { CategoriesResponse } from './wire';

/**
 * The logger is here for adapters that are given the service's context, as the Tolva one is.
 */
export interface CommunityResourcesServiceContext extends BaseServiceContext {
  logger: Logger;
}

export abstract class CommunityResourcesService extends AbstractService<CommunityResourcesServiceContext> {
  /**
   * Names only the adapter that this class calls itself; a subclass may hold more.
   */
  protected abstract readonly adapters: {
    getCategoriesAdapter: { transformResponse: (body: CategoriesResponse) => CommunityCategory[] };
  };

  @mappedCache
  async getCategories(zipCode: string): Promise<CommunityCategory[]> {
    const body = await this.serviceProvider.callService(GET_COMMUNITY_RESOURCES_CATEGORIES.setParams({ zipCode }));
    return this.adapters.getCategoriesAdapter.transformResponse(body);
  }

  // The Tolva line offers neither of these.
  abstract getPrograms(
    zipCode: string,
    searchTerm: string,
    cursor: number,
    sortBy: SortBy,
    attributes?: readonly string[],
    categoryName?: string,
  ): Promise<ProgramsPage>;
  abstract getOtherPrograms(providerId: string): Promise<OtherProgram[]>;
}
