/*
 * Passes the benefits service, or undefined outside a benefits context, to the eligibility hook
 * and draws nothing.
 */
import { use } from 'react';

import { BenefitsContext } from '@sdks/benefits';

import { useEligibilityResolver } from '../../session/useEligibilityResolver';

export function EligibilityResolver() {
  useEligibilityResolver(use(BenefitsContext)?.benefitsService);
  return null;
}
