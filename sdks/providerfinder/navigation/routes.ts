import type { NavigatorScreenParams } from '@react-navigation/native';

import type { NavConfig } from '@core/host';
import { AppUrl, type ProviderFinder } from '@core/models';
import type { HealthSystem } from '@sdks/careteam/contract';

import type { FilterAffiliationType, ProviderInformationType } from '../constants';
import type {
  AlertsRequest,
  Appointment,
  DisclaimersRequest,
  ListedProvider,
  MemberCriteria,
  OfficeVisitCost,
  PcpContract,
  PcpMember,
  ProcedureContent,
  Provider,
  ProviderAffiliationsRequest,
  ProviderLocationsRequest,
  ProviderPlansRequest,
  SearchRequest,
  TaxonomyCodes,
} from '../services/types';
import type { CostInfo, EycCostInfo, PcpChangeReason, Recognition, ReviewRating } from '../services/wire';

export enum Screen {
  // Landing
  FIND_CARE = 'FIND_CARE',
  GET_CARE_NOW = 'GET_CARE_NOW',
  CHANGE_LOCATION_CITY_ZIP = 'CHANGE_LOCATION_CITY_ZIP',
  CHANGE_LOCATION_STREET_ADDRESS = 'CHANGE_LOCATION_STREET_ADDRESS',
  DISCLAIMER = 'FIND_CARE_DISCLAIMER',

  // Search entry and notices
  FREE_TEXT_SEARCH_FEEDBACK = 'FREE_TEXT_SEARCH_FEEDBACK',
  TUNDREL_PROCEDURES = 'TUNDREL_PROCEDURES',
  VIEW_ALL_PROGRAMS = 'VIEW_ALL_PROGRAMS',
  MESSAGES_AND_NOTICES = 'MESSAGES_AND_NOTICES',

  // Results
  SEARCH_RESULTS = 'FIND_CARE_SEARCH_RESULTS',
  SEARCH_FILTERS = 'SEARCH_FILTERS',
  VIEW_ALL_FILTERS = 'VIEW_ALL_FILTERS',
  ADD_FILTER = 'ADD_FILTER',
  AFFILIATION_FILTER = 'AFFILIATION_FILTER',
  PRIME_GROUP_FILTER = 'PRIME_GROUP_FILTER',
  SORT_BY = 'SORT_BY',
  COMPARE_PROVIDERS = 'COMPARE_PROVIDERS',

  // Provider details
  /** Also stands for the details that lie over another screen, where a screen is asked for. */
  VELTRACE_PROVIDER_DETAIL = 'VELTRACE_PROVIDER_DETAIL',
  PROVIDER_INFORMATION = 'PROVIDER_INFORMATION',
  PROVIDER_AFFILIATIONS_FILTER = 'PROVIDER_AFFILIATIONS_FILTER',
  PROVIDER_AFFILIATIONS_SORT = 'PROVIDER_AFFILIATIONS_SORT',
  PROVIDER_LOCATIONS = 'PROVIDER_LOCATIONS',
  PROVIDER_REVIEWS_LIST = 'PROVIDER_REVIEWS_LIST',
  ADD_REVIEW = 'ADD_REVIEW',
  RATINGS_TERMS_OF_USE = 'RATINGS_TERMS_OF_USE',
  COST_INFORMATION = 'COST_INFORMATION',
  PROVIDER_COST_INFORMATION = 'PROVIDER_COST_INFORMATION',

  // Appointments
  MANAGE_APPOINTMENTS = 'MANAGE_APPOINTMENTS',
  APPOINTMENT_DETAILS = 'APPOINTMENT_DETAILS',

  // Care team and primary doctor
  MY_CARETEAM = 'MY_CARETEAM',
  HEALTH_SYSTEM = 'HEALTH_SYSTEM',
  ASSIGN_PCP = 'ASSIGN_PCP',
  PCP_SELECT_PLAN = 'PCP_SELECT_PLAN',
  PCP_SELECT_MEMBER = 'PCP_SELECT_MEMBER',
  PCP_SELECT_PCPID = 'PCP_SELECT_PCPID',
  PCP_SELECT_CHANGE_REASON = 'PCP_SELECT_CHANGE_REASON',
  REVIEW_PCP_UPDATE = 'REVIEW_PCP_UPDATE',
}

