/*
 * Declares the HTTP routes of the provider finder, with the answer type and the options of each.
 * The routes sit in groups by purpose, which are merged into one table and handed to endpointsOf.
 * The choice between the two option sets decides whether a call is marked as allowed in emulation:
 * a POST that only reads takes the wider one, a POST that changes or records something takes the
 * plain one. The type arguments describe the wire form, so nothing here converts an answer; that
 * is left to adapters such as those for search and start-up.
 */
import { type EndpointOptions, endpointsOf, http } from '@core/service';

import type * as Wire from './wire';

/**
 * The base of all options here. A route that needs options of its own spreads this first, or it
 * would lose the authentication setting.
 */
const finder: EndpointOptions = { veltraceAuthentication: true };
/** The finder's reads send their arguments in a body, and a representative may read. */
const read: EndpointOptions = { ...finder, allowedInEmulation: true };

/**
 * The GET routes have no arguments to put in a body and take the plain options. The bootstrap,
 * rules, messages, member context and date answers have matching adapters in adapters/startUp.ts.
 */
const startUp = {
  GET_CARE_APP_INIT_RULES: http.post<Wire.AppInitRulesResponse>('/care/rules/init', read),
  GET_CARE_BOOTSTRAP: http.post<Wire.BootstrapResponse>('/care/bootstrap', read),
  GET_CARE_DATA_LAST_UPDATED: http.get<Wire.DataLastUpdatedResponse>('/care/data-last-updated', finder),
  GET_CARE_FEATURES: http.get<Wire.CareFeaturesResponse>('/care/features', finder),
  GET_CARE_INCORRECT_PROVIDER_CONFIG: http.post<Wire.IncorrectProviderConfigResponse>('/care/reports/config', read),
  GET_CARE_MEMBER_CONTEXT: http.get<Wire.MemberContextResponse>('/care/member-context', finder),
  GET_CARE_MESSAGES: http.post<Wire.CareMessagesResponse>('/care/messages', read),
};

/**
 * GET_CARE_COE_SERVICES is the one GET in this group. The others are POST only to carry their
 * arguments in a body, which is why they are marked as reads.
 */
const landing = {
  GET_CARE_COE_SERVICES: http.get<Wire.CoeServicesResponse>('/care/procedures/centers-of-excellence', finder),
  GET_CARE_CONTRACT_PROCEDURES: http.post<Wire.ContractProceduresResponse>('/care/procedures/contract', read),
  GET_CARE_MORE_SEARCH_OPTIONS: http.post<Wire.MoreSearchOptionsResponse>('/care/search-options', read),
  GET_CARE_PRECONFIGURED_SEARCH: http.post<Wire.PreconfiguredSearchResponse>('/care/searches/preconfigured', read),
  GET_CARE_PROGRAMS: http.post<Wire.ProgramsResponse>('/care/programs', read),
  GET_CARE_PROMOTED_PROCEDURES: http.post<Wire.PromotedProceduresResponse>('/care/procedures/promoted', read),
  GET_CARE_QUICK_LINKS: http.post<Wire.QuickLinksResponse>('/care/quick-links', read),
};

/**
 * CHECK_CARE_SPECIALTY lives here rather than among the searches because it answers with
 * SpecialtyCheckResponse, not a list of providers. CommercialSpecialtyCheckAdapter still gives it
 * the body of a full search.
 */
