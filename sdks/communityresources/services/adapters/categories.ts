/*
 * Turns the categories answer of each back end into the shared shape, with names in upper case.
 * The commercial adapter reads `label` and takes a missing list as empty, while the Tolva one
 * reads `name` and throws when the list is missing.
 */
import type { Logger } from '@core/host';
import { CommunityResources } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { CommunityCategory } from '../types';
import type { CategoriesResponse } from '../wire';

export class CommercialGetCategoriesAdapter extends AbstractAdapter {
  transformResponse({ categories = [] }: CategoriesResponse): CommunityCategory[] {
    return categories.map(({ label = '', subCategories }) => ({ name: label.toUpperCase(), subCategories }));
  }
}

export class TolvaGetCategoriesAdapter extends AbstractAdapter<{ logger: Logger }> {
  transformResponse({ categories }: CategoriesResponse): CommunityCategory[] {
    if (!categories) throw new Error('The answer has no categories');
    return categories.map(({ name = '', subCategories }) => ({
      name: this.transformCategoryName(name.toUpperCase()),
      subCategories,
    }));
  }

  private transformCategoryName(name: string): string {
    // Compares with the keys of `ResourceCategory`, so the name must already be in upper case.
    if (!(name in CommunityResources.ResourceCategory))
      this.context.logger.warn(`cannot convert unknown resource category: ${name}`);
    // An unknown name is kept, and the icon lookup has a fallback for it.
    return name;
  }
}
