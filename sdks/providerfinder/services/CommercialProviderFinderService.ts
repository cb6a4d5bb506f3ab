import { argumentsKey, MappedCache } from '@core/cache';
import { isOfEnumType, ProviderFinder } from '@core/models';
import { resourceCache } from '@core/sdk/resources';
import {
  AbstractService,
  type Holder,
  type Read,
  refreshAfter,
  type ServiceEndpoint,
  settleAddition,
  settleWrite,
} from '@core/service';

import { ProviderFinderFeatures } from '../contract';
import * as Booking from './adapters/booking';
import * as Costs from './adapters/costs';
import * as Details from './adapters/details';
import * as Events from './adapters/events';
import * as Filters from './adapters/filters';
import * as Landing from './adapters/landing';
import * as Lookups from './adapters/lookups';
import * as Notices from './adapters/notices';
import * as PrimaryCare from './adapters/primaryCare';
import * as Reviews from './adapters/reviews';
import * as Search from './adapters/search';
import * as StartUp from './adapters/startUp';
import { endpoints } from './endpoints';
import { UserActionStatus } from './enums';
import { ValidatePcpError } from './errors';
import type { ProviderFinderService } from './ProviderFinderService';
import type { ProviderFinderServiceContext } from './ProviderFinderServiceContext';
import type {
  AddReviewRequest,
  Appointment,
  CreateAppointmentRequest,
  PcpChangeRequest,
  ProviderDetailsRequest,
  ProviderRatingRequest,
  Timeslot,
} from './types';
import type { CodeListResponse, CodeName } from './wire';

const { AppointmentStatus } = ProviderFinder;

const isRefused = ({ status }: Pick<Appointment, 'status'>) =>
  status === AppointmentStatus.CANCELLED || status === AppointmentStatus.FAILED;

/** One that was refused or given up leaves its time free. */
const isAtTime = (visit: Appointment, { startDateTime }: Timeslot) =>
  !isRefused(visit) && visit.timeslot.startDateTime.toMillis() === startDateTime.toMillis();

type Build<TAdapter> = new (context: ProviderFinderServiceContext) => TAdapter;

interface RequestSide<TRequest> {
  transformRequest: (request: TRequest) => unknown;
}

interface ResponseSide<TWire, TResult> {
  transformResponse: (body: TWire) => TResult;
}