const lookups = {
  CHECK_CARE_SPECIALTY: http.post<Wire.SpecialtyCheckResponse>('/care/searches/specialty/check', read),
  GET_CARE_ASSISTANCE: http.post<Wire.AssistanceResponse>('/care/assistance', read),
  GET_CARE_SUGGESTIONS: http.post<Wire.SuggestionResponse>('/care/suggestions', read),
  LOOKUP_CARE: http.post<Wire.LookupSearchResponse>('/care/lookups', read),
  LOOKUP_CARE_PROCEDURES: http.post<Wire.LookupProceduresResponse>('/care/lookups/procedures', read),
  LOOKUP_CARE_PROVIDERS: http.post<Wire.LookupProvidersResponse>('/care/lookups/providers', read),
  LOOKUP_CARE_PROVIDERS_METADATA: http.post<Wire.LookupMetadataResponse>('/care/lookups/metadata', read),
  LOOKUP_CARE_SMART_SEARCH: http.post<Wire.SmartSearchResponse>('/care/lookups/smart', read),
  SEARCH_CARE_PROVIDER_FEATURES: http.post<Wire.ProviderFeaturesResponse>('/care/lookups/features', read),
  VALIDATE_CARE_TAXONOMY_CODES: http.post<Wire.TaxonomyCodesResponse>('/care/taxonomies/validate', read),
};

/**
 * All six share one answer type, the one that CommercialSearchAdapter reads. A search with another
 * form of answer would need its own type and adapter.
 */
const searches = {
  SEARCH_CARE_CPT_MEDICAL: http.post<Wire.SearchResponse>('/care/searches/medical-code', read),
  SEARCH_CARE_PROCEDURE_V1: http.post<Wire.SearchResponse>('/care/searches/procedure', read),
  SEARCH_CARE_SPECIALTY_RX: http.post<Wire.SearchResponse>('/care/searches/pharmacy', read),
  SEARCH_CARE_SPECIALTY_V2: http.post<Wire.SearchResponse>('/care/searches/specialty', read),
  SEARCH_CARE_TCC_DENTAL: http.post<Wire.SearchResponse>('/care/searches/treatment/dental', read),
  SEARCH_CARE_TCC_MEDICAL: http.post<Wire.SearchResponse>('/care/searches/treatment/medical', read),
};

/**
 * The full and the dynamic filters share SearchFiltersResponse. Six of the single filters answer
 * with a plain CodeListResponse, while affiliations and specialties have types of their own, so
 * code that handles a code list cannot take those two.
 */
const filters = {
  GET_CARE_FILTERS: http.post<Wire.SearchFiltersResponse>('/care/filters', read),
  GET_CARE_FILTERS_AFFILIATIONS: http.post<Wire.AffiliationFiltersResponse>('/care/filters/affiliations', read),
  GET_CARE_FILTERS_AREAS_OF_EXPERTISE: http.post<Wire.CodeListResponse>('/care/filters/areas-of-expertise', read),
  GET_CARE_FILTERS_DYNAMIC: http.post<Wire.SearchFiltersResponse>('/care/filters/dynamic', read),
  GET_CARE_FILTERS_ETHNICITIES: http.post<Wire.CodeListResponse>('/care/filters/ethnicities', read),
  GET_CARE_FILTERS_LANGUAGES: http.post<Wire.CodeListResponse>('/care/filters/languages', read),
  GET_CARE_FILTERS_OFFICE_SERVICES: http.post<Wire.CodeListResponse>('/care/filters/office-services', read),
  GET_CARE_FILTERS_PATIENT_PREFERENCES: http.post<Wire.CodeListResponse>('/care/filters/patient-preferences', read),
  GET_CARE_FILTERS_PROVIDER_TYPES: http.post<Wire.CodeListResponse>('/care/filters/provider-types', read),
  GET_CARE_FILTERS_SPECIALTIES: http.post<Wire.SpecialtyFiltersResponse>('/care/filters/specialties', read),
};

/**
 * Both disclaimer routes declare the same answer, so a caller can switch between them without a
 * new type. Feedback is the only write in the group: it leaves out the emulation mark, sets
 * isRepeatable and declares no answer type.
 */
