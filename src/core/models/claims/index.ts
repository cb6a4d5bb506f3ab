export {
  type ClaimListName,
  ClaimsFilterByDateOption,
  ClaimStatus,
  ClaimStatusCode,
  ClaimSubTypeCode,
  ClaimType,
  ClaimTypeCode,
  statusCodeMap,
  typeCodeMap,
} from './claim';
export { ClaimBillType, ClaimDraftStatusCode, ClaimField, ClaimNewbornAcceptedType, WarningCode } from './drafts';
export { EobClaimCoverageType, EobMonthlyAccessibility, EobType, LevelType, TransactionType } from './eob';
export {
  BankErrorCode,
  ElectronicFundTransferCode,
  electronicFundTransferCodeAsRecord,
  ElectronicFundTransferStatusCode,
  PaymentMethodActions,
} from './reimbursement';
export {
  ClaimsCenterCardType,
  DurableMedicalEquipmentLocation,
  MessageType,
  OnlineClaimsSubmissionFlowType,
  OnlineClaimsSubmissionFormSteps,
  OnlineClaimType,
  SubmissionType,
  SubmitClaimAPIStatus,
  SubmittedClaimType,
} from './submission';
