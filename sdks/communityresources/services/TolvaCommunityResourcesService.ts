/*
 * Serves the Tolva line, which has categories through the base class but no programs.
 */
import { notImplemented } from '@core/service';

import { TolvaGetCategoriesAdapter } from './adapters/categories';
import { CommunityResourcesService } from './CommunityResourcesService';

export class TolvaCommunityResourcesService extends CommunityResourcesService {
  /**
   * Field initializers run after the base constructor, so `context` must be set there.
   */
  protected readonly adapters = { getCategoriesAdapter: new TolvaGetCategoriesAdapter(this.context) };

  getOtherPrograms = notImplemented;
  getPrograms = notImplemented;
}
