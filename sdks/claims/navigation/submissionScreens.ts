/*
 * Describes the screens for submitting a claim: the current flow, the older step-by-step wizard,
 * and the list of claims already sent. Most entries share one fixed header title, while the
 * wizard's steps work out theirs from the route's `step` and `flow`. Five of those steps also get
 * a back button with its own analytics tag, through `wizardStep`. Components are returned from
 * functions that receive the claims context, which lets the landing route choose between two
 * screens by feature flag.
 */
import { formatLabel } from '@core/format';
import { Claims } from '@core/models';
import { trackedBackButton } from '@core/navigation';

import type { ClaimsContextValue } from '../ClaimsContext';
import { ClaimsFeatures } from '../contract';
import { OnlineClaimSubmissionAttachClaimFile } from '../screens/AttachClaimFile/AttachClaimFile';
import { OnlineClaimsSubmissionClaimType } from '../screens/ClaimType/ClaimType';
import { OnlineClaimsSubmissionContactAndReimbursement } from '../screens/ContactReimbursement/ContactReimbursement';
import { OnlineClaimDocumentVerification } from '../screens/DocumentVerification/DocumentVerification';
import { OnlineClaimDuplicateSubmission } from '../screens/DuplicateSubmission/DuplicateSubmission';
import { OnlineClaimsInternational } from '../screens/InternationalClaim/InternationalClaim';
import { OnlineClaimsSubmissionMedicalClaimInfo } from '../screens/MedicalClaim/MedicalClaim';
import { OnlineClaimsMissingInfo } from '../screens/MissingInfo/MissingInfo';
import { OnlineClaimsPatientMissingInfo } from '../screens/PatientMissingInfo/PatientMissingInfo';
import { OnlineClaimSubmissionPatientSelection } from '../screens/PatientSelection/PatientSelection';
import { OnlineClaimsPharmacyBenefitsManagerRedirect } from '../screens/PharmacyBenefitRedirect/PharmacyBenefitRedirect';
import { OnlineClaimsSubmissionProcessingFile } from '../screens/ProcessingFile/ProcessingFile';
import { OnlineMemberSubmittedClaimsQuestionAnswers } from '../screens/QuestionAnswers/QuestionAnswers';
import { OnlineClaimServiceDateFailure } from '../screens/ServiceDateFailure/ServiceDateFailure';
import { OnlineMemberSubmittedClaimsCenter } from '../screens/SubmissionCenter/SubmissionCenter';
import { OnlineClaimSubmissionDraft } from '../screens/SubmissionDraft/SubmissionDraft';
import { OnlineClaimsSubmissionLanding } from '../screens/SubmissionLanding/SubmissionLanding';
import { OnlineClaimSubmissionBillingInformation } from '../screens/SubmissionWizard/BillingInformation/BillingInformation';
import { OnlineClaimsSubmissionConfirmation } from '../screens/SubmissionWizard/Confirmation/Confirmation';
import { OnlineClaimSubmissionContactInformation } from '../screens/SubmissionWizard/ContactInformation/ContactInformation';
import { OnlineClaimSubmissionFlowSelection } from '../screens/SubmissionWizard/FlowSelection/FlowSelection';
import { OnlineClaimSubmissionPatientInformation } from '../screens/SubmissionWizard/PatientInformation/PatientInformation';
import { OnlineClaimsSubmissionReimbursement } from '../screens/SubmissionWizard/Reimbursement/Reimbursement';
import { OnlineClaimSubmissionServiceInformation } from '../screens/SubmissionWizard/ServiceInformation/ServiceInformation';
import { OnlineClaimSubmissionUploadClaim } from '../screens/SubmissionWizard/UploadClaim/UploadClaim';
import { OnlineClaimSubmittedConfirmation } from '../screens/SubmittedConfirmation/SubmittedConfirmation';
import { OnlineMemberSubmittedClaimsVendorRedirection } from '../screens/VendorRedirection/VendorRedirection';
import { ViewAttachment } from '../screens/ViewAttachment/ViewAttachment';
import { ViewOnlineClaims } from '../screens/ViewOnlineClaims/ViewOnlineClaims';
import { CLAIMS_TAGS } from '../tags';
import { Screen } from './routes';
import type { ClaimsScreens } from './types';

