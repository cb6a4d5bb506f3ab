/*
 * Answers the two requests for feature flags by turning lists of names into records; the public
 * list depends on the business, the lazy one on the feature set and the account.
 */
import type { FeaturesResponse } from '@app/business/endpoints';
import { CoreFeatures } from '@core/features';

import type { SandboxFeature } from '../backend/feature';
import { lazyFlagsOf, publicFlagsOf } from '../backend/flags';

/**
 * Each name handed in is reported as enabled, so a flag that is off has to be missing from the
 * list.
 */
const toResponse = (names: string[]): FeaturesResponse => ({
  features: names.map((name) => ({ name, isEnabled: true })),
});

export const featureFlags: SandboxFeature = {
  flags: () => [CoreFeatures.AUTO_LOGOUT_UNAUTHORIZED],
  operations: {
    GET_PUBLIC_FEATURES: (call) => toResponse(publicFlagsOf(call.business)),
    GET_LAZY_FEATURES: (call) => toResponse(lazyFlagsOf(call.params.featureSet ?? '', call.account)),
  },
};
