/*
 * Builds one object with the wording of the submission flow by running each sibling builder with
 * the same translate function. Builders that bring their own top-level keys are spread in, while
 * the three that return a bare set of texts get their key here.
 */
import type { Translate } from '@core/content';

import { attachmentTexts } from './attachments';
import { centerTexts } from './center';
import { documentsRequiredTexts } from './documentsRequired';
import { draftTexts } from './drafts';
import { formTexts } from './form';
import { medicalClaimTexts } from './medicalClaim';
import { outcomeTexts } from './outcomes';
import { patientAndContactTexts } from './patientAndContact';
import { vendorRedirection } from './vendorRedirection';
import { viewAttachment } from './viewAttachment';
import { viewOnlineClaims } from './viewOnlineClaims';

/**
 * Spreads are shallow and the later one wins, so a top-level key returned by two builders would
 * lose the earlier group whole instead of merging the two.
 */
export const submission = (t: Translate) => ({
  ...attachmentTexts(t),
  ...centerTexts(t),
  ...documentsRequiredTexts(t),
  ...draftTexts(t),
  ...formTexts(t),
  ...medicalClaimTexts(t),
  ...outcomeTexts(t),
  ...patientAndContactTexts(t),
  // Some states replace it with their own wording.
  fraudNotice: t(
    'Knowingly filing a claim with false or misleading information is insurance fraud, and can lead to fines or prison.',
    'Presentar a sabiendas una reclamación con información falsa o engañosa es fraude de seguros y puede dar lugar a multas o prisión.',
  ),
  onlineMemberSubmittedClaimsVendorRedirection: vendorRedirection(t),
  viewAttachment: viewAttachment(t),
  viewOnlineClaims: viewOnlineClaims(t),
});
