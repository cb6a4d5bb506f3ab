/*
 * Lists the factories for the reward services. Each call makes a new instance from the given
 * scope, so sharing an instance, and with it the cache inside BhrService, is up to the caller.
 */
import type { ServiceScope } from '../../core/types';
import { DocumentService } from '../../documents/DocumentService';
import type { BadgesCmsContent } from '../../documents/types/rewards';
import { BadgesService } from './BadgesService';
import { BhrService } from './BhrService';
import { RewardsService } from './RewardsService';

export const rewardsServices = {
  badgesContentService: (scope: ServiceScope) =>
    new DocumentService<BadgesCmsContent>(scope, 'ENGAGE_BADGES_V1', 'categories'),
  badgesService: (scope: ServiceScope) => new BadgesService(scope),
  bhrService: (scope: ServiceScope) => new BhrService(scope),
  rewardsService: (scope: ServiceScope) => new RewardsService(scope),
};
