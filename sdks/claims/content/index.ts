/*
 * Builds the claims texts for both languages by handing `inBothLanguages` one callback, which
 * merges what each section's builder returns for the translator `t`.
 */
import { inBothLanguages } from '@core/content';

import { claims } from './claims';
import { submissionCard } from './claims/submissionCard';
import { eob } from './eob';
import { illustrations } from './illustrations';
import { uploadClaim } from './reimbursement/uploadClaim';
import { submission } from './submission';
import { submissionSteps } from './submission/submissionSteps';
import { supplemental } from './supplemental';

/**
 * Spread order matters: if two sections share a top-level key, the later one replaces the whole
 * value, with no deep merge.
 */
export const defaultContent = inBothLanguages((t) => ({
  ...claims(t),
  ...eob(t),
  ...submission(t),
  ...supplemental(t),
  illustrations: illustrations(t),
  onlineClaimsSubmission: { ...submissionCard(t), ...submissionSteps(t), uploadClaim: uploadClaim(t) },
}));

/**
 * Derived from the English texts, so a new key extends the type by itself.
 */
export type ClaimsContent = typeof defaultContent.EN;
