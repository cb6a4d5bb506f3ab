import { inBothLanguages } from '@core/content';

import { billingTerms } from './billingTerms';
import { claimCosts, claimDetails } from './claimDetails';
import { claims } from './claims';
import { claimsSummary } from './claimsSummary';
import { documents } from './documents';
import { eob } from './eob';
import { financialSummary } from './financialSummary';
import { submission } from './submission';

/** Each component's texts, by its key. One file for each area. */
export const claimsContent = inBothLanguages((t) => ({
  ...claims(t),
  ...claimsSummary(t),
  ...claimDetails(t),
  ...claimCosts(t),
  ...billingTerms(t),
  ...documents(t),
  ...eob(t),
  ...financialSummary(t),
  ...submission(t),
}));
