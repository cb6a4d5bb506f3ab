import type { MemberContext } from '@core/models';
import type { ServiceContext } from '@core/service';
import type { BenefitsService } from '@sdks/benefits/contract';
import type { CareTeamService } from '@sdks/careteam/contract';

import type { ProviderFinderFeatures } from '../contract';

/** What the finder's services and adapters read of its context. */
export interface ProviderFinderServiceContext extends ServiceContext<
  unknown,
  ProviderFinderFeatures,
  { memberContext: MemberContext }
> {
  /** This and the care team show the new doctor after a change. */
  benefitsService: Pick<BenefitsService, 'getPcpDetails'>;
  careTeamService: Pick<CareTeamService, 'getCareTeam'>;
  /** In miles. */
  defaultSearchDistance: number;
  /** Where the find-care web service and its pictures are. */
  reroRaroServiceBaseUrl: string;
}
