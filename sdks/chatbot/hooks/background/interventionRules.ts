import { AppUrl } from '@core/models';
import { Screen } from '@sdks/claims/contract';

/** When the chat is offered at a destination: at the given visit, or after so many milliseconds there. */
export interface InterventionRule {
  count?: number;
  /** For the analytics. */
  name?: string;
  /** Without one of its own, the host's delay applies. */
  time?: number;
}

const MINUTE = 60_000;

export const interventionRules: Partial<Record<string, InterventionRule>> = {
  [AppUrl.BENEFITS_PLAN_SUMMARY]: { count: 4 },
  [AppUrl.BENEFITS_PRIOR_AUTHORIZATION]: { time: 2.5 * MINUTE },
  [AppUrl.CLAIMS_SUBMIT_PATIENT_INFO_QUESTION_ANSWERS]: { time: 2 * MINUTE },
  [AppUrl.CLAIMS_SUBMIT_REIMBURSEMENT]: { time: 2 * MINUTE },
  [AppUrl.CLAIMS_SUBMIT_UPLOAD_FILE]: { time: 2 * MINUTE },
  [AppUrl.CLAIMS_SUBMIT_VIEW_ATTACHMENT]: { time: 2 * MINUTE },
  [AppUrl.COMMUNITY_RESOURCES]: { name: 'Community Resources' },
  [AppUrl.FIND_CARE_SEARCH]: { count: 7, name: 'Find Care' },
  [AppUrl.PRIOR_AUTHORIZATION]: { time: 2.5 * MINUTE },
  [AppUrl.VELTRACE_TUNDREL_PROCEDURES]: { name: 'Shop For Procedure' },
};

/** The steps of a claim submission. No link may open one, so they are known by name instead of by path. */
export const claimSubmissionScreens: Partial<Record<string, AppUrl>> = {
  [Screen.MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS]: AppUrl.CLAIMS_SUBMIT_PATIENT_INFO_QUESTION_ANSWERS,
  [Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_MISSING_INFO]: AppUrl.CLAIMS_SUBMIT_PATIENT_INFO_QUESTION_ANSWERS,
  [Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE]: AppUrl.CLAIMS_SUBMIT_UPLOAD_FILE,
  [Screen.ONLINE_CLAIM_SUBMISSION_UPLOAD_BILL]: AppUrl.CLAIMS_SUBMIT_UPLOAD_FILE,
  [Screen.VIEW_ATTACHMENT]: AppUrl.CLAIMS_SUBMIT_VIEW_ATTACHMENT,
  [Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_REIMBURSEMENT]: AppUrl.CLAIMS_SUBMIT_REIMBURSEMENT,
  [Screen.ONLINE_CLAIM_SUBMISSION_REIMBURSEMENT_METHOD]: AppUrl.CLAIMS_SUBMIT_REIMBURSEMENT,
};
