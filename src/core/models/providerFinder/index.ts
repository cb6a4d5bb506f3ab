export {
  AlertId,
  AlertType,
  DisclaimerId,
  errorAlertIds,
  NotEligibleSpecialty,
  notEligibleSpecialtyCode,
  PFDisclaimer,
  SchoolBasedHealthCenters,
  staticAlerts,
} from './alerts';
export { AppointmentStatus, AppointmentType, BookingType, CancellationReason } from './appointments';
export {
  ContractStatus,
  CoverageStatus,
  CoverageTypeCode,
  HPPProgramCode,
  MemberStatus,
  PCPIndicator,
  PcpValidationErrorCategory,
  RelationshipCode,
  SourceSystemReasonCode,
  SuppressedContractFeature,
  TavrinFeatures,
} from './contracts';
export { ActionEventTaken, ActionEventType, StateEventDestination } from './events';
export {
  GenderPreference,
  isKeySearchRecognitionFilter,
  isPharmacyFilter,
  isProfileFilter,
  isRadioButtonFilter,
  isSearchFiltersResponseKey,
  type PharmacyFilterKey,
  pharmacyFilters,
  type SearchFiltersResponseKey,
} from './filters';
export {
  AcceptMedicaidType,
  AffiliationsSort,
  CareType,
  CostLevel,
  NetworkStatusCodes,
  OfficeVisitCostProviderCategory,
  OfficeVisitCostScenario,
  PFSourceSystem,
  ProviderAcceditationStatus,
  ProviderAvatarImageName,
  ProviderCategoryCode,
  ProviderFlag,
  ProviderTypeCode,
} from './providers';
export { ApiResponseType, FeedbackAction, QuestionType, SortOption } from './reviews';
export {
  BillingType,
  GetCareOptionId,
  MoreSearchActionType,
  MoreSearchOptionsCode,
  NetworkCoverageType,
  ProcedureProviderCategoryCode,
  ProviderSearchType,
  RuleCode,
  RuleFieldName,
  SearchProviderType,
  SearchScenario,
  SearchSort,
  SearchSource,
  SpecialtyCategoryCode,
  TaxonomyCodes,
} from './search';
export { AssistanceType, BehavioralIntentScenario, SuggestionItemType, SuggestionLocationType } from './suggestions';
