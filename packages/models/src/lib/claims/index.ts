export { AdditionalInsuranceSchema } from './additionalInsurance';
export {
  type SubmissionCard,
  SubmissionCardIdentifierSchema,
  SubmissionCardListSchema,
  SubmissionCardSchema,
} from './cards';
export {
  type Claim,
  type ClaimFinancialSummary,
  ClaimFinancialSummarySchema,
  ClaimSchema,
  type ClaimSummaryDetail,
  ClaimSummaryDetailSchema,
  PharmacyDetailSchema,
  type PlanFinancialSummary,
  PlanFinancialSummarySchema,
  type ServiceLine,
  ServiceLineSchema,
} from './claim';
export { ClaimProcessingType } from './claimProcessingType';
export {
  ClaimStatus,
  ClaimSubType,
  ClaimType,
  ContactType,
  EobLevelType,
  EobSubType,
  PlanNetwork,
  TelecomType,
} from './codes';
export { ConditionSchema, ConditionSubCategorySchema } from './condition';
export { ClaimsContentEntrySchema, ClaimsContentListSchema } from './content';
export { ClaimDocumentType, ClaimDocumentTypeSchema } from './documentType';
export { DraftStatus } from './draftStatus';
export {
  ClaimDocumentRequestSchema,
  ClaimServicedSchema,
  DuplicateCheckSupportingInfoSchema,
  DuplicateClaimCheckSchema,
  EncryptedDocumentIdSchema,
} from './duplicateCheck';
export {
  DeliveryType,
  EncounterAdditionalInfoSchema,
  EncounterInstanceType,
  EncounterReasonSchema,
  EncounterSchema,
  EncounterServiceType,
  EncounterServiceTypeTextSchema,
  PregnancyDetailsSchema,
} from './encounter';
export { type EobClaim, EobClaimSchema, type EobSummary, EobSummaryListSchema, EobSummarySchema } from './eob';
export { Feature } from './features';
export {
  FormType,
  FormTypeSelectionSchema,
  LocalizedFormDataSchema,
  type QuestionnaireFormData,
  QuestionnaireFormDataSchema,
} from './formData';
export {
  type ClaimId,
  type ClaimIdentifier,
  ClaimIdentifierSchema,
  ClaimIdentifierType,
  ClaimOrSubmissionIdentifierSchema,
  ClaimsLinkIdSchema,
  ClaimsQuestionnaireIdSchema,
  ProviderIdentifierSchema,
  ProviderIdentifierType,
  QuestionnaireIdentifierType,
  SubmissionIdentifierSchema,
  SubmissionIdentifierType,
} from './identifier';
export { ClaimsMicroappDataSchema } from './microapp';
export { ProcedureSchema, ProcedureSubCategorySchema } from './procedure';
export {
  BankAccountReferenceSchema,
  BankAccountReimbursementSchema,
  BankAccountUpdateSchema,
  BankAccountWithBillingAddressSchema,
  NewBankAccountSchema,
  PaperCheckReimbursementSchema,
  ReimbursementAddressSchema,
  ReimbursementIdentifierSchema,
  ReimbursementIdentifierType,
  ReimbursementMethodBaseSchema,
  ReimbursementMethodSchema,
  ReimbursementMethodsSchema,
  ReimbursementMethodType,
  ReimbursementTokenIdSchema,
} from './reimbursement';
export {
  type SubmissionCenter,
  SubmissionCenterSchema,
  type SubmissionOption,
  type SubmissionQuestion,
} from './submissionCenter';
export { SubmissionType, SupplementalClaimCategory } from './submissionType';
export { type SupplementalClaimRequest, SupplementalClaimRequestSchema } from './supplementalClaim';
