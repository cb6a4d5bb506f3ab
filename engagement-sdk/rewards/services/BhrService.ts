import { hasProp } from '@core/utils';

import { BhrApi } from '../../clients/RewardsApi';
import { getServiceParams } from '../../core/serviceParams';
import type { ServiceScope } from '../../core/types';
import type { RewardsCmsContent } from '../../documents/types/rewards';
import { getOrSet } from '../../utils/getOrSet';
import type { BhrActivity, BhrIncentives } from '../types';
import { BhrTransformer } from './BhrTransformer';

const newCache = () => ({
  activities: new Map<string, Promise<BhrActivity[]>>(),
  incentives: new Map<string, Promise<BhrIncentives>>(),
});

/** The back end says by its status or by a code that the member has no history. */
async function isNoContent(failure: unknown): Promise<boolean> {
  if (!hasProp(failure, 'status') || !hasProp(failure, 'json') || typeof failure.json !== 'function') return false;
  if (failure.status === 404) return true;
  const body: unknown = await failure.json().catch(() => undefined);
  return hasProp(body, 'code') && body.code === 'engage.bhractivities.404';
}

/** What the member is paid for, and has been paid for. */
export class BhrService {
  cache = newCache();
  readonly bhrTransformer = new BhrTransformer();
  private readonly bhrApi: BhrApi;

  constructor({ fetchApi, serviceParams }: ServiceScope) {
    this.bhrApi = new BhrApi(serviceParams.basePath, fetchApi);
  }

  async getBhrActivities(filter?: string): Promise<BhrActivity[]> {
    const { mbrUid } = getServiceParams();
    return getOrSet(this.cache.activities, `${mbrUid}_${filter ?? ''}`, async () => {
      try {
        return this.bhrTransformer.transformBHRActivities(
          await this.bhrApi.bhrControllerGetBhrActivities(mbrUid, filter),
        );
      } catch (error) {
        if (await isNoContent(error)) return [];
        throw error;
      }
    });
  }

  /** With `refresh` everything is read anew, the history too: the member may have finished something. */
  async getBhrIncentives(content: RewardsCmsContent, filter?: string, refresh = false): Promise<BhrIncentives> {
    const { mbrUid } = getServiceParams();
    if (refresh) this.cache = newCache();
    return getOrSet(this.cache.incentives, `${mbrUid}_${filter ?? ''}`, async () =>
      this.bhrTransformer.transformBHRIncentives(
        await this.bhrApi.bhrControllerGetBhrIncentives(mbrUid, filter),
        content,
      ),
    );
  }
}
