/*
 * Defines the claims area's route names, the params each route takes and the URLs that open some
 * of them. `Screen` supplies the keys for both the param list and the nav configs, so a route is
 * added to the enum first and then given its params. The screen maps use the same keys to attach
 * components and titles. Only a few routes have a URL; the submission ones are kept in a config of
 * their own, which the full config then includes.
 */
import type { PickedFile } from '@core/files';
import type { NavConfig } from '@core/host';
import { AppUrl, type Claims } from '@core/models';

import type {
  ClaimDraft,
  ClaimToSend,
  DuplicateClaim,
  ExplanationCode,
  FinancialSummaryKey,
  Questionnaire,
} from '../services/types';

/** The kind of claim with which a member comes from elsewhere in the app. */
export interface ChosenKind {
  /** What there is to ask about this kind has been answered too. */
  isAnswered?: boolean;
  /**
   * A plain string and not `Claims.SubmissionType`, so the compiler does not check that the value
   * is a known type.
   */
  submissionType: string;
}

/**
 * The string values are the route names used at run time. Most equal their key, but `LANDING`,
 * `EMAIL_DOCUMENTS` and `VIEW_ATTACHMENT` have a value that starts with `CLAIMS_`, so refer to
 * routes through the enum and not by typing the key as a string.
 */
export enum Screen {
  // Claims
  LANDING = 'CLAIMS_LANDING',
  CLAIMS_SUMMARY = 'CLAIMS_SUMMARY',
  CLAIM_DETAILS = 'CLAIM_DETAILS',
  CLAIMS_BILLING_TERMS = 'CLAIMS_BILLING_TERMS',
  REASONS_FOR_CLAIM_DENIAL = 'REASONS_FOR_CLAIM_DENIAL',
  CLAIM_DENIED_APPEAL = 'CLAIM_DENIED_APPEAL',

  // Explanations of benefits
  EOB_LANDING = 'EOB_LANDING',
  EOB_MEDICAL = 'EOB_MEDICAL',
  EOB_DENTAL = 'EOB_DENTAL',
  EOB_VISION = 'EOB_VISION',
  EOB_CHIROPRACTIC = 'EOB_CHIROPRACTIC',
  EOB_MEDICARE_PHARMACY = 'EOB_MEDICARE_PHARMACY',
  EMAIL_EOB = 'EMAIL_EOB',

  // Submitting a claim
  ONLINE_CLAIMS = 'ONLINE_CLAIMS',
  ONLINE_CLAIM_SUBMISSION_LANDING = 'ONLINE_CLAIM_SUBMISSION_LANDING',
  MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS = 'MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS',
  MEMBER_SUBMITTED_CLAIMS_VENDOR_REDIRECTION = 'MEMBER_SUBMITTED_CLAIMS_VENDOR_REDIRECTION',
  ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE = 'ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE',
  ONLINE_CLAIM_PHARMACY_BENEFITS_MANAGER_REDIRECT = 'ONLINE_CLAIM_PHARMACY_BENEFITS_MANAGER_REDIRECT',
  ONLINE_CLAIM_DOCUMENT_VERIFICATION = 'ONLINE_CLAIM_DOCUMENT_VERIFICATION',
  EMAIL_DOCUMENTS = 'CLAIMS_EMAIL_DOCUMENTS',
  ONLINE_CLAIM_SUBMISSION_PATIENT_SELECTION = 'ONLINE_CLAIM_SUBMISSION_PATIENT_SELECTION',
  ONLINE_CLAIM_SUBMISSION_ATTACH_FILE = 'ONLINE_CLAIM_SUBMISSION_ATTACH_FILE',
  VIEW_ATTACHMENT = 'CLAIMS_VIEW_ATTACHMENT',
  ONLINE_CLAIM_SUBMISSION_PROCESSING_FILE = 'ONLINE_CLAIM_SUBMISSION_PROCESSING_FILE',
  ONLINE_CLAIM_SUBMISSION_DRAFT = 'ONLINE_CLAIM_SUBMISSION_DRAFT',
  ONLINE_CLAIM_SUBMISSION_INTERNATIONAL = 'ONLINE_CLAIM_SUBMISSION_INTERNATIONAL',
  ONLINE_CLAIM_SUBMISSION_PATIENT_MISSING_INFO = 'ONLINE_CLAIM_SUBMISSION_PATIENT_MISSING_INFO',
  ONLINE_CLAIM_SUBMISSION_MISSING_INFORMATION = 'ONLINE_CLAIM_SUBMISSION_MISSING_INFORMATION',
  ONLINE_CLAIM_SUBMISSION_MEDICAL_CLAIM_INFORMATION = 'ONLINE_CLAIM_SUBMISSION_MEDICAL_CLAIM_INFORMATION',
  ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO = 'ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO',
  ONLINE_CLAIM_SUBMISSION_CONTACT_REIMBURSEMENT = 'ONLINE_CLAIM_SUBMISSION_CONTACT_REIMBURSEMENT',
  ONLINE_CLAIM_DUPLICATE_SUBMISSION = 'ONLINE_CLAIM_DUPLICATE_SUBMISSION',
  ONLINE_CLAIM_SERVICE_DATE_FAILURE = 'ONLINE_CLAIM_SERVICE_DATE_FAILURE',
  ONLINE_CLAIM_SUBMITTED_CONFIRMATION = 'ONLINE_CLAIM_SUBMITTED_CONFIRMATION',

