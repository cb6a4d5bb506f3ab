/*
 * Collects the styles for submitting a claim: attachments, the form, the steps and their outcome,
 * and the screens for viewing attachments and submitted claims.
 */
import type { Theme } from '@core/host';

import { attachFileDrawerStyles, attachFileStyles } from '../components/Attachments/attachmentsStyles';
import { claimFormStyles } from '../components/Form/formStyles';
import {
  onlineClaimSubmissionHeaderStyles,
  submissionOutcomeStyles,
  submissionStepStyles,
} from '../components/Submission/submissionStyles';
import { medicalClaimStyles } from '../screens/MedicalClaim/medicalClaimStyles';
import { viewAttachmentStyles } from '../screens/ViewAttachment/viewAttachmentStyles';
import { viewOnlineClaimsStyles } from '../screens/ViewOnlineClaims/viewOnlineClaimsStyles';

/**
 * Code that reads the merged styles depends on these keys, not on the factory names. The medical
 * claim screen's styles, for instance, are found under onlineClaimsSubmissionMedicalClaimInfo, so
 * renaming a key breaks its readers.
 */
export const submissionStyles = (theme: Theme) => ({
  attachFile: attachFileStyles(theme),
  attachFileDrawer: attachFileDrawerStyles(theme),
  claimForm: claimFormStyles(theme),
  onlineClaimSubmissionHeader: onlineClaimSubmissionHeaderStyles(theme),
  onlineClaimsSubmissionMedicalClaimInfo: medicalClaimStyles(theme),
  submissionOutcome: submissionOutcomeStyles(theme),
  submissionStep: submissionStepStyles(theme),
  viewAttachment: viewAttachmentStyles(theme),
  viewOnlineClaims: viewOnlineClaimsStyles(theme),
});