type SearchDeeplinkParam =
  | 'addressId'
  | 'city'
  | 'cptCode'
  | 'deeplinkFilters'
  | 'gender'
  | 'hideChat'
  | 'languages'
  | 'latitude'
  | 'longitude'
  | 'lookupQuery'
  | 'mbrUid'
  | 'npi'
  | 'pcpId'
  | 'pcpOnly'
  | 'procedureCode'
  | 'providerId'
  | 'providerName'
  | 'providerTypeCode'
  | 'providerTypeCodes'
  | 'query'
  | 'recordId'
  | 'specialtyCode'
  | 'state'
  | 'taxonomies'
  | 'virtualOnly'
  | 'zipCode';

/** The search or place that a link asks for. It comes as text, and a list of one as its only entry. */
export type SearchDeeplinkParams = Partial<Record<SearchDeeplinkParam, string | string[]>>;

export interface DisclaimerInputs extends DisclaimersRequest {
  /** Shows the first disclaimer, cut to a few lines. */
  viewPartial?: boolean;
}

export interface AlertInputs {
  messages?: ProviderFinder.AlertId[];
  /** Wins over `screen`. */
  page?: AlertsRequest['screen'];
  procedureCode?: string;
  providerFlags?: string[];
  providerTypeCodes?: string[];
  providers?: Provider[];
  /** Whose page the alerts are for, where it is not the screen that shows them. */
  screen?: string;
  staticMessages?: ProviderFinder.AlertId[];
  taxonomies?: string[];
}

export interface ProviderDetailsParams {
  /** What the search was about that found the provider. */
  costEstimateInfo?: { procedureCode?: string };
  provider: ListedProvider;
  searchScenario?: ProviderFinder.SearchScenario;
}

/** Each kind of information reads its own field. */
export interface ProviderInformationParams {
  /** The code of a provider type, or "ALL". */
  affiliationsProviderTypeFilter?: string;
  affiliationsRequest?: ProviderAffiliationsRequest;
  affiliationsSortBy?: ProviderFinder.AffiliationsSort;
  /** The code of a specialty, or "ALL". */
  affiliationsSpecialityTypeFilter?: string;
  countiesServiced?: string[];
  healthWiseRequest?: TaxonomyCodes;
  informationType: ProviderInformationType;
  /** Each is a state, a blank, a hyphen, a blank and a number. */
  licenseNumbers?: string[];
  pharmacyFeatures?: string[];
  providerPlansRequest?: ProviderPlansRequest;
  providerProcedure?: ProcedureContent;
  recognitions?: Recognition[];
  reviewRatings?: ReviewRating;
  services?: string[];
  statesServiced?: string[];
}

export interface CostInformationParams {
  addrKey?: string;
  billingType?: ProviderFinder.BillingType;
  costInfo?: CostInfo;
  eycCostInfo?: EycCostInfo;
  memberCriteria: MemberCriteria;
  officeVisitCostInfo?: CostInfo;
  pcpIndicator?: ProviderFinder.OfficeVisitCostProviderCategory;
  pdtStrKey?: string;
  procedureCode: string;
  providerKey: string;
  serviceNames?: string[];
  stateCode?: string;
}

export interface PcpIdEntry {
  affiliationNames: string[];
  /** Where the coming plan has others. */
  futureAffiliationNames?: string[];
  pcpId: string;
  planName: string;
}

/** The steps that make a provider someone's primary doctor. They are a stack of their own, on `ASSIGN_PCP`. */
export type AssignPcpParamList = {
  [Screen.PCP_SELECT_PLAN]: undefined;
  [Screen.PCP_SELECT_MEMBER]: undefined;
  [Screen.PCP_SELECT_PCPID]: { pcpIds: Record<string, PcpIdEntry> };
  [Screen.PCP_SELECT_CHANGE_REASON]: { changeReasons: PcpChangeReason[] };
  [Screen.REVIEW_PCP_UPDATE]:
    | {
        provider: Provider;
        selectedChangeReason: PcpChangeReason;
        selectedMember: PcpMember;
        selectedPcpId: PcpIdEntry;
        selectedPlan: PcpContract;
      }
    | undefined;
};

