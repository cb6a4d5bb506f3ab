import { MicroAppName } from '@models/lib/common';
import type { MountedMicroAppName } from '@tenants/index';

import type { Theme } from '@core/host';

/** For a micro app's first screen. The claims are a tab, where there is no way back. */
export const getLandingOptions = ({ headers }: Theme, microAppType: MountedMicroAppName) =>
  microAppType === MicroAppName.CLAIMS ? headers.landing() : headers.internal();
