import { Business } from '@core/models';
import { RenewalsFeatures } from '@sdks/renewals/contract';

import type { SandboxFeature } from '../backend/feature';

/** The date itself comes with the login. */
export const renewals: SandboxFeature = {
  flags: ({ business }) =>
    business === Business.TOLVA ? [RenewalsFeatures.RENEWALS, RenewalsFeatures.EXPIRATION_BANNER] : [],
};
