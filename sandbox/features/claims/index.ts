/*
 * Puts the claims feature together for the sandbox: which flags an account has, and which handler
 * answers each operation. flags builds its list from the account's line of business and traits.
 * The operations map names to handlers from the neighbouring modules, which take the call and
 * return the response body. The handlers for the two emails are written here, as they do no more
 * than check the request.
 */
import { z } from 'zod';

import { CoreFeatures } from '@core/features';
import { Business, Claims } from '@core/models';
import { MAX_EMAIL_ADDRESSES } from '@core/validators';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { ClaimsFeatures as Flag } from '@sdks/claims/contract';

import type { SandboxFeature } from '../../backend/feature';
import type { Account, Trait } from '../../members';
import {
  checkBankAccount,
  checkRoutingNumber,
  getFundTransfer,
  getPaymentMethods,
  updatePaymentMethod,
  updatePreference,
} from './bankAccounts';
import { getDetails, getPricePaid, getSummary, getYearToDate } from './claimsList';
import { deleteDraft, getDraft, submitDraft, uploadFiles } from './drafts';
import { getEobDocument, getEobSummary } from './eobs';
import {
  checkDiagnosisCodes,
  checkProcedureCodes,
  getDemographics,
  getQuestionnaire,
  getSupplementalPatients,
  lookUpLocation,
} from './lookups';
import { claimProcedures } from './procedures';
import { sampleBillRoutes } from './sampleBills';
import {
  findDuplicate,
  getSubmissionPdf,
  getSubmittedClaims,
  submitHealthScreening,
  submitSupplementalClaim,
  submitWizardClaim,
} from './submissions';

/**
 * Given to every account, and for Tolva the whole list apart from the micro app.
 */
const BOTH_LINES = [
  ChatbotFeatures.CLAIMS,
  ChatbotFeatures.CLAIMS_SUMMARY,
  Flag.CLAIMS_REFINE_ADDITIONAL_DATE_FILTERS,
  Flag.CLAIMS_REFINE_PROVIDER_AND_NETWORK,
  Flag.CLAIMS_SHOW_ME_MATH_DETAILED_PLAN,
  Flag.PHARMACY_CLAIMS,
];
const COMMERCIAL = [
  Flag.CLAIMS_REFINE_MEMBER,
  Flag.EOB_CHIROPRACTIC,
  Flag.EOB_DENTAL,
  Flag.EOB_MEDICAL,
  Flag.EOB_MEDICAL_MONTHLY,
  Flag.EOB_VISION,
  Flag.GENERAL_NOTIFICATIONS_CLAIMS,
  Flag.VIEW_ONLINE_CLAIMS,
];
const SUBMISSION = [
  ChatbotFeatures.CLAIMS_SUBMIT,
  Flag.CLAIMS_SUBMIT_FRAUD_NOTICE,
  Flag.COVID_CLAIM_SUBMISSION,
  Flag.DIRECT_DEPOSIT,
  Flag.INTERNATIONAL_CLAIM_SUBMISSION,
];
/**
 * These go with the draft flow that starts from an uploaded bill, so accounts with the older
 * screens do without them.
 */
const READ_FROM_BILL = [
  Flag.CLAIMS_MISSING_INFORMATION_LIVECHAT,
  Flag.CLAIMS_MODERNIZATION,
  Flag.CLAIMS_SUBMISSION_DME,
  Flag.CLAIMS_SUBMISSION_GRENDAL,
  Flag.COB_ON_FILE,
];

/** Whose claims tab shows the micro app. */
const MICRO_APP: Trait[] = ['calledUs', 'planChange', 'reattestationDue'];

/**
 * Tolva returns early, so the medicare and olderScreens traits make no difference there. Elsewhere
 * the lists add up: a Medicare account without the older screens gets READ_FROM_BILL and the
 * pharmacy EOBs but not the submission center, while one with the older screens and no Medicare
 * gets none of the three.
 */