const notices = {
  GET_CARE_ALERTS: http.post<Wire.AlertsResponse>('/care/alerts', read),
  GET_CARE_BENEFIT_DETAILS: http.post<Wire.BenefitDetailResponse>('/care/benefits', read),
  GET_CARE_DISCLAIMERS: http.post<Wire.DisclaimersResponse>('/care/disclaimers', read),
  GET_CARE_DISCLAIMERS_LEGACY: http.post<Wire.DisclaimersResponse>('/care/disclaimers/legacy', read),
  GET_CARE_HEALTHWISE_CONTENT: http.post<Wire.HealthwiseContentResponse>('/care/health-content', read),
  GET_CARE_HEALTHWISE_DESCRIPTION: http.post<Wire.HealthwiseDescriptionResponse>('/care/health-descriptions', read),
  GET_CARE_SCENARIO_ALERTS: http.post<Wire.ScenarioAlertsResponse>('/care/alerts/scenario', read),
  SUBMIT_CARE_FEEDBACK: http.post('/care/feedback', { ...finder, isRepeatable: true }),
};

/**
 * Where a route exists in two versions, both declare the same answer type, so one conversion can
 * serve either. The version in a key is not a sure guide to the path: the pharmacy key ends in V1,
 * but its path has no version.
 */
const details = {
  GET_CARE_ADA_ACCESSIBILITY_CODES: http.get<Wire.CodeListResponse>('/care/accessibility-codes', finder),
  GET_CARE_PHARMACY_PROVIDER_DETAILS_V1: http.post<Wire.ProviderDetailsResponse>('/care/pharmacies/details', read),
  GET_CARE_PROVIDER_AFFILIATIONS: http.post<Wire.ProviderAffiliationsResponse>('/care/providers/affiliations', read),
  GET_CARE_PROVIDER_COMPARISON: http.post<Wire.ProviderComparisonResponse>('/care/providers/comparison', read),
  GET_CARE_PROVIDER_COMPARISON_V1: http.post<Wire.ProviderComparisonResponse>('/care/v1/providers/comparison', read),
  GET_CARE_PROVIDER_DETAILS: http.post<Wire.ProviderDetailsResponse>('/care/providers/details', read),
  GET_CARE_PROVIDER_DETAILS_V2: http.post<Wire.ProviderDetailsResponse>('/care/v2/providers/details', read),
  GET_CARE_PROVIDER_OTHER_LOCATIONS: http.post<Wire.ProviderLocationsResponse>('/care/providers/locations', read),
  GET_CARE_PROVIDER_OTHER_LOCATIONS_V2: http.post<Wire.ProviderLocationsResponse>('/care/v2/providers/locations', read),
  GET_CARE_PROVIDER_PLANS: http.post<Wire.ProviderPlansResponse>('/care/providers/plans', read),
  GET_CARE_PROVIDER_RULES: http.post<Wire.ProviderRulesResponse>('/care/providers/rules', read),
};

/**
 * The two procedure routes sit under /care/providers, although they are grouped with the costs.
 * Everything here is a read, estimates included.
 */
const costs = {
  GET_CARE_COST_DETAIL: http.post<Wire.ProviderCostInfoResponse>('/care/costs', read),
  GET_CARE_COST_ESTIMATION: http.post<Wire.CostEstimationResponse>('/care/costs/estimation', read),
  GET_CARE_MEDICAL_PROCEDURES: http.post<Wire.MedicalProceduresResponse>('/care/providers/medical-procedures', read),
  GET_CARE_OFFICE_VISIT_COST: http.post<Wire.OfficeVisitCostResponse>('/care/costs/office-visits', read),
  GET_CARE_PROVIDER_PROCEDURES: http.post<Wire.ProviderProceduresResponse>('/care/providers/procedures', read),
};

/**
 * Reading and writing reviews are both POST and differ by path: /care/reviews adds one,
 * /care/reviews/search lists them. Ratings, reviews and questions answer with a bare array instead
 * of an object, so there is no field to unwrap.
 */