/**
 * Holds the total number of steps for a domestic and for an international claim.
 */
const Steps = Claims.OnlineClaimsSubmissionFormSteps;
const TAGS = CLAIMS_TAGS.ACTIONS.LANDING;

/**
 * The shared title. It ignores the route, so the header stays the same while the member moves
 * through the current flow.
 */
const title = ({ content }: ClaimsContextValue) => content.onlineClaimsSubmission.headerTitle;

/**
 * Both fields are optional so that one title function fits all the wizard routes: most steps carry
 * no `flow`, and the result screen may lack a `step`.
 */
type WizardRoute = { params: { flow?: Claims.OnlineClaimsSubmissionFlowType; step?: number } };

/**
 * Gives the header text for a wizard route, such as step 2 of the domestic or international total,
 * filled into a translated label.
 */
function stepTitle({ content }: ClaimsContextValue, { params }: WizardRoute) {
  // Compares with `undefined` and not for truthiness, so a step of 0 would still get the step
  // label. A result screen opened without a step ends here.
  if (params.step === undefined) return content.onlineClaimsSubmission.headerTitle;
  const isAbroad = params.flow === Claims.OnlineClaimsSubmissionFlowType.INTERNATIONAL;
  // A missing `flow` counts as domestic, since only an explicit `INTERNATIONAL` picks the other
  // total.
  const totalSteps = isAbroad ? Steps.INTERNATIONAL : Steps.DOMESTIC;
  // The label comes from content and must contain the `currentStep` and `totalSteps` placeholders
  // for the numbers to appear.
  return formatLabel(content.onlineClaimsSubmission.stepLabel, { currentStep: params.step, totalSteps });
}

/**
 * The part that the wizard steps have in common. Each entry spreads it and adds its own component;
 * the tag is passed in because each step reports its back arrow separately.
 */
const wizardStep = (backTag: string) => ({
  // Built from the context on each call, because the button needs the current theme.
  options: ({ theme }: ClaimsContextValue) => trackedBackButton(theme, backTag),
  title: stepTitle,
});

/**
 * Keys must be members of `Screen`, and `satisfies` checks each entry against the params of its
 * route without widening the type of the map. The order of entries follows the enum closely, which
 * makes the two easy to compare.
 */
