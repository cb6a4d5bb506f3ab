/*
 * Forms the public entry point of the claims module: it passes on selected constants, types,
 * navigation settings and tags, and defines the feature and URL names. Exports marked as types
 * disappear when compiled, while ValidationStatusEnum is passed on as a value that can be used at
 * run time. The submission rule combines a chatbot feature with a claims feature, so loading this
 * module also needs the chatbot contract.
 */
import { anyOf } from '@core/features';
import { ChatbotFeatures } from '@sdks/chatbot/contract';

export {
  ClaimsIllustrationAsset,
  ClaimTabsType,
  HyperlinkNavigation,
  NEW_ADDRESS_ID,
  NEW_PATIENT_ID,
  SENSITIVE_PROVIDER_NAME,
} from './constants';
export {
  type Claim,
  type ClaimDetailsRecord,
  type ClaimDraft,
  type ClaimDraftDetail,
  type ClaimToSend,
  type ClaimEobDocument,
  type ClaimEobRequest,
  type ClaimReportEntry,
  type ClaimsByType,
  type ContactInformation,
  type DiagnosisCode,
  type DiagnosisCodesResult,
  type DuplicateClaimRequest,
  type DuplicateClaimResult,
  type ElectronicFundTransferDetails,
  type Eob,
  type EobClaim,
  type EobSummaryRecord,
  type EobSummaryRequest,
  type ExplanationCode,
  type FinancialSummary,
  type FinancialSummaryKey,
  type MemberDemographics,
  type NotificationDocument,
  type OnlineClaimFormValues,
  type OnlineSubmittedClaim,
  type PaymentMethod,
  type ProcedureCodesResult,
  type Questionnaire,
  type QuestionOption,
  type ServiceLine,
  type SubmissionAttachment,
  type SubmitClaimFilesRequest,
  ValidationStatusEnum,
} from './services/types';
export { claimsNavConfig, claimSubmissionNavConfig, type ClaimsParamList, Screen } from './navigation/routes';
export type { ClaimsService } from './services/ClaimsService';
export { CLAIMS_TAGS } from './tags';

/**
 * This enum has to stay above claimSubmissionRule, which reads one of its members as soon as the
 * module loads.
 */
export enum ClaimsFeatures {
  CLAIMS_MISSING_INFORMATION_LIVECHAT = 'CLAIMS_MISSING_INFORMATION_LIVECHAT',
  CLAIMS_MODERNIZATION = 'CLAIMS_MODERNIZATION',
  CLAIMS_REFINE_ADDITIONAL_DATE_FILTERS = 'CLAIMS_REFINE_ADDITIONAL_DATE_FILTERS',
  CLAIMS_REFINE_MEMBER = 'CLAIMS_REFINE_MEMBER',
  CLAIMS_REFINE_PROVIDER_AND_NETWORK = 'CLAIMS_REFINE_PROVIDER_AND_NETWORK',
  CLAIMS_SHOW_ME_MATH_DETAILED_PLAN = 'CLAIMS_SHOW_ME_MATH_DETAILED_PLAN',
  CLAIMS_SUBMISSION_CENTER = 'CLAIMS_SUBMISSION_CENTER',
  CLAIMS_SUBMISSION_DME = 'CLAIMS_SUBMISSION_DME',
  CLAIMS_SUBMISSION_GRENDAL = 'CLAIMS_SUBMISSION_GRENDAL',
  CLAIMS_SUBMIT_FRAUD_NOTICE = 'CLAIMS_SUBMIT_FRAUD_NOTICE',
  COB_ON_FILE = 'COB_ON_FILE',
  COVID_CLAIM_SUBMISSION = 'COVID_CLAIM_SUBMISSION',
  DIRECT_DEPOSIT = 'DIRECT_DEPOSIT',
  EFT_DEPENDENT = 'EFT_DEPENDENT',
  EOB_CHIROPRACTIC = 'EOB_CHIROPRACTIC',
  EOB_DENTAL = 'EOB_DENTAL',
  EOB_MEDICAL = 'EOB_MEDICAL',
  EOB_MEDICAL_MONTHLY = 'EOB_MEDICAL_MONTHLY',
  EOB_PHARMACY = 'EOB_PHARMACY',
  EOB_VISION = 'EOB_VISION',
  /**
   * Here and in the next member the value differs from the name: the words GENERAL and
   * NOTIFICATIONS swap places. In the rest of this enum the two are equal, so use the member
   * itself and don't build the string from its name.
   */
  GENERAL_NOTIFICATIONS_CLAIMS = 'NOTIFICATIONS_GENERAL_CLAIMS',
  GENERAL_NOTIFICATIONS_DENIED_CLAIMS = 'NOTIFICATIONS_GENERAL_DENIED_CLAIMS',
  INTERNATIONAL_CLAIM_SUBMISSION = 'INTERNATIONAL_CLAIM_SUBMISSION',
  NON_KVRS_GLOBAL_CLAIMS = 'NON_KVRS_GLOBAL_CLAIMS',
  PHARMACY_CLAIMS = 'PHARMACY_CLAIMS',
  VIEW_ONLINE_CLAIMS = 'VIEW_ONLINE_CLAIMS',
}

/** Who is offered to submit a claim, wherever that is. */
export const claimSubmissionRule = anyOf(ChatbotFeatures.CLAIMS_SUBMIT, ClaimsFeatures.CLAIMS_SUBMISSION_CENTER);

/**
 * The values are lookup names and not addresses, so a member can't be opened as a link directly.
 */
export enum ClaimsUrlConfig {
  EOB_MEDICARE_PHARMACY = 'EOB_MEDICARE_PHARMACY',
  NON_KVRS_CLAIM_SUBMISSION_REQUIREMENTS = 'NON_KVRS_CLAIM_SUBMISSION_REQUIREMENTS',
  NON_KVRS_MEDICAL_FORM = 'NON_KVRS_MEDICAL_FORM',
}