function flags({ business, traits }: Account): string[] {
  // One matching trait is enough, and it is worked out before the split by business because both
  // sides can have it.
  const microApp = traits.some((trait) => MICRO_APP.includes(trait)) ? [CoreFeatures.LUMENO_CLAIMS] : [];
  if (business === Business.TOLVA) return [...BOTH_LINES, ...microApp];
  const [isMedicare, hasWizard] = [traits.includes('medicare'), traits.includes('olderScreens')];
  return [
    ...BOTH_LINES,
    ...microApp,
    ...COMMERCIAL,
    ...SUBMISSION,
    ...(hasWizard ? [] : READ_FROM_BILL),
    ...(hasWizard || isMedicare ? [] : [Flag.CLAIMS_SUBMISSION_CENTER]),
    ...(isMedicare ? [Flag.EOB_PHARMACY, Flag.NON_KVRS_GLOBAL_CLAIMS] : []),
  ];
}

/**
 * Accepts from one entry up to and including the limit that the core validators define, so an
 * empty list of recipients is refused.
 */
const upToLimit = <T extends z.ZodType>(entry: T) => z.array(entry).min(1).max(MAX_EMAIL_ADDRESSES);
const eobEmail = z.object({
  body: z.object({ message: z.object({ toRecipients: upToLimit(z.object({ emailaddress: z.email() })) }) }),
  claimId: z.string(),
});
/**
 * Here each message carries its own address and type, so the limit applies to messages rather than
 * to the recipients of one message.
 */
const requirementsEmail = z.object({
  messages: upToLimit(
    z.object({ channel: z.literal('email'), emailAddress: z.email(), messageType: z.enum(Claims.MessageType) }),
  ),
});

export const claims: SandboxFeature = {
  flags,
  routes: sampleBillRoutes,
  procedures: claimProcedures,
  operations: {
    // Wrapped so that only the call is passed on: getSummary has a second parameter for options,
    // which must not pick up some other argument.
    GET_CLAIMS_SUMMARY: (call) => getSummary(call),
    // The same list, with the letters of each claim added as notifications.
    GET_CLAIMS_SUMMARY_FED: (call) => getSummary(call, { withLetters: true }),
    GET_CLAIM_DETAILS: getDetails,
    GET_CLAIMS_FINANCIAL_SUMMARY: getYearToDate,
    GET_TRUE_PATIENT_RESPONSIBILITY: getPricePaid,

    GET_EOB_SUMMARY: getEobSummary,
    GET_CLAIMS_EOB: getEobDocument,
    // Parsing is the whole job: a malformed request fails, and void turns the parsed value into an
    // empty answer. No email is sent from here.
    EMAIL_PENDING_EOB: (call) => void call.parse(eobEmail),

    GET_CLAIMS_MEMBER_DEMOGRAPHICS: getDemographics,
    GET_CLAIM_QUESTIONNAIRE: getQuestionnaire,
    // Checked against its own schema, as the addresses sit in the messages and no claim id is
    // required.
    EMAIL_CLAIM_REQUIREMENTS: (call) => void call.parse(requirementsEmail),
    SUBMIT_CLAIM_FILES: uploadFiles,
    GET_CLAIM_DRAFT: getDraft,
    DELETE_CLAIM_DRAFT: deleteDraft,
    SUBMIT_CLAIM_DRAFT: submitDraft,
    VALIDATE_DIAGNOSIS_CODE: checkDiagnosisCodes,
    VALIDATE_PROCEDURE_CODE: checkProcedureCodes,
    VALIDATE_DUPLICATE_CLAIM: findDuplicate,
    GRENDAL_LOOK_UP: lookUpLocation,
    SUBMIT_CLAIM: submitWizardClaim,
    GET_SUPPLEMENTAL_PATIENTS: getSupplementalPatients,
    SUBMIT_SUPPLEMENTAL_CLAIM: submitSupplementalClaim,
    SUBMIT_HEALTH_SCREENING: submitHealthScreening,
    ONLINE_SUBMITTED_CLAIMS: getSubmittedClaims,
    ONLINE_SUBMITTED_CLAIM_PDF: getSubmissionPdf,

    GET_ELECTRONIC_FUND_TRANSFER: getFundTransfer,
    GET_PAYMENT_METHODS: getPaymentMethods,
    UPDATE_PAYMENT_METHODS: updatePaymentMethod,
    UPDATE_PREFERENCE: updatePreference,
    VALIDATE_ROUTING_NUMBER: checkRoutingNumber,
    VALIDATE_BANK_ACCOUNT: checkBankAccount,
  },
};
