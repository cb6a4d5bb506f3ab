import type { Theme } from '@core/host';

import { attachFileDrawerStyles, attachFileStyles } from '../components/attachments/styles';
import { claimFormStyles } from '../components/form/styles';
import {
  onlineClaimSubmissionHeaderStyles,
  submissionOutcomeStyles,
  submissionStepStyles,
} from '../components/submission/styles';

export const submissionStyles = (theme: Theme) => ({
  attachFile: attachFileStyles(theme),
  attachFileDrawer: attachFileDrawerStyles(theme),
  claimForm: claimFormStyles(theme),
  onlineClaimSubmissionHeader: onlineClaimSubmissionHeaderStyles(theme),
  submissionOutcome: submissionOutcomeStyles(theme),
  submissionStep: submissionStepStyles(theme),
});
