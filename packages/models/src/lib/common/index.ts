export {
  type Address,
  AddressIdentifierType,
  type AddressList,
  AddressListSchema,
  AddressSchema,
  AddressType,
  AddressUse,
  StateCode,
  StateCodeSchema,
} from './address';
export { areaDataSchemaOf } from './area';
export { type Attributes, AttributesSchema } from './attribute';
export {
  BankPaymentRequestSchema,
  BankPaymentResponseSchema,
  BankValidationRequestSchema,
  BankValidationResponseSchema,
  VerifiedBankInfoSchema,
} from './bankValidation';
export {
  type Code,
  CodeSchema,
  CodeWithDisplaySchema,
  DisplayCodeSchema,
  getCodeSchemaBranded,
  getCodeSchemaEnum,
  withRequiredDisplay,
} from './codeSchema';
export { DEFAULT_PAGE_LIMIT, FILE_TYPE_EXTENSIONS, FILE_TYPE_MIME_TYPES, MAX_NAME_LENGTH } from './constants';
export { CommonContentSchema, ContentMapSchema } from './content';
export {
  CoordinationOfBenefitsDetailSchema,
  OhiCaseIdentifierType,
  OhiCaseSchema,
  OhiCaseStatus,
  OhiInsurerSchema,
} from './coordinationOfBenefitsDetail';
export { CoverageType } from './coverageType';
export { CurrencyCode, type MonetaryAmount, MonetaryAmountSchema } from './currency';
export { EmailEntrySchema, EmailListSchema, EmailSchema } from './email';
export {
  AppType,
  AppTypeSchema,
  DeploymentEnvironmentSchema,
  EnvironmentMode,
  SupportedPlatform,
  SupportedPlatformSchema,
} from './environment';
export { NetworkError } from './errorCodes';
export { FactorListSchema, FactorSchema, FactorStatus, FactorType } from './factor';
export { CommonFeature } from './features';
export {
  Base64FileContentSchema,
  BinaryFileContentSchema,
  BinaryFileUploadSchema,
  type DownloadedFile,
  DownloadedFileSchema,
  FileAttachmentSchema,
  FileIdentifierSchema,
  FileIdentifierType,
  FileMimeType,
  FileReferenceSchema,
  FileSizeUnit,
  FileType,
} from './files';
export { Gender } from './gender';
export {
  GoDigitalAcknowledgementSchema,
  GoDigitalPreferenceCodeSchema,
  GoDigitalPreferenceType,
  type GoDigitalStatus,
  GoDigitalStatusSchema,
} from './goDigital';
export { CptProcedureCodeSchema, DiagnosisCodeSchema, ICD10_CODE_PATTERN } from './healthcareCodes';
export { HostApplicationContextSchema, HostConfigurationSchema } from './hostConfiguration';
export { Language, LanguageSchema } from './language';
export { LogLevel, LogLevelSchema } from './logging';
export { type MemberDetail, MemberDetailSchema, TelecomSchema, TelecomSystem } from './memberDetail';
export {
  type ContextEnvironment,
  ContextEnvironmentSchema,
  type MicroappConfiguration,
  type MicroappConfigurationOverride,
  MicroappConfigurationOverrideSchema,
  MicroappConfigurationSchema,
  MicroappContextDataSchema,
  microappContextSchemaOf,
  type MicroappDescriptor,
  MicroappDescriptorSchema,
  MicroAppName,
  PublicMicroappContextDataSchema,
  ThemeKeySchema,
} from './microapp';
export {
  _createMultipartFileUploadSchema,
  type FileLike,
  FileLikeSchema,
  FormDataLikeSchema,
  isFileLike,
  isFormDataLike,
} from './multipartUpload';
export {
  ExternalNavigationTargetSchema,
  InternalNavigationTargetSchema,
  type NavigationTarget,
  NavigationTargetSchema,
  NavigationType,
  SsoNavigationTargetSchema,
} from './navigation';
export { DownloadTokenSchema, NotificationDownloadRequestSchema } from './notification';
export { PageInfoSchema } from './pageInfo';
export {
  ListQuerySchema,
  PaginatedResponseSchema,
  PAGINATION_DEFAULTS,
  PaginationMetaSchema,
  PaginationQuerySchema,
} from './pagination';
export {
  type Patient,
  PatientIdentifierType,
  PatientRelationshipSchema,
  PatientSchema,
  type PersonName,
  PersonNameSchema,
} from './patient';
export { type DatePeriod, DatePeriodSchema, DateTimePeriodSchema } from './period';
export { type Phone, PhoneIdentifierType, PhoneListSchema, PhoneSchema, PhoneType, PhoneUse } from './phone';
export { ProcedureCodeSchema } from './procedureCode';
export {
  EnableBehavior,
  EnableWhenOperator,
  type Questionnaire,
  type QuestionnaireItem,
  QuestionnaireItemSchema,
  QuestionnaireItemType,
  QuestionnaireSchema,
  QuestionnaireStepSchema,
  safeParseQuestionnaire,
} from './questions';
export { RedirectType } from './redirect';
export { Relationship } from './relationship';
export { StringListSchema } from './schemas';
export { SsoType, SsoVendor } from './sso';
export {
  Client,
  ClientSchema,
  environmentsByTenant,
  listEnvironments,
  Tenant,
  TenantBrand,
  TenantBrandSchema,
  tenantClients,
  TenantClientSchema,
  type TenantEnvironment,
  tenantEnvironments,
  TenantEnvironmentSchema,
  type TenantOrBrand,
  TenantOrBrandSchema,
  TenantSchema,
  UnknownClientSchema,
  UnknownTenantClient,
} from './tenants';
export { CODE_PREFIX, PATIENT_VIEW_ONLY } from './withheld';
export { asEnumOrUndefined, isOfEnumType } from '../enum';
export { hasProp } from '../hasProp';
