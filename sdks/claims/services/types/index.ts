export type * from './account';
export type * from './claim';
export type * from './draft';
export type * from './eob';
export {
  type BankAccountCheckRequest,
  type BankAccountCheckResult,
  type PaymentMethod,
  type PaymentMethods,
  type PaymentPreference,
  type UpdatePaymentMethodRequest,
  type UpdatePaymentMethodResult,
  ValidationStatusEnum,
} from './payments';
export type * from './submission';
export {
  COMPLETE,
  GeneralQuestionType,
  type HealthScreeningRequest,
  INCOMPLETE,
  SupplementalBenefitClaimFormType,
  type SupplementalClaimRequest,
  type SupplementalMemberInfo,
  type SupplementalPatient,
  type SupplementalPatients,
} from './supplemental';
