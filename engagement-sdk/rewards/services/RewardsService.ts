/*
 * Fetches a member's milestones, the activities of one milestone and the reward programs, and
 * passes each answer with the editors' content to the transformer. The three methods do not depend
 * on each other and can be called in any order. A failed request is not caught here and rejects to
 * the caller.
 */
import { RewardsApi } from '../../clients/RewardsApi';
import { getServiceParams } from '../../core/serviceParams';
import type { ServiceScope } from '../../core/types';
import type { RewardsCmsContent } from '../../documents/types/rewards';
import type { RewardActivity, RewardMilestones, RewardProgram } from '../types';
import { RewardsTransformer } from './RewardsTransformer';

/** The points that the member collects. Nothing is kept, because every activity changes them. */
export class RewardsService {
  readonly rewardsTransformer = new RewardsTransformer();
  private readonly rewardsApi: RewardsApi;

  constructor({ fetchApi, serviceParams }: ServiceScope) {
    // The base path is fixed when the service is built, whereas the member id is read anew in each
    // method, so a changed id takes effect with the next call.
    this.rewardsApi = new RewardsApi(serviceParams.basePath, fetchApi);
  }

  async getRewardsMilestones(content: RewardsCmsContent): Promise<RewardMilestones> {
    const answer = await this.rewardsApi.rewardsControllerGetRewardsMilestones(getServiceParams().mbrUid);
    return this.rewardsTransformer.transformRewardMilestones(answer, content);
  }

  async getRewardsMilestonesActivities(milestoneCd: string, content: RewardsCmsContent): Promise<RewardActivity[]> {
    const { mbrUid } = getServiceParams();
    const answer = await this.rewardsApi.rewardsControllerGetRewardsMilestonesActivities(mbrUid, milestoneCd);
    return this.rewardsTransformer.transformRewardMilestonesActivities(answer, content);
  }

  async getRewardsPrograms(content: RewardsCmsContent): Promise<RewardProgram[]> {
    const answer = await this.rewardsApi.rewardsControllerGetRewardsPrograms(getServiceParams().mbrUid);
    return this.rewardsTransformer.transformRewardPrograms(answer, content);
  }
}
