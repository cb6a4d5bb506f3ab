import type { DateTime } from 'luxon';

import { AbstractService, notImplemented } from '@core/service';

import type { ProviderFinderServiceContext } from './ProviderFinderServiceContext';
import type * as App from './types';
import type * as Wire from './wire';

/** A function of its own for each service, so that it can serve as a resource key. */
type Operation<TRequest, TResult> = (request: TRequest) => Promise<TResult>;
type Read<TResult> = () => Promise<TResult>;
type Search = Operation<App.SearchRequest, App.SearchResult>;
type FilterCodes<TName extends string> = Operation<App.FilterCodesRequest, { [K in TName]?: Wire.CodeName[] }>;

/** All that the finder asks of the back end. A line offers what its service defines anew; anything else fails. */
export abstract class ProviderFinderService extends AbstractService<ProviderFinderServiceContext> {
  // Start-up
  getAppInitRules: Operation<{ state?: string }, App.AppInitRules> = notImplemented;
  getBootstrap: Operation<App.BootstrapRequest, App.Bootstrap> = notImplemented;
  getCareFeatures: Read<Wire.CareFeaturesResponse> = notImplemented;
  getCareMessages: Operation<object, Wire.CareMessagesResponse> = notImplemented;
  getDataLastUpdatedDate: Read<{ date?: DateTime }> = notImplemented;
  getIncorrectProviderConfig: Operation<App.IncorrectProviderConfigRequest, Wire.IncorrectProviderConfigResponse> =
    notImplemented;
  getMemberContext: Read<App.FinderMemberContext> = notImplemented;

  // The landing
  getCoeServices: Read<Wire.CoeServicesResponse> = notImplemented;
  getContractProcedures: Operation<{ contractUid?: string }, App.ContractProcedures> = notImplemented;
  getMoreSearchOptions: Operation<App.MoreSearchOptionsRequest, App.MoreSearchOption[]> = notImplemented;
  getPreconfiguredSearch: Operation<object, Wire.PreconfiguredSearchResponse> = notImplemented;
  getPrograms: Operation<App.ProgramsRequest, App.Programs> = notImplemented;
  getPromotedProcedures: Operation<App.QuickLinksRequest, App.PromotedProcedures> = notImplemented;
  getQuickLinks: Operation<App.QuickLinksRequest, App.QuickLinks> = notImplemented;

  // Lookups
  checkSpecialty: Operation<App.SearchRequest, Wire.SpecialtyCheckResponse['data']> = notImplemented;
  getAssistance: Operation<App.AssistanceRequest, Wire.AssistanceResponse> = notImplemented;
  getSuggestions: Operation<App.SuggestionRequest, App.Suggestions> = notImplemented;
  lookupProcedures: Operation<App.MedicalCodesRequest, { currentProceduralTerminologies: App.MedicalCode[] }> =
    notImplemented;
  lookupProviders: Operation<App.LookupProvidersRequest, { providers: App.LookupProvider[] }> = notImplemented;
  lookupProvidersMetadata: Operation<App.MetadataRequest, App.SearchMetadata> = notImplemented;
  lookupSearch: Operation<App.LookupSearchRequest, App.LookupSearchResult> = notImplemented;
  lookupSmartSearch: Operation<App.SmartSearchRequest, App.SmartSearchResult> = notImplemented;
  searchProviderFeatures: Operation<App.FeaturesSearchRequest, { providers: App.FeaturesProvider[] }> = notImplemented;
  validateTaxonomyCodes: Operation<string[], App.TaxonomyCodes> = notImplemented;

  // Searches, one for each `SearchScenario`
  searchCptMedical: Search = notImplemented;
  searchProcedureV1: Search = notImplemented;
  searchSpecialtyRx: Search = notImplemented;
  searchSpecialtyV2: Search = notImplemented;
  searchTccDental: Search = notImplemented;
  searchTccMedical: Search = notImplemented;

  // Filters
  getSearchFilters: Operation<App.SearchRequest, App.SearchFilters> = notImplemented;
  getSearchFiltersAffiliations: Operation<App.SearchRequest, { affiliationFilters: App.AffiliationFilter[] }> =
    notImplemented;
  getSearchFiltersAreasOfExpertise: FilterCodes<'areasOfExpertiseFilters'> = notImplemented;
  getSearchFiltersDynamic: Operation<App.SearchRequest, App.SearchFilters> = notImplemented;
  getSearchFiltersEthnicities: FilterCodes<'ethnicitiesFilters'> = notImplemented;
  getSearchFiltersLanguages: FilterCodes<'languageFilters'> = notImplemented;
  getSearchFiltersOfficeServices: FilterCodes<'officeServicesFilters'> = notImplemented;
  getSearchFiltersPatientPreferences: FilterCodes<'patientPreferencesFilters'> = notImplemented;
  getSearchFiltersProviderTypes: FilterCodes<'providerTypes'> = notImplemented;
  getSearchFiltersSpecialties: Operation<App.FilterCodesRequest, { specialtyCategoryList: App.SpecialtyFilter[] }> =
    notImplemented;