export class CommercialProviderFinderService
  extends AbstractService<ProviderFinderServiceContext>
  implements ProviderFinderService
{
  private readonly reviewsCaches: Pick<MappedCache<unknown>, 'clearCache'>[] = [];

  getAppInitRules = this.send(endpoints.GET_CARE_APP_INIT_RULES, StartUp.CommercialAppInitRulesAdapter);
  getBootstrap = this.send(endpoints.GET_CARE_BOOTSTRAP, StartUp.CommercialBootstrapAdapter);
  getCareFeatures = this.send(endpoints.GET_CARE_FEATURES);
  getCareMessages = this.send(endpoints.GET_CARE_MESSAGES, StartUp.CommercialCareMessagesAdapter);
  getDataLastUpdatedDate = this.send(endpoints.GET_CARE_DATA_LAST_UPDATED, StartUp.CommercialDataLastUpdatedAdapter);
  getIncorrectProviderConfig = this.send(
    endpoints.GET_CARE_INCORRECT_PROVIDER_CONFIG,
    StartUp.CommercialIncorrectProviderConfigAdapter,
  );
  getMemberContext = this.send(endpoints.GET_CARE_MEMBER_CONTEXT, StartUp.CommercialMemberContextAdapter);

  getCoeServices = this.send(endpoints.GET_CARE_COE_SERVICES);
  getContractProcedures = this.send(
    endpoints.GET_CARE_CONTRACT_PROCEDURES,
    Landing.CommercialContractProceduresAdapter,
  );
  getMoreSearchOptions = this.send(endpoints.GET_CARE_MORE_SEARCH_OPTIONS, Landing.CommercialMoreSearchOptionsAdapter);
  getPreconfiguredSearch = this.send(endpoints.GET_CARE_PRECONFIGURED_SEARCH);
  getPrograms = this.send(endpoints.GET_CARE_PROGRAMS, Landing.CommercialProgramsAdapter);
  getPromotedProcedures = this.send(
    endpoints.GET_CARE_PROMOTED_PROCEDURES,
    Landing.CommercialPromotedProceduresAdapter,
  );
  getQuickLinks = this.send(endpoints.GET_CARE_QUICK_LINKS, Landing.CommercialQuickLinksAdapter);

  checkSpecialty = this.send(endpoints.CHECK_CARE_SPECIALTY, Search.CommercialSpecialtyCheckAdapter);
  getAssistance = this.send(endpoints.GET_CARE_ASSISTANCE, Lookups.CommercialAssistanceAdapter);
  getSuggestions = this.send(endpoints.GET_CARE_SUGGESTIONS, Lookups.CommercialSuggestionAdapter);
  lookupProcedures = this.send(endpoints.LOOKUP_CARE_PROCEDURES, Lookups.CommercialLookupProceduresAdapter);
  lookupProviders = this.send(endpoints.LOOKUP_CARE_PROVIDERS, Lookups.CommercialLookupProvidersAdapter);
  lookupProvidersMetadata = this.send(
    endpoints.LOOKUP_CARE_PROVIDERS_METADATA,
    Lookups.CommercialLookupProvidersMetadataAdapter,
  );
  lookupSearch = this.send(endpoints.LOOKUP_CARE, Lookups.CommercialLookupSearchAdapter);
  lookupSmartSearch = this.send(endpoints.LOOKUP_CARE_SMART_SEARCH, Lookups.CommercialLookupSmartSearchAdapter);
  searchProviderFeatures = this.send(
    endpoints.SEARCH_CARE_PROVIDER_FEATURES,
    Lookups.CommercialProviderFeaturesSearchAdapter,
  );
  validateTaxonomyCodes = this.send(
    endpoints.VALIDATE_CARE_TAXONOMY_CODES,
    Lookups.CommercialValidateTaxonomyCodesAdapter,
  );

  searchCptMedical = this.send(endpoints.SEARCH_CARE_CPT_MEDICAL, Search.CommercialSearchAdapter);
  searchProcedureV1 = this.send(endpoints.SEARCH_CARE_PROCEDURE_V1, Search.CommercialSearchAdapter);
  searchSpecialtyRx = this.send(endpoints.SEARCH_CARE_SPECIALTY_RX, Search.CommercialSearchAdapter);
  searchSpecialtyV2 = this.send(endpoints.SEARCH_CARE_SPECIALTY_V2, Search.CommercialSearchAdapter);
  searchTccDental = this.send(endpoints.SEARCH_CARE_TCC_DENTAL, Search.CommercialSearchAdapter);
  searchTccMedical = this.send(endpoints.SEARCH_CARE_TCC_MEDICAL, Search.CommercialSearchAdapter);

  getSearchFilters = this.send(endpoints.GET_CARE_FILTERS, Filters.CommercialSearchFiltersAdapter);
  getSearchFiltersAffiliations = this.send(
    endpoints.GET_CARE_FILTERS_AFFILIATIONS,
    Filters.CommercialSearchFiltersAffiliationsAdapter,
  );
  getSearchFiltersAreasOfExpertise = this.listCodes(
    endpoints.GET_CARE_FILTERS_AREAS_OF_EXPERTISE,
    'areasOfExpertiseFilters',
  );
  getSearchFiltersDynamic = this.send(endpoints.GET_CARE_FILTERS_DYNAMIC, Filters.CommercialSearchFiltersAdapter);
  getSearchFiltersEthnicities = this.listCodes(endpoints.GET_CARE_FILTERS_ETHNICITIES, 'ethnicitiesFilters');
  getSearchFiltersLanguages = this.listCodes(endpoints.GET_CARE_FILTERS_LANGUAGES, 'languageFilters');
  getSearchFiltersOfficeServices = this.listCodes(endpoints.GET_CARE_FILTERS_OFFICE_SERVICES, 'officeServicesFilters');
  getSearchFiltersPatientPreferences = this.listCodes(
    endpoints.GET_CARE_FILTERS_PATIENT_PREFERENCES,
    'patientPreferencesFilters',
  );
  getSearchFiltersProviderTypes = this.send(
    endpoints.GET_CARE_FILTERS_PROVIDER_TYPES,
    Filters.CommercialSearchFiltersProviderTypesAdapter,
  );
  getSearchFiltersSpecialties = this.send(
    endpoints.GET_CARE_FILTERS_SPECIALTIES,
    Filters.CommercialSearchFiltersSpecialtiesAdapter,
  );

  getAlerts = this.send(endpoints.GET_CARE_ALERTS, Notices.CommercialAlertsAdapter);
  getBenefitDetails = this.send(endpoints.GET_CARE_BENEFIT_DETAILS, Notices.CommercialBenefitDetailAdapter);
  getDisclaimers = this.send(endpoints.GET_CARE_DISCLAIMERS, Notices.CommercialDisclaimersAdapter);
  getDisclaimersLegacy = this.send(endpoints.GET_CARE_DISCLAIMERS_LEGACY, Notices.CommercialDisclaimersLegacyAdapter);
  getHealthwiseContent = this.send(endpoints.GET_CARE_HEALTHWISE_CONTENT, Notices.CommercialHealthwiseContentAdapter);
  getHealthwiseDescription = this.send(
    endpoints.GET_CARE_HEALTHWISE_DESCRIPTION,
    Notices.CommercialHealthwiseDescriptionAdapter,
  );
  getScenarioAlerts = this.send(endpoints.GET_CARE_SCENARIO_ALERTS, Notices.CommercialScenarioAlertAdapter);
  submitSearchResultFeedback = this.send(endpoints.SUBMIT_CARE_FEEDBACK, Notices.CommercialFeedbackAdapter);

  getAdaAccessibilityCodes = this.listCodes(endpoints.GET_CARE_ADA_ACCESSIBILITY_CODES, 'accessibleCodes');
  getProviderAffiliations = this.send(
    endpoints.GET_CARE_PROVIDER_AFFILIATIONS,
    Details.CommercialProviderAffiliationsAdapter,
  );
  getProviderPlans = this.send(endpoints.GET_CARE_PROVIDER_PLANS, Details.CommercialProviderPlansAdapter);
  getProviderRules = this.send(endpoints.GET_CARE_PROVIDER_RULES, Details.CommercialProviderRulesAdapter);
  reportIncorrectProvider = this.send(
    endpoints.REPORT_CARE_INCORRECT_PROVIDER,
    Reviews.CommercialReportIncorrectProviderAdapter,
  );

  getProviderComparison = this.sendByVersion(
    { v1: endpoints.GET_CARE_PROVIDER_COMPARISON, v2: endpoints.GET_CARE_PROVIDER_COMPARISON_V1 },
    Details.CommercialProviderComparisonAdapter,
  );
  getProviderLocations = this.sendByVersion(
    { v1: endpoints.GET_CARE_PROVIDER_OTHER_LOCATIONS, v2: endpoints.GET_CARE_PROVIDER_OTHER_LOCATIONS_V2 },
    Details.CommercialProviderOtherLocationsAdapter,
  );
  private readonly getDetailsV1 = this.send(
    endpoints.GET_CARE_PROVIDER_DETAILS,
    Details.CommercialProviderDetailsAdapter,
  );
  private readonly getDetailsV2 = this.send(
    endpoints.GET_CARE_PROVIDER_DETAILS_V2,
    Details.CommercialProviderDetailsV2Adapter,
  );
  private readonly getPharmacyDetails = this.send(
    endpoints.GET_CARE_PHARMACY_PROVIDER_DETAILS_V1,
    Details.CommercialProviderDetailsV2Adapter,
  );
  getProviderDetails = (request: ProviderDetailsRequest) => {
    // The chain's pharmacies have a directory of their own.
    if (isOfEnumType(ProviderFinder.PFSourceSystem)(request.provider.sourceSystemName))
      return this.getPharmacyDetails(request);
    return this.usesVersion2 ? this.getDetailsV2(request) : this.getDetailsV1(request);
  };

  getProviderCostEstimation = this.send(
    endpoints.GET_CARE_COST_ESTIMATION,
    Costs.CommercialProviderCostEstimationAdapter,
  );
  getProviderMedicalProceduresInfo = this.send(
    endpoints.GET_CARE_MEDICAL_PROCEDURES,
    Costs.CommercialProviderMedicalProceduresInfoAdapter,
  );
  getProviderProceduresInfo = this.send(
    endpoints.GET_CARE_PROVIDER_PROCEDURES,
    Costs.CommercialProviderProceduresInfoAdapter,
  );
  getSpecialtyProviderOfficeVisitCost = this.send(
    endpoints.GET_CARE_OFFICE_VISIT_COST,
    Costs.CommercialSpecialtyProviderOfficeVisitCostAdapter,
  );
  providerCostDetail = this.send(endpoints.GET_CARE_COST_DETAIL, Costs.CommercialProviderCostInfoAdapter);

  private readonly sendReview = this.send(
    endpoints.ADD_CARE_PROVIDER_REVIEW,
    Reviews.CommercialProviderAddReviewAdapter,
  );
  private readonly readReviews = this.send(
    endpoints.GET_CARE_PROVIDER_REVIEWS,
    Reviews.CommercialProviderReviewAdapter,
  );
  addProviderReview = this.refreshing(
    (request: AddReviewRequest) => {
      const { formData, ...provider } = request;
      return settleAddition(() => this.sendReview(request), {
        idOf: ({ reviewId }) => String(reviewId),
        list: async () => (await this.readReviews({ providers: [provider] })).flatMap(({ reviews }) => reviews),
        sent: [endpoints.ADD_CARE_PROVIDER_REVIEW, provider, formData],
        toAnswer: (review) =>
          Reviews.hasAnswers(review, formData.answers) && { reviewId: String(review.reviewId), success: true },
      });
    },
    () => [...this.reviewsCaches, this.getProviderRating, this.getProviderReviews],
  );
  getProviderRating = this.keepReviews(
    this.send(endpoints.GET_CARE_PROVIDER_RATING, Reviews.CommercialProviderRatingAdapter),
  );
  getProviderReviewQuestions = this.send(
    endpoints.GET_CARE_REVIEW_QUESTIONS,
    Reviews.CommercialProviderReviewQuestionAdapter,
  );
  getProviderReviews = this.keepReviews(this.readReviews);
  getRateProviderSSO = this.send(endpoints.GET_CARE_RATE_PROVIDER_SSO);
  getReviewPermissions = this.send(endpoints.GET_CARE_REVIEW_PERMISSIONS);
  resetProviderReviewsCache = () => {
    for (const cache of this.reviewsCaches) cache.clearCache();
  };

  getPrimaryCarePhysicianChangeReasons = this.send(
    endpoints.GET_PRIMARY_CARE_PHYSICIAN_CHANGE_REASONS,
    PrimaryCare.CommercialPrimaryCarePhysicianChangeReasonsAdapter,
  );
  getPrimaryCarePhysicianDetails = this.send(
    endpoints.GET_PRIMARY_CARE_PHYSICIAN_DETAILS,
    PrimaryCare.CommercialPrimaryCarePhysicianDetailsAdapter,
  );
  getProviderPrimaryCarePhysicianInfo = this.send(
    endpoints.GET_PROVIDER_PRIMARY_CARE_PHYSICIAN_INFO,
    PrimaryCare.CommercialProviderPrimaryCarePhysicianInfoAdapter,
  );
  modifyPrimaryCarePhysician = this.changing(
    this.send(endpoints.UPDATE_PRIMARY_CARE_PHYSICIAN, PrimaryCare.CommercialModifyPrimaryCarePhysicianAdapter),
    () => ['careTeam'],
    async ({ contractUid, pcpId, selectedMbrUid }) => {
      const request = { defaultContractUid: contractUid, mbrUid: selectedMbrUid };
      const { contracts = [] } = await this.getPrimaryCarePhysicianDetails(request);
      const members = contracts.find((contract) => contract.contractUid === contractUid)?.members ?? [];
      return members.some(({ mcid, pcp }) => mcid === selectedMbrUid && pcp?.id === pcpId) && {};
    },
  );
  private readonly checkPcp = this.send(
    endpoints.VALIDATE_PRIMARY_CARE_PHYSICIAN,
    PrimaryCare.CommercialValidatePrimaryCarePhysicianAdapter,
  );
  validatePrimaryCarePhysician = async (request: PcpChangeRequest) => {
    const { result } = await this.checkPcp(request);
    if (result.errorCode) throw new ValidatePcpError(result.errorCode);
  };

  cancelAppointment = this.changing(
    this.send(endpoints.CANCEL_CARE_APPOINTMENT, Booking.CommercialCancelAppointmentAdapter),
    () => this.appointmentReads,
    ({ appointmentId, mbrUid }) =>
      this.findVisit(mbrUid, ({ id, status }) => id === appointmentId && status === AppointmentStatus.CANCELLED),
  );
  private readonly book = this.send(endpoints.CREATE_CARE_APPOINTMENT, Booking.CommercialCreateAppointmentAdapter);
  /** The back end may still list them as pending. */
  private readonly refusedIds = new Set<string>();
  private readonly findBooked = ({ memberCriteria, providerId, timeslot }: CreateAppointmentRequest) =>
    this.findVisit(
      memberCriteria.mbrUid,
      (visit) =>
        !this.refusedIds.has(visit.id) &&
        isAtTime(visit, timeslot) &&
        visit.timeslot.locationId === timeslot.locationId &&
        String(visit.directoryProvider.id) === String(providerId),
    );
  createAppointment = this.changing(
    async (request: CreateAppointmentRequest) => {
      const answer = await this.book(request);
      if (!isRefused(answer.appointment)) return answer;
      this.refusedIds.add(answer.appointment.id);
      // The time may be taken by the same visit, which the other parent has just booked.
      return (await this.findBooked(request).catch(() => undefined)) ?? answer;
    },
    () => this.appointmentReads,
    this.findBooked,
  );
  getAppointments = this.send(endpoints.GET_CARE_APPOINTMENTS, Booking.CommercialGetAppointmentsAdapter);
  getAppointmentSummary = this.send(
    endpoints.GET_CARE_APPOINTMENT_SUMMARY,
    Booking.CommercialGetAppointmentSummaryAdapter,
  );
  getAvailability = this.send(endpoints.GET_CARE_AVAILABILITY, Booking.CommercialAvailabilityAdapter);
  getBookingRequest = this.refreshing(
    this.send(endpoints.GET_CARE_BOOKING_REQUEST, Booking.CommercialBookingRequestAdapter),
    // Others have booked since the last form was opened.
    () => [this.getAvailability],
  );
  rescheduleAppointment = this.changing(
    this.send(endpoints.RESCHEDULE_CARE_APPOINTMENT, Booking.CommercialRescheduleAppointmentAdapter),
    () => this.appointmentReads,
    ({ appointmentId, mbrUid, timeslot }) =>
      this.findVisit(mbrUid, (visit) => visit.id === appointmentId && isAtTime(visit, timeslot)),
  );
  refreshAppointments = () => {
    for (const read of this.appointmentReads) resourceCache(read).clear();
  };

  trackAction = this.unlessEmulated(
    this.send(endpoints.TRACK_CARE_ACTION, Events.CommercialTrackActionAdapter),
    undefined,
  );
  trackState = this.unlessEmulated(this.send(endpoints.TRACK_CARE_STATE), undefined);
  userAction = this.unlessEmulated(this.send(endpoints.CARE_USER_ACTION, Events.CommercialUserActionAdapter), {
    status: UserActionStatus.INCOMPLETE,
  });

  override get staleAfter() {
    return { appointments: this.appointmentReads, careTeam: [this.getPrimaryCarePhysicianDetails] };
  }

  private get appointmentReads(): Read[] {
    return [this.getAppointments, this.getAppointmentSummary, this.getAvailability];
  }

  private get usesVersion2(): boolean {
    return this.context.features.isEnabled(ProviderFinderFeatures.PROVIDER_DETAIL_V2);
  }

  /** One call: the adapter makes the body and reads the answer. A side that it lacks passes as it is. */
  private send<TRequest, TWire, TResult>(
    endpoint: ServiceEndpoint<TWire>,
    Adapter: Build<RequestSide<TRequest> & ResponseSide<TWire, TResult>>,
  ): (request: TRequest) => Promise<TResult>;
  private send<TWire, TResult>(
    endpoint: ServiceEndpoint<TWire>,
    Adapter: Build<ResponseSide<TWire, TResult>>,
  ): (request?: unknown) => Promise<TResult>;
  private send<TRequest, TWire>(
    endpoint: ServiceEndpoint<TWire>,
    Adapter: Build<RequestSide<TRequest>>,
  ): (request: TRequest) => Promise<TWire>;
  private send<TWire>(endpoint: ServiceEndpoint<TWire>): (request?: unknown) => Promise<TWire>;
  private send(
    endpoint: ServiceEndpoint<never>,
    Adapter?: Build<Partial<RequestSide<never> & ResponseSide<never, unknown>>>,
  ) {
    const adapter = Adapter ? new Adapter(this.context) : {};
    return async (request: never) => {
      const body = adapter.transformRequest ? adapter.transformRequest(request) : request;
      const answer = await this.serviceProvider.callService(endpoint, body);
      return adapter.transformResponse ? adapter.transformResponse(answer) : answer;
    };
  }

  private sendByVersion<TRequest, TWire, TResult>(
    { v1, v2 }: Record<'v1' | 'v2', ServiceEndpoint<TWire>>,
    Adapter: Build<RequestSide<TRequest> & ResponseSide<TWire, TResult>>,
  ) {
    const first = this.send(v1, Adapter);
    const second = this.send(v2, Adapter);
    return (request: TRequest) => (this.usesVersion2 ? second : first)(request);
  }

  private listCodes<TName extends string>(endpoint: ServiceEndpoint<CodeListResponse>, name: TName) {
    const read = this.send(endpoint);
    return async (request?: unknown) =>
      ({ [name]: (await read(request)).codeTypeList }) as { [K in TName]?: CodeName[] };
  }

  private keepReviews<TResult>(read: (request: ProviderRatingRequest) => Promise<TResult>) {
    const cache = new MappedCache<TResult, string>();
    this.reviewsCaches.push(cache);
    return (request: ProviderRatingRequest) => cache.getCachedOrExecute(() => read(request), argumentsKey([request]));
  }

  /** For a change that must not be made twice: `find` looks for it when its answer is lost. */
  private changing<TRequest, TResult>(
    change: (request: TRequest) => Promise<TResult>,
    getStale: () => Holder[],
    find: (request: TRequest) => Promise<TResult | false | undefined>,
  ) {
    return this.refreshing(
      (request: TRequest) => settleWrite(() => change(request), { find: () => find(request), sent: [change, request] }),
      getStale,
    );
  }

  private async findVisit(mbrUid: string, isWanted: (appointment: Appointment) => boolean) {
    const { appointments } = await this.getAppointments({ mbrUid });
    const found = appointments.find(isWanted);
    return found && { appointment: { ...found, startDateTime: found.timeslot.startDateTime } };
  }

  /** The fields are made one after the other, so what a call makes stale is only named once it is made. */
  private refreshing<TRequest, TResult>(change: (request: TRequest) => Promise<TResult>, getStale: () => Holder[]) {
    return (request: TRequest) => refreshAfter(() => change(request), ...getStale());
  }

  /** A representative who looks at an account leaves no trace in it. */
  private unlessEmulated<TRequest, TResult>(report: (request: TRequest) => Promise<TResult>, answer: TResult) {
    return async (request: TRequest) => (this.context.state.memberContext.emulation ? answer : report(request));
  }
}
