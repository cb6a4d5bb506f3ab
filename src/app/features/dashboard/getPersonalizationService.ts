import type { PersonalizationService } from '@sdks/dashboard/contract';
import {
  CommercialPersonalizationService,
  TolvaPersonalizationService,
} from '@sdks/dashboard/services/personalization';

import { hostService } from '../../business/hostService';

/** Shared by the dashboard and by analytics, which report every tag to it. */
export const getPersonalizationService = hostService(({ forLine, serviceContext }): PersonalizationService => {
  const Service = forLine({ COMMERCIAL: CommercialPersonalizationService, TOLVA: TolvaPersonalizationService });
  return new Service(serviceContext);
});
