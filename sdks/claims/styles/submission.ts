import type { Theme } from '@core/host';

import { attachFileDrawerStyles, attachFileStyles } from '../components/attachments/styles';
import { claimFormStyles } from '../components/form/styles';
import {
  onlineClaimSubmissionHeaderStyles,
  submissionOutcomeStyles,
  submissionStepStyles,
} from '../components/submission/styles';
import { medicalClaimStyles } from '../screens/MedicalClaim/medicalClaimStyles';
import { viewOnlineClaimsStyles } from '../screens/OnlineClaims/viewOnlineClaimsStyles';
import { viewAttachmentStyles } from '../screens/ViewAttachment/viewAttachmentStyles';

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
