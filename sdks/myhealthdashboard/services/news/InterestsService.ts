/*
 * Reads and saves the member's interests, with one adapter for each direction. Reading is cached,
 * so saving has to name the read as outdated, or screens could go on showing the earlier choice.
 * Both requests are made for the same member id.
 */
import { simpleCache } from '@core/cache';
import { AbstractService, refreshAfter } from '@core/service';

import type { DashboardServiceContext } from '../serviceContext';
import { InterestsAdapter, UpdateInterestsAdapter } from './adapters/interests';
import { GET_HEALTH_INTERESTS, UPDATE_HEALTH_INTERESTS } from './endpoints';
import type { Interests } from './types';

/** The health topics that matter to the member. */
export class InterestsService extends AbstractService<DashboardServiceContext> {
  /**
   * One adapter reads an answer, the other builds a request body from the same Interests type, so
   * the two must stay in step.
   */
  private readonly adapters = {
    interests: new InterestsAdapter(this.context),
    updateInterests: new UpdateInterestsAdapter(this.context),
  };

  @simpleCache
  async getInterests(): Promise<Interests> {
    const body = await this.serviceProvider.callService(GET_HEALTH_INTERESTS.setParams({ mbrUid: this.mbrUid }));
    return this.adapters.interests.transformResponse(body);
  }

  async updateInterests(model: Interests): Promise<void> {
    const body = this.adapters.updateInterests.transformRequest(model);
    const params = { mbrUid: this.mbrUid };
    // The update is handed over as a function, along with the cached read that it makes stale.
    await refreshAfter(
      () => this.serviceProvider.callService(UPDATE_HEALTH_INTERESTS.setParams(params), body),
      this.getInterests,
    );
  }
}
