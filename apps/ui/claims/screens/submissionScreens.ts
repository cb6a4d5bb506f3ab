/*
 * Maps the names of the claim submission screens to their components, from the landing to the
 * confirmation, which is marked as the end.
 */
import { Feature } from '@models/lib/claims';

import { ClaimsSubmissionFormTypeSelection } from '../submission/ClaimsSubmissionFormTypeSelection';
import { ClaimsSubmissionLanding } from '../submission/ClaimsSubmissionLanding';
import { ClaimSubmissionConfirmation } from '../submission/ClaimSubmissionConfirmation';
import { ClaimQuestionnaireScreen } from '../supplemental/ClaimQuestionnaireScreen';

/**
 * Shared by the landing and the questionnaire. The form type selection and the confirmation carry
 * no flags of their own.
 */
const maintenanceFlags = [Feature.MAINTENANCE, Feature.MAINTENANCE_CLAIMS_SUBMISSION];

export const submissionScreens = {
  ClaimSubmission: { getComponent: () => ClaimsSubmissionLanding, maintenanceFlags },
  ClaimSubmissionFormTypeSelection: { getComponent: () => ClaimsSubmissionFormTypeSelection },
  ClaimQuestionnaire: { getComponent: () => ClaimQuestionnaireScreen, maintenanceFlags },
  ClaimSubmissionConfirmation: { getComponent: () => ClaimSubmissionConfirmation, isEnd: true },
};
