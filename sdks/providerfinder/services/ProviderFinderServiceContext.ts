import type { MemberContext } from '@core/models';
import type { ServiceContext } from '@core/service';

import type { ProviderFinderFeatures } from '../contract';

/** What the finder's services and adapters read of its context. */
export interface ProviderFinderServiceContext extends ServiceContext<
  unknown,
  ProviderFinderFeatures,
  { memberContext: MemberContext }
> {
  /** In miles. */
  defaultSearchDistance: number;
  /** Where the find-care web service and its pictures are. */
  reroRaroServiceBaseUrl: string;
}