export type ProviderFinderParamList = {
  // Landing
  [Screen.FIND_CARE]: SearchDeeplinkParams | undefined;
  [Screen.GET_CARE_NOW]: undefined;
  [Screen.CHANGE_LOCATION_CITY_ZIP]: undefined;
  [Screen.CHANGE_LOCATION_STREET_ADDRESS]: undefined;
  [Screen.DISCLAIMER]: DisclaimerInputs;

  // Search entry and notices
  [Screen.FREE_TEXT_SEARCH_FEEDBACK]: undefined;
  [Screen.TUNDREL_PROCEDURES]: undefined;
  [Screen.VIEW_ALL_PROGRAMS]: undefined;
  [Screen.MESSAGES_AND_NOTICES]: AlertInputs & { name: string; tabPriority: ProviderFinder.AlertType };

  // Results
  [Screen.SEARCH_RESULTS]: SearchRequest & {
    /** The member has just answered the questions about the search. */
    showBannerAlert?: boolean;
    /** The search as it was before the member narrowed it. */
    unfiltered?: SearchRequest;
  };
  [Screen.SEARCH_FILTERS]: SearchRequest & {
    isPrimeGroupSearch: boolean;
    officeVisitCostResponse?: OfficeVisitCost;
    searchCacheKey: string;
    totalRecords: number;
    unfiltered?: SearchRequest;
  };
  [Screen.VIEW_ALL_FILTERS]: SearchRequest & { isPrimeGroupSearch: boolean };
  [Screen.ADD_FILTER]: { filterType: string };
  [Screen.AFFILIATION_FILTER]: SearchRequest & { filterType: FilterAffiliationType };
  [Screen.PRIME_GROUP_FILTER]: SearchRequest;
  [Screen.SORT_BY]: SearchRequest & {
    sortOptions?: (string | { code: string; label: string })[];
    unfiltered?: SearchRequest;
  };
  [Screen.COMPARE_PROVIDERS]: undefined;

  // Provider details
  [Screen.VELTRACE_PROVIDER_DETAIL]: ProviderDetailsParams;
  [Screen.PROVIDER_INFORMATION]: ProviderInformationParams;
  [Screen.PROVIDER_AFFILIATIONS_FILTER]: Pick<
    ProviderInformationParams,
    'affiliationsProviderTypeFilter' | 'affiliationsSpecialityTypeFilter'
  > & { affiliationsRequest: ProviderAffiliationsRequest };
  [Screen.PROVIDER_AFFILIATIONS_SORT]: { affiliationsSortBy: ProviderFinder.AffiliationsSort };
  [Screen.PROVIDER_LOCATIONS]: { request: ProviderLocationsRequest };
  [Screen.PROVIDER_REVIEWS_LIST]: {
    addressIdentifier?: string;
    brand?: string;
    prefix?: string;
    providerCategoryCode?: string;
    providerIdentifier: string;
    reviewRatings?: ReviewRating;
  };
  [Screen.ADD_REVIEW]: { provider: Provider };
  [Screen.RATINGS_TERMS_OF_USE]: undefined;
  [Screen.COST_INFORMATION]: CostInformationParams;
  [Screen.PROVIDER_COST_INFORMATION]: Pick<CostInformationParams, 'eycCostInfo' | 'officeVisitCostInfo'>;

  // Appointments
  [Screen.MANAGE_APPOINTMENTS]: { mbrUid?: string } | undefined;
  /** `mbrUid` is whose list it was opened from. */
  [Screen.APPOINTMENT_DETAILS]: { appointment: Appointment; mbrUid: string };

  // Care team and primary doctor
  /** The provider is one whose details were opened over the team. Whatever leads to the team itself names none. */
  [Screen.MY_CARETEAM]: { providerId?: string } | undefined;
  [Screen.HEALTH_SYSTEM]: { healthSystem: HealthSystem };
  /** Where there is nothing to choose, plan and member come along, and the first steps are left out. */
  [Screen.ASSIGN_PCP]: NavigatorScreenParams<AssignPcpParamList> & {
    provider: Provider;
    selectedMember?: PcpMember;
    selectedPlan?: PcpContract;
  };
};

/** Each screen that a link opens has a line here. */
export const providerFinderNavConfig: NavConfig = {
  screens: {
    [Screen.FIND_CARE]: AppUrl.FIND_CARE_SEARCH,
    [Screen.MANAGE_APPOINTMENTS]: AppUrl.MANAGE_APPOINTMENTS,
    [Screen.MY_CARETEAM]: AppUrl.CARE_TEAM,
    [Screen.TUNDREL_PROCEDURES]: AppUrl.VELTRACE_TUNDREL_PROCEDURES,
  },
};
