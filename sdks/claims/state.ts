import type { PickedFile } from '@core/files';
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
  /** The older wizard sends its files with the claim, some steps after they were chosen. */
  onlineClaimFiles: PickedFile[];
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
  emailEOBRequestStatus: boolean;
  eobAlertMessageDisplayTracker: { dental: boolean; medical: boolean };
  memberSubmittedClaimsQuestionAnswers: Questionnaire;
  supplementalClaimPatientDetails: SupplementalPatients;
}

/** Merged into the state when a claim is started or resumed, so that it inherits nothing from the one before. */
export const emptySubmission: SubmissionState = {
  claimDraft: {},
  deletedClaimLines: undefined,
  documentType: undefined,
  durableMedicalEquipmentType: undefined,
  onlineClaimFiles: [],
  onlineClaimFormValues: {},
  onlineClaimPatientFormValues: {},
  submittedAt: undefined,
};

export function initialClaimsState(appState: ClaimsAppState): ClaimsState {
  return {
    ...appState,
    ...emptySubmission,
    emailEOBRequestStatus: false,
    eobAlertMessageDisplayTracker: { dental: false, medical: false },
    memberSubmittedClaimsQuestionAnswers: { questions: [] },
    supplementalClaimPatientDetails: { patients: [] },
  };
}
