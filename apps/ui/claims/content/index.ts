import { inBothLanguages } from '@core/content';

import { billingTerms } from './billingTerms';
import { claims } from './claims';

/** Each component's texts, by its key. One file for each area. */
export const claimsContent = inBothLanguages((t) => ({
  ...claims(t),
  ...billingTerms(t),
}));