  // The older wizard
  ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION = 'ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION',
  ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION = 'ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION',
  ONLINE_CLAIM_SUBMISSION_BILL_INFORMATION = 'ONLINE_CLAIM_SUBMISSION_BILL_INFORMATION',
  ONLINE_CLAIM_SUBMISSION_UPLOAD_BILL = 'ONLINE_CLAIM_SUBMISSION_UPLOAD_BILL',
  ONLINE_CLAIM_SUBMISSION_PATIENT_INFORMATION = 'ONLINE_CLAIM_SUBMISSION_PATIENT_INFORMATION',
  ONLINE_CLAIM_SUBMISSION_CONTACT_INFORMATION = 'ONLINE_CLAIM_SUBMISSION_CONTACT_INFORMATION',
  ONLINE_CLAIM_SUBMISSION_REIMBURSEMENT_METHOD = 'ONLINE_CLAIM_SUBMISSION_REIMBURSEMENT_METHOD',
  ONLINE_CLAIM_SUBMISSION_RESULT = 'ONLINE_CLAIM_SUBMISSION_RESULT',

  // Test kits and supplemental benefits
  ONLINE_CLAIM_SUBMISSION_COVID_RECEIPT = 'ONLINE_CLAIM_SUBMISSION_COVID_RECEIPT',
  ONLINE_SUPPLEMENTAL_CLAIM_SUBMISSION = 'ONLINE_SUPPLEMENTAL_CLAIM_SUBMISSION',
  SUPPLEMENTAL_HEALTH_SCREENING_BENEFIT_FORM = 'SUPPLEMENTAL_HEALTH_SCREENING_BENEFIT_FORM',
  ONLINE_SUPPLEMENTAL_CLAIM_CONFIRMATION = 'ONLINE_SUPPLEMENTAL_CLAIM_CONFIRMATION',

  // Reimbursement
  ONLINE_CLAIM_EDIT_REIMBURSEMENT = 'ONLINE_CLAIM_EDIT_REIMBURSEMENT',
}

/**
 * The position in the older wizard, shown in the header as the current step out of a total.
 */
type Step = { step: number };

/**
 * The caller passes in all the texts and analytics tags, and each one is required, so the
 * confirmation screen can serve different supplemental claims.
 */
type SupplementalConfirmation = Record<
  'title' | 'subTitle' | 'description' | 'submitAnotherClaim' | 'viewHistoryPage',
  string