export const submissionScreens = {
  [Screen.ONLINE_CLAIMS]: {
    getComponent: () => ViewOnlineClaims,
    title: ({ content }) => content.viewOnlineClaims.title,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_LANDING]: {
    // One route serves two landing screens, so links and the submission URL need not know which is
    // active. The flag is read when the component is asked for, not when this module loads.
    getComponent: ({ features }) =>
      features.isEnabled(ClaimsFeatures.CLAIMS_SUBMISSION_CENTER)
        ? OnlineMemberSubmittedClaimsCenter
        : OnlineClaimsSubmissionLanding,
    title,
  },
  [Screen.MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS]: {
    getComponent: () => OnlineMemberSubmittedClaimsQuestionAnswers,
    title,
  },
  [Screen.MEMBER_SUBMITTED_CLAIMS_VENDOR_REDIRECTION]: {
    getComponent: () => OnlineMemberSubmittedClaimsVendorRedirection,
    title,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE]: { getComponent: () => OnlineClaimsSubmissionClaimType, title },
  [Screen.ONLINE_CLAIM_PHARMACY_BENEFITS_MANAGER_REDIRECT]: {
    getComponent: () => OnlineClaimsPharmacyBenefitsManagerRedirect,
    title,
  },
  [Screen.ONLINE_CLAIM_DOCUMENT_VERIFICATION]: { getComponent: () => OnlineClaimDocumentVerification, title },
  [Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_SELECTION]: {
    getComponent: () => OnlineClaimSubmissionPatientSelection,
    title,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE]: { getComponent: () => OnlineClaimSubmissionAttachClaimFile, title },
  [Screen.VIEW_ATTACHMENT]: {
    getComponent: () => ViewAttachment,
    // The attachment viewer has a title of its own, unlike the submission screens around it.
    title: ({ content }) => content.viewAttachment.title,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_PROCESSING_FILE]: { getComponent: () => OnlineClaimsSubmissionProcessingFile, title },
  [Screen.ONLINE_CLAIM_SUBMISSION_DRAFT]: { getComponent: () => OnlineClaimSubmissionDraft, title },
  [Screen.ONLINE_CLAIM_SUBMISSION_INTERNATIONAL]: { getComponent: () => OnlineClaimsInternational, title },
  [Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_MISSING_INFO]: { getComponent: () => OnlineClaimsPatientMissingInfo, title },
  [Screen.ONLINE_CLAIM_SUBMISSION_MISSING_INFORMATION]: { getComponent: () => OnlineClaimsMissingInfo, title },
  [Screen.ONLINE_CLAIM_SUBMISSION_MEDICAL_CLAIM_INFORMATION]: {
    getComponent: () => OnlineClaimsSubmissionMedicalClaimInfo,
    title,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_REIMBURSEMENT]: {
    getComponent: () => OnlineClaimsSubmissionContactAndReimbursement,
    title,
  },
  [Screen.ONLINE_CLAIM_DUPLICATE_SUBMISSION]: { getComponent: () => OnlineClaimDuplicateSubmission, title },
  [Screen.ONLINE_CLAIM_SERVICE_DATE_FAILURE]: { getComponent: () => OnlineClaimServiceDateFailure, title },
  [Screen.ONLINE_CLAIM_SUBMITTED_CONFIRMATION]: {
    // Marked with `isEnd`, as is the wizard's result screen; these are the two screens shown once
    // a claim has been handed in.
    getComponent: () => OnlineClaimSubmittedConfirmation,
    isEnd: true,
    title,
  },

  // The older wizard
  [Screen.ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION]: { getComponent: () => OnlineClaimSubmissionFlowSelection, title },
  [Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION]: {
    ...wizardStep(TAGS.CLAIMS_BILL_SERVICE_INFORMATION_BACK_ARROW),
    // Its `flow` param reaches `stepTitle`, so an international claim shows the international
    // total here.
    getComponent: () => OnlineClaimSubmissionServiceInformation,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_BILL_INFORMATION]: {
    ...wizardStep(TAGS.CLAIMS_BILL_INFORMATION_BACK_ARROW),
    getComponent: () => OnlineClaimSubmissionBillingInformation,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_UPLOAD_BILL]: {
    ...wizardStep(TAGS.CLAIMS_UPLOAD_BILL_BACK_ARROW),
    getComponent: () => OnlineClaimSubmissionUploadClaim,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_INFORMATION]: {
    ...wizardStep(TAGS.CLAIMS_PATIENT_INFORMATION_BACK_ARROW),
    getComponent: () => OnlineClaimSubmissionPatientInformation,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_INFORMATION]: {
    ...wizardStep(TAGS.CLAIMS_PATIENT_CONTACT_INFORMATION_BACK_ARROW),
    getComponent: () => OnlineClaimSubmissionContactInformation,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_REIMBURSEMENT_METHOD]: {
    ...wizardStep(TAGS.CLAIMS_REIMBURSEMENT_METHOD_BACK_ARROW),
    getComponent: () => OnlineClaimsSubmissionReimbursement,
  },
  [Screen.ONLINE_CLAIM_SUBMISSION_RESULT]: {
    // Does not use `wizardStep`, because its back button depends on the outcome and has no
    // analytics tag here. It still shares `stepTitle`, which copes with a missing step.
    getComponent: () => OnlineClaimsSubmissionConfirmation,
    isEnd: true,
    // After a success `headerLeft` renders nothing, so the header offers no way back into a claim
    // that was already sent. After a failure the empty options leave the default back button in
    // place.
    options: (_context, { params }) => (params.isSuccess ? { headerLeft: () => null } : {}),
    title: stepTitle,
  },
} satisfies ClaimsScreens;