  // Notices and texts
  getAlerts: Operation<App.AlertsRequest, App.Alerts> = notImplemented;
  getBenefitDetails: Operation<{ contractUid?: string; mbrUid: string }, App.BenefitDetail[]> = notImplemented;
  getDisclaimers: Operation<App.DisclaimersRequest, App.Disclaimers> = notImplemented;
  getDisclaimersLegacy: Operation<App.DisclaimersRequest, App.LegacyDisclaimers> = notImplemented;
  getHealthwiseContent: Operation<App.HealthwiseContentRequest, App.HealthwiseContents> = notImplemented;
  getHealthwiseDescription: Operation<App.HealthwiseDescriptionRequest, App.HealthwiseDescriptions> = notImplemented;
  getScenarioAlerts: Operation<App.ScenarioAlertsRequest, App.ScenarioAlerts> = notImplemented;
  submitSearchResultFeedback: Operation<App.SearchResultFeedback, unknown> = notImplemented;

  // One provider, or two side by side
  getAdaAccessibilityCodes: Read<{ accessibleCodes?: Wire.CodeName[] }> = notImplemented;
  getProviderAffiliations: Operation<App.ProviderAffiliationsRequest, App.ProviderAffiliations> = notImplemented;
  getProviderComparison: Operation<App.ProviderComparisonRequest, App.ProviderComparison> = notImplemented;
  getProviderDetails: Operation<App.ProviderDetailsRequest, App.ProviderDetailsResult> = notImplemented;
  getProviderLocations: Operation<App.ProviderLocationsRequest, App.ProviderLocations> = notImplemented;
  getProviderPlans: Operation<App.ProviderPlansRequest, App.ProviderPlans> = notImplemented;
  getProviderRules: Operation<App.ProviderRulesRequest, App.ProviderRules> = notImplemented;
  reportIncorrectProvider: Operation<App.IncorrectProviderReport, object> = notImplemented;

  // Costs
  getProviderCostEstimation: Operation<App.CostEstimationRequest, App.CostEstimation> = notImplemented;
  getProviderMedicalProceduresInfo: Operation<App.ProviderProceduresRequest, App.MedicalProcedures> = notImplemented;
  getProviderProceduresInfo: Operation<App.ProviderProceduresRequest, App.ProviderProcedures> = notImplemented;
  getSpecialtyProviderOfficeVisitCost: Operation<App.OfficeVisitCostRequest, App.OfficeVisitCost> = notImplemented;
  providerCostDetail: Operation<App.ProviderCostRequest, App.ProviderCost> = notImplemented;

  // Ratings and reviews
  addProviderReview: Operation<App.AddReviewRequest, App.AddReviewResult> = notImplemented;
  getProviderRating: Operation<App.ProviderRatingRequest, Wire.ProviderRating[]> = notImplemented;
  getProviderReviewQuestions: Operation<App.ReviewQuestionsRequest, Wire.ReviewQuestion[]> = notImplemented;
  getProviderReviews: Operation<App.ProviderRatingRequest, App.ProviderReviews[]> = notImplemented;
  getRateProviderSSO: Operation<App.RateProviderRequest, Wire.RateProviderSSO> = notImplemented;
  getReviewPermissions: Operation<App.CategorizedProviderKey, Wire.ReviewPermissions> = notImplemented;
  /** Ratings and reviews are kept until this is called. */
  resetProviderReviewsCache: () => void = () => undefined;

  // The primary doctor
  getPrimaryCarePhysicianChangeReasons: Operation<App.PcpChangeReasonsRequest, Wire.PcpChangeReasons> = notImplemented;
  getPrimaryCarePhysicianDetails: Operation<App.PcpDetailsRequest, App.PrimaryCarePhysicianDetails> = notImplemented;
  getProviderPrimaryCarePhysicianInfo: Operation<App.ProviderPcpInfoRequest, { pcpInfos: App.ProviderPcpInfo[] }> =
    notImplemented;
  modifyPrimaryCarePhysician: Operation<App.ModifyPcpRequest, App.ModifiedPcp> = notImplemented;
  /** Rejects with a `ValidatePcpError` where the back end refuses. */
  validatePrimaryCarePhysician: Operation<App.PcpChangeRequest, void> = notImplemented;

  // Appointments
  cancelAppointment: Operation<App.CancelAppointmentRequest, { appointment: App.CancelledAppointment }> =
    notImplemented;
  createAppointment: Operation<App.CreateAppointmentRequest, { appointment: App.BookedAppointment }> = notImplemented;
  getAppointments: Operation<{ mbrUid: string }, App.Appointments> = notImplemented;
  getAppointmentSummary: Operation<App.AppointmentSummaryRequest, Wire.AppointmentSummary> = notImplemented;
  getAvailability: Operation<App.AvailabilityRequest, { timeslots: App.Timeslot[] }> = notImplemented;
  getBookingRequest: Operation<{ locations: App.BookingLocation[] }, App.BookingForm> = notImplemented;
  rescheduleAppointment: Operation<App.RescheduleAppointmentRequest, { appointment: App.BookedAppointment }> =
    notImplemented;
  /** Has every list of appointments read anew, the count that the landing goes by, and the free times. */
  refreshAppointments: () => void = () => undefined;

  // What the member does. Nobody waits for these, and a representative leaves no trace.
  trackAction: Operation<App.ActionEvent, unknown> = notImplemented;
  trackState: Operation<App.StateEvent, unknown> = notImplemented;
  userAction: Operation<App.UserActionRequest, App.UserAction> = notImplemented;
}
