import { inBothLanguages } from '@core/content';

import { billingTerms } from './billingTerms';
import { claimCosts, claimDetails } from './claimDetails';
import { claims } from './claims';
import { claimsSummary } from './claimsSummary';
import { documents } from './documents';
import { submission } from './submission';

/** Each component's texts, by its key. One file for each area. */
export const claimsContent = inBothLanguages((t) => ({
  ...claims(t),
  ...claimsSummary(t),
  ...claimDetails(t),
  ...claimCosts(t),
  ...billingTerms(t),
  ...documents(t),
  ...submission(t),
}));
