/*
 * Loads the member's badges and hands the answer to an adapter that turns it into records. The
 * result is cached, so repeated readers share it.
 */
import { simpleCache } from '@core/cache';
import { AbstractService } from '@core/service';

import type { DashboardServiceContext } from '../serviceContext';
import { BadgesAdapter } from './BadgesAdapter';
import { GET_BADGES } from './endpoints';
import type { BadgeRecord } from './types';

interface Adapters {
  badges: BadgesAdapter;
}

export class BadgesService extends AbstractService<DashboardServiceContext> {
  private readonly adapters: Adapters;

  static getDefaultAdapters(context: DashboardServiceContext): Adapters {
    return { badges: new BadgesAdapter(context) };
  }

  constructor(context: DashboardServiceContext, adapters?: Partial<Adapters>) {
    super(context);
    // Adapters that are passed in replace the defaults of the same name. A key explicitly set to
    // undefined would replace its default as well.
    this.adapters = { ...BadgesService.getDefaultAdapters(context), ...adapters };
  }

  /**
   * Refers to the cached method itself, without calling it.
   */
  override get staleAfter() {
    return { badges: [this.getBadges] };
  }

  @simpleCache
  async getBadges(): Promise<BadgeRecord[]> {
    const endpoint = GET_BADGES.setParams([['mbrUid', this.mbrUid]]);
    return this.adapters.badges.transformResponse(await this.serviceProvider.callService(endpoint));
  }
}
