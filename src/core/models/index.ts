export { Analytics } from './analytics';
export { AppUrl, BACK_TO_PREVIOUS_PARAM, getScreenKey, SCREEN_MAINTENANCE } from './appUrl';
export { Brand, Business, Environment, FeatureSet, isBrand, isEnvironment } from './business';
export { CareGapStatus, ClinicalRulesEngineCareGapStatus } from './careGaps';
export { CommonScreen } from './commonScreen';
export { ContentAction, type ContentBlock, ContentBlockKey, ContentImageType, ContentType } from './contentBlock';
export { CoverageStatus, CoverageType, MemberUnit, Restriction, SourceSystem, toCoverageStatus } from './coverage';
export { DateFormat, Day, FilterByDateOption, LuxonDateFormat } from './dates';
export { type Eligibility, type EligibilityCoverage, type EligibilityProduct, getDefaultContract } from './eligibility';
export { EncodingType, MimeType } from './fileTypes';
export { getFinancialSummary } from './financialSummary';
export { ShareHealthRecordTypes } from './healthRecords';
export {
  type GetIcon,
  type GetIconNode,
  Icon,
  type IconComponent,
  type IconMap,
  type IconProps,
  isCommonIcon,
} from './icon';
export { isOfEnumType } from './isOfEnumType';
export { type Language, type Locale, localeOf } from './language';
export {
  type BusinessContextConfig,
  CaregiverEntitlement,
  CaregiverType,
  type CoBrandLogo,
  type Emulation,
  getBusinessContextConfig,
  getMbrUid,
  type MemberBrand,
  type MemberContext,
  type MemberProfile,
  type PrimaryCareProvider,
  UserRole,
  VisitType,
} from './memberContext';
export { parseFloatSafe } from './parseFloatSafe';
export {
  AccountStatus,
  BankAccountTypeCode,
  BankPaymentType,
  CardType,
  PaymentNetwork,
  PaymentSourceIdentifier,
  PaymentStatus,
  PreferenceTypeCode,
  PreferenceValueCode,
  TransactionType,
} from './payments';
export {
  type Address,
  AddressStatus,
  AddressType,
  ContactInfoSubType,
  ContactInfoType,
  EmailType,
  Gender,
  GenderCode,
  getContactInfoType,
  ID,
  PhoneConsentStatus,
  PhoneCountryCode,
  PhoneType,
  Salutation,
} from './person';
export { initialPopupParams, type PopupParams } from './popup';
export { isValidStateCode, State, US_STATES_EN } from './states';
export { PlanCode, TolvaStateCode } from './tolvaPlans';
export { MessageType, VendorURLConfig, WebviewURLConfig } from './webview';

export * as Auth from './auth';
export * as Benefits from './benefits';
export * as CallInterventions from './callInterventions';
export * as Chat from './chat';
export * as Claims from './claims';
export * as CommunityResources from './communityResources';
export * as Dashboard from './dashboard';
export * as Debug from './debug';
export * as Documents from './documents';
export * as Engagement from './engagement';
export * as FamilyAccounts from './familyAccounts';
export * as HealthPass from './healthPass';
export * as IdCard from './idCard';
export * as Incentives from './incentives';
export * as MessageCenter from './messageCenter';
export * as Pharmacy from './pharmacy';
export * as PreventiveCareGuide from './preventiveCareGuide';
export * as Profile from './profile';
export * as ProviderFinder from './providerFinder';
