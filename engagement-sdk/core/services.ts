import { lazyParts, mapValues } from '@core/utils';
import type { QuestionnaireService } from '@sdks/myhealthdashboard/contract';

import { actionPlanServices } from '../actionPlans/services';
import { carePlanServices } from '../carePlans/services';
import { ContentHubService } from '../clients/ContentHubService';
import { consultationServices } from '../consultations/services';
import { deviceServices } from '../devices/services';
import { documentServices } from '../documents/services';
import { healthNewsServices } from '../healthNews/services';
import { programServices } from '../programs/services';
import { questionnaireServices } from '../questionnaires/services';
import { rewardsServices } from '../rewards/services';
import type { ServiceScope } from './types';

/** One line for each area: `...rewardsServices`, a table of `badgesService: (scope: ServiceScope) => new BadgesService(…)`. */
const serviceBuilders = {
  ...actionPlanServices,
  ...carePlanServices,
  ...consultationServices,
  ...deviceServices,
  ...documentServices,
  ...programServices,
  ...healthNewsServices,
  ...rewardsServices,
  ...questionnaireServices,
  contentHubService: (scope: ServiceScope) => new ContentHubService(scope),
};

type Builders = typeof serviceBuilders;

/** What the host hands over as it is. */
interface HostServices {
  /** The questionnaire service. */
  clinicalService: QuestionnaireService;
}

export type EngagementServices = HostServices & {
  [Name in keyof Builders]: Builders[Name] extends (scope: ServiceScope) => infer Service ? Service : never;
};

/** Each service is built when it is first used. */
export function buildServices(scope: ServiceScope): EngagementServices;
export function buildServices(scope: ServiceScope): object {
  return lazyParts(mapValues(serviceBuilders, (build: (scope: ServiceScope) => unknown) => () => build(scope)));
}