const reviews = {
  ADD_CARE_PROVIDER_REVIEW: http.post<Wire.AddReviewResponse>('/care/reviews', finder),
  GET_CARE_PROVIDER_RATING: http.post<Wire.ProviderRating[]>('/care/ratings', read),
  GET_CARE_PROVIDER_REVIEWS: http.post<Wire.WireProviderReviews[]>('/care/reviews/search', read),
  /** Signs the member on where they can write, so no representative gets it. */
  GET_CARE_RATE_PROVIDER_SSO: http.post<Wire.RateProviderSSO>('/care/ratings/sign-on', finder),
  GET_CARE_REVIEW_PERMISSIONS: http.post<Wire.ReviewPermissions>('/care/reviews/permissions', read),
  GET_CARE_REVIEW_QUESTIONS: http.post<Wire.ReviewQuestion[]>('/care/reviews/questions', read),
  REPORT_CARE_INCORRECT_PROVIDER: http.post<Wire.ReportIncorrectProviderResponse>('/care/reports', {
    ...finder,
    isRepeatable: true,
  }),
};

/**
 * Validation is a read and the update is not: in emulation a change of doctor may be checked, but
 * it is not marked as allowed to go through.
 */
const primaryCare = {
  GET_PRIMARY_CARE_PHYSICIAN_CHANGE_REASONS: http.post<Wire.PcpChangeReasons>('/care/pcp/change-reasons', read),
  GET_PRIMARY_CARE_PHYSICIAN_DETAILS: http.post<Wire.PcpDetailsResponse>('/care/pcp/details', read),
  GET_PROVIDER_PRIMARY_CARE_PHYSICIAN_INFO: http.post<Wire.ProviderPcpInfoResponse>('/care/providers/pcp-ids', read),
  UPDATE_PRIMARY_CARE_PHYSICIAN: http.post<Wire.ModifyPcpResponse>('/care/pcp', finder),
  VALIDATE_PRIMARY_CARE_PHYSICIAN: http.post<Wire.ValidatePcpResponse>('/care/pcp/validate', read),
};

/**
 * Creating, cancelling and rescheduling take the plain options, the lookups the read ones. Mind
 * the likeness of the paths: /care/appointments books a visit, while /care/bookings only fetches
 * the booking request.
 */
const booking = {
  CANCEL_CARE_APPOINTMENT: http.post<Wire.CancelledAppointmentResponse>('/care/appointments/cancel', finder),
  CREATE_CARE_APPOINTMENT: http.post<Wire.BookedAppointmentResponse>('/care/appointments', finder),
  GET_CARE_APPOINTMENTS: http.post<Wire.AppointmentsResponse>('/care/appointments/search', read),
  GET_CARE_APPOINTMENT_SUMMARY: http.post<Wire.AppointmentSummary>('/care/appointments/summary', read),
  GET_CARE_AVAILABILITY: http.post<Wire.AvailabilityResponse>('/care/bookings/availability', read),
  GET_CARE_BOOKING_REQUEST: http.post<Wire.BookingRequestResponse>('/care/bookings', read),
  RESCHEDULE_CARE_APPOINTMENT: http.post<Wire.BookedAppointmentResponse>('/care/appointments/reschedule', finder),
};

/**
 * Although these calls fetch little or nothing, they record what a member did, so none is marked
 * for emulation. Only the user action declares an answer.
 */
const events = {
  CARE_USER_ACTION: http.post<Wire.UserActionResponse>('/care/events/user-action', finder),
  TRACK_CARE_ACTION: http.post('/care/events/action', finder),
  TRACK_CARE_STATE: http.post('/care/events/state', finder),
};

/**
 * Keys must be unique across the groups. A later spread silently replaces an earlier one, so a
 * GET_CARE_ALERTS added to landing would lose to the one in notices.
 */
export const providerFinderEndpoints = {
  ...startUp,
  ...landing,
  ...lookups,
  ...searches,
  ...filters,
  ...notices,
  ...details,
  ...costs,
  ...reviews,
  ...primaryCare,
  ...booking,
  ...events,
};

/**
 * Built from the merged table, so a new group has to be spread above before its routes appear
 * here.
 */
export const endpoints = endpointsOf(providerFinderEndpoints);
