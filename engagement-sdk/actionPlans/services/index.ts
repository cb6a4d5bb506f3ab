/*
 * Maps service names to factories that build a new instance from a given scope on every call.
 * Nothing is built when the module loads, and no instance is kept here, so reuse is up to the
 * caller.
 */
import type { ServiceScope } from '../../core/types';
import { DocumentService } from '../../documents/DocumentService';
import type { EngageMessagingCmsContent } from '../../documents/types/plans';
import { ActionPlansService } from './ActionPlansService';
import { ActivityContentService } from './ActivityContentService';
import { InAppService } from './InAppService';

export const actionPlanServices = {
  actionPlanInAppContentService: (scope: ServiceScope) =>
    new DocumentService<EngageMessagingCmsContent>(scope, 'RN_EngageMessaging', 'default'),
  actionPlansService: (scope: ServiceScope) => new ActionPlansService(scope),
  activityContentService: (scope: ServiceScope) => new ActivityContentService(scope),
  inAppService: (scope: ServiceScope) => new InAppService(scope),
};
