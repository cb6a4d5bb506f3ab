/*
 * Fetches a member's badges and hands the answer, with the editors' content, to the transformer
 * that builds the model. No result is kept, so each call of getBadges makes a new request.
 */
import { consoleLog } from '@core/utils';

import type { RequestOptions } from '../../clients/createApi';
import { BadgesApi, type BadgesAnswer } from '../../clients/RewardsApi';
import { getServiceParams } from '../../core/serviceParams';
import type { ServiceScope } from '../../core/types';
import type { BadgesCmsContent } from '../../documents/types/rewards';
import type { BadgesModel } from '../types';
import { BadgesTransformer } from './BadgesTransformer';

export class BadgesService {
  readonly badgesTransformer = new BadgesTransformer();
  private readonly badgesApi: BadgesApi;

  constructor({ fetchApi, serviceParams }: ServiceScope) {
    this.badgesApi = new BadgesApi(serviceParams.basePath, fetchApi);
  }

  async getBadges(content: BadgesCmsContent, requestOptions?: RequestOptions): Promise<BadgesModel> {
    // A null answer becomes an empty list, while a failed request rejects, so callers can tell "no
    // badges" from an error.
    const answer = await this.callBadgesService(requestOptions);
    // The back end has nothing to say about a member without badges.
    return answer ? this.badgesTransformer.transformBadgesModel(answer, content) : { achievements: [] };
  }

  private async callBadgesService(requestOptions?: RequestOptions): Promise<BadgesAnswer | null> {
    const { globalOptions, mbrUid } = getServiceParams();
    try {
      // The global options are spread last and win over a caller's option of the same name.
      // Without the await a rejection would skip the catch below and go unlogged.
      return await this.badgesApi.badgesControllerGetBadges(mbrUid, { ...requestOptions, ...globalOptions });
    } catch (error) {
      consoleLog.warn('Error Fetching Badges Summary', error);
      throw error;
    }
  }
}
