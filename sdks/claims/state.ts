import { LongForm } from '@core/forms';
import type { Claims, MemberContext } from '@core/models';

import type {
  ClaimDraft,
  DeletedClaimLine,
  OnlineClaimFormValues,
  OnlineClaimPatientFormValues,
  Questionnaire,
  SupplementalPatients,
} from './services/types';

/** What belongs to the one claim that is being submitted. */
interface SubmissionState {
  claimDraft: ClaimDraft;
  deletedClaimLines?: DeletedClaimLine[];
  documentType?: Claims.OnlineClaimType;
  durableMedicalEquipmentType?: Claims.DurableMedicalEquipmentLocation;
  /** Has what the member gave in each step, as `utils/formSteps.ts` names them. */
  form: LongForm;
  onlineClaimFormValues: OnlineClaimFormValues;
  onlineClaimPatientFormValues: OnlineClaimPatientFormValues;
  /** When the files were uploaded, in milliseconds since the epoch. */
  submittedAt?: number;
}

export interface ClaimsAppState {
  memberContext: MemberContext;
  /** In bytes, for all attachments of one claim together. */
  totalUploadSizeLimit: number;
}

export interface ClaimsState extends ClaimsAppState, SubmissionState {
  /** Whose EOB was e-mailed last. The member may be looking at another claim by then. */
  emailedClaimId?: string;
  emailEOBRequestStatus: boolean;
  eobAlertMessageDisplayTracker: { dental: boolean; medical: boolean };
  memberSubmittedClaimsQuestionAnswers: Questionnaire;
  supplementalClaimPatientDetails: SupplementalPatients;
}

/** Merged into the state when a claim is started or resumed, so that it inherits nothing from the one before. */
export const newSubmission = (): SubmissionState => ({
  claimDraft: {},
  deletedClaimLines: undefined,
  documentType: undefined,
  durableMedicalEquipmentType: undefined,
  form: new LongForm(),
  onlineClaimFormValues: {},
  onlineClaimPatientFormValues: {},
  submittedAt: undefined,
});

export function initialClaimsState(appState: ClaimsAppState): ClaimsState {
  return {
    ...appState,
    ...newSubmission(),
    emailEOBRequestStatus: false,
    eobAlertMessageDisplayTracker: { dental: false, medical: false },
    memberSubmittedClaimsQuestionAnswers: { questions: [] },
    supplementalClaimPatientDetails: { patients: [] },
  };
}