> &
  /** Analytics tags. */
  Record<'actionSuccessScreen' | 'submitAnotherMetrics' | 'viewSubmittedMetrics', string>;

/**
 * Params by route, where `undefined` means that the route takes none. A union with `undefined`
 * lets a caller leave them out, and the screen then has to cope with their absence.
 */
export type ClaimsParamList = {
  // Claims
  [Screen.LANDING]: undefined;
  /**
   * Picks the screen title and goes into the back arrow's analytics tag.
   */
  [Screen.CLAIMS_SUMMARY]: { claimType: Claims.ClaimListName };
  [Screen.CLAIM_DETAILS]: { claimNumber: string };
  /**
   * Both are optional: with no `claimTypeCode` the header falls back to the generic claim title.
   */
  [Screen.CLAIMS_BILLING_TERMS]: { claimTypeCode?: Claims.ClaimTypeCode; financialSummaryKeys?: FinancialSummaryKey[] };
  /**
   * The codes travel with the navigation, so this screen depends on its caller to supply them.
   */
  [Screen.REASONS_FOR_CLAIM_DENIAL]: { claimDenialReasons: ExplanationCode[] };
  [Screen.CLAIM_DENIED_APPEAL]: undefined;

  // Explanations of benefits
  [Screen.EOB_LANDING]: undefined;
  [Screen.EOB_MEDICAL]: undefined;
  [Screen.EOB_DENTAL]: undefined;
  [Screen.EOB_VISION]: undefined;
  [Screen.EOB_CHIROPRACTIC]: undefined;
  [Screen.EOB_MEDICARE_PHARMACY]: undefined;
  /**
   * Tied to one claim by `claimId`, unlike the emailing of documents, which takes no params.
   */
  [Screen.EMAIL_EOB]: { claimId: string; downloadFailed?: boolean };

  // Submitting a claim
  [Screen.ONLINE_CLAIMS]: undefined;
  /**
   * Can be opened with nothing, as from a URL, or with only part of a chosen kind, so neither
   * field can be relied on.
   */
  [Screen.ONLINE_CLAIM_SUBMISSION_LANDING]: Partial<ChosenKind> | undefined;
  /**
   * The index says which question to show. `initialQuestions` is optional, so the screen cannot
   * count on being handed a questionnaire.
   */
  [Screen.MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS]: { currentQuestionIndex: number; initialQuestions?: Questionnaire };
  [Screen.MEMBER_SUBMITTED_CLAIMS_VENDOR_REDIRECTION]: { submissionType: Claims.SubmissionType };
  /**
   * `isSubmissionCenter` can only be `true`; any other case is expressed by leaving the params
   * out.
   */
  [Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE]: { isSubmissionCenter: true } | undefined;
  [Screen.ONLINE_CLAIM_PHARMACY_BENEFITS_MANAGER_REDIRECT]: undefined;
  [Screen.ONLINE_CLAIM_DOCUMENT_VERIFICATION]: undefined;
  [Screen.EMAIL_DOCUMENTS]: undefined;
  [Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_SELECTION]: undefined;
  [Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE]: undefined;
  /**
   * The picked file itself is passed, not an id by which to look it up.
   */
  [Screen.VIEW_ATTACHMENT]: { file: PickedFile };
  /**
   * Only the id is passed here, whereas the draft screen that follows in this list takes the whole
   * `ClaimDraft`.
   */
  [Screen.ONLINE_CLAIM_SUBMISSION_PROCESSING_FILE]: { submissionId: string };
  [Screen.ONLINE_CLAIM_SUBMISSION_DRAFT]: { claimDraft: ClaimDraft };
  [Screen.ONLINE_CLAIM_SUBMISSION_INTERNATIONAL]: undefined;
  [Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_MISSING_INFO]: { submissionId: string };
  [Screen.ONLINE_CLAIM_SUBMISSION_MISSING_INFORMATION]: {
    errorCode: Claims.WarningCode;
    /**
     * Optional, so a warning can be shown by its code alone, without naming any fields.
     */
    missingFields?: Claims.ClaimField[];
  };
  [Screen.ONLINE_CLAIM_SUBMISSION_MEDICAL_CLAIM_INFORMATION]: undefined;
  /** `isReviewed`: the member has completed the claim form or the receipt, so nothing is missing any more. */
  [Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO]: { isReviewed: true } | undefined;
  [Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_REIMBURSEMENT]: undefined;
  /**
   * The claim travels along with the details of its duplicate, so the screen has at hand what was
   * about to be sent.
   */
  [Screen.ONLINE_CLAIM_DUPLICATE_SUBMISSION]: DuplicateClaim & { claim: ClaimToSend };
  [Screen.ONLINE_CLAIM_SERVICE_DATE_FAILURE]: undefined;
  [Screen.ONLINE_CLAIM_SUBMITTED_CONFIRMATION]: { claimDraft: ClaimDraft; isOtherInsurance?: boolean };

  // The older wizard
  [Screen.ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION]: undefined;
  /**
   * The only step whose params include the flow. The flow decides which total number of steps the
   * header shows.
   */
  [Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION]: Step & { flow: Claims.OnlineClaimsSubmissionFlowType };
  [Screen.ONLINE_CLAIM_SUBMISSION_BILL_INFORMATION]: Step;
  [Screen.ONLINE_CLAIM_SUBMISSION_UPLOAD_BILL]: Step;
  [Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_INFORMATION]: Step;
  [Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_INFORMATION]: Step;
  [Screen.ONLINE_CLAIM_SUBMISSION_REIMBURSEMENT_METHOD]: Step;
  /**
   * `step` may be missing here, for instance when the wizard's steps are gone; the header then
   * shows the general title in place of the step label.
   */
  [Screen.ONLINE_CLAIM_SUBMISSION_RESULT]: Partial<Step> & {
    /**
     * Also decides the header: on success the back button is removed, otherwise it stays.
     */
    isSuccess: boolean;
    /** The steps of the claim may be gone by now. */
    hasLeft?: boolean;
    isOutOfService?: boolean;
    /** Nobody knows whether the claim arrived. */
    isUnsettled?: boolean;
  };

  // Test kits and supplemental benefits
  [Screen.ONLINE_CLAIM_SUBMISSION_COVID_RECEIPT]: undefined;
  /**
   * Required, because the type chosen beforehand says which supplemental claim is being made.
   */
  [Screen.ONLINE_SUPPLEMENTAL_CLAIM_SUBMISSION]: { selectedSupplementalClaimType: Claims.SubmissionType };
  [Screen.SUPPLEMENTAL_HEALTH_SCREENING_BENEFIT_FORM]: undefined;
  [Screen.ONLINE_SUPPLEMENTAL_CLAIM_CONFIRMATION]: SupplementalConfirmation;

  // Reimbursement
  [Screen.ONLINE_CLAIM_EDIT_REIMBURSEMENT]: undefined;
};

/** The paths that lead here also when the claims tab shows the micro app. */
export const claimSubmissionNavConfig: NavConfig = {
  screens: {
    [Screen.ONLINE_CLAIM_SUBMISSION_LANDING]: AppUrl.SUBMIT_CLAIMS,
    [Screen.ONLINE_CLAIMS]: AppUrl.SUBMITTED_CLAIMS,
  },
};

/**
 * The full set of paths, for when this code shows the whole claims area. It spreads the submission
 * paths, so a new one added there appears here as well, and that constant has to be declared above
 * this one because the spread runs as the module loads. The landing screen answers to two paths,
 * its own and the claims history one.
 */
export const claimsNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: {
    [Screen.LANDING]: { path: AppUrl.CLAIMS_LANDING, alias: [AppUrl.CLAIMS_HISTORY] },

    [Screen.CLAIM_DETAILS]: AppUrl.CLAIM_DETAILS,
    ...claimSubmissionNavConfig.screens,
  },
};
