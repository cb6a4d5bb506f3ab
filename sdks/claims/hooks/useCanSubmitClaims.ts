/*
 * Checks claimSubmissionRule against the features that the context has enabled, copied into an
 * array for checkAccess.
 */
import { checkAccess } from '@core/features';

import { useClaimsContextOnly } from '../ClaimsContext';
import { claimSubmissionRule } from '../contract';

export function useCanSubmitClaims(): boolean {
  const { features } = useClaimsContextOnly();
  return checkAccess(claimSubmissionRule, [...features.enabledFeatures]);
}
