import type { Place } from '@core/host';
import type { MemberContext, ProviderFinder } from '@core/models';

import type { FilterAffiliationType } from './constants';
import type {
  Bootstrap,
  BootstrapContract,
  MemberAddress,
  OfficeVisitCost,
  Provider,
  SearchLocation,
  SearchResult,
  Suggestion,
} from './services/types';

type MemberField =
  | 'addresses'
  | 'dateOfBirth'
  | 'firstName'
  | 'gender'
  | 'hcId'
  | 'lastName'
  | 'mbrUid'
  | 'relationship';

export interface PlanMember {
  mbrContractIndex?: string;
  mbrUid: string;
  relationship?: string;
}

/** A plan of the family, with everyone whom it covers. */
export interface PlanRecord extends Omit<BootstrapContract, MemberField | 'brand'> {
  brand: string;
  contractStatus: ProviderFinder.ContractStatus;
  members: PlanMember[];
}

export interface FinderMember {
  addresses: MemberAddress[];
  dateOfBirth?: string;
  firstName: string;
  fullName: string;
  gender?: string;
  hcid: string;
  lastName: string;
  primaryId: string;
  relationship?: string;
}

export interface SearchFilterChoice {
  applied: boolean;
  code: string;
  description?: string;
  name: string;
  /** The categories of the recognition programme have options of their own. */
  options?: { code: string; name: string }[];
}

export interface SearchFilterGroup {
  options: SearchFilterChoice[];
  title: string;
  /** A `SearchFiltersResponseKey`, or the type of a group that the finder adds. */
  type: string;
}

export interface AffiliationChoice {
  id: string;
  isEligibleForHealthSystem?: boolean;
  name: string;
}

/** What the current search is narrowed by. Every new search starts without. */
export interface SearchFilterState {
  appliedCorventaFilters?: { code: string; name: string }[];
  appliedFiltersCount: number;
  /** Set while the filter screen has changes to apply. */
  filterOption?: string;
  officeVisitCostResponse?: OfficeVisitCost;
  otherSearchFilters?: Partial<Record<FilterAffiliationType, AffiliationChoice>>;
  procedureSearchResponse?: SearchResult;
  searchFilters?: SearchFilterGroup[];
  searchToggleFilters?: Partial<Record<'ableToServeAsPcp' | 'acceptsNewPatients' | 'onlineScheduling', boolean>>;
  selectedCareAndCostServiceName?: string;
}

/** What the finder's screens share. It lasts until another family member is chosen for the whole app. */
export interface ProviderFinderState extends SearchFilterState {
  appConfiguration?: Record<string, unknown>;
  /** The answer that plans, members and the first choice of both were taken from. */
  bootstrap?: Bootstrap;
  compareProviders: Provider[];
  /** By plan key. */
  contracts: Partial<Record<string, PlanRecord>>;
  /** The plan keys of each member. */
  contractsByMember: Partial<Record<string, string[]>>;
  /** Keys of the notices that the member has closed. */
  dismissedNotices: readonly string[];
  homeAddressCoordinates?: Place;
  /** The member chooses whom the search is for before the first search. */
  initialMemberSelectionRequired: boolean;
  isCompareMode: boolean;
  isFreeTextSearchEnabled: boolean;
  /** The first place to search around is still being looked for. */
  isLocationPending: boolean;
  memberContext: MemberContext;
  /** By member id. */
  members: Partial<Record<string, FinderMember>>;
  /** The places that the member has chosen, the latest first. */
  recentLocations: SearchLocation[];
  searchCriteriaSuggestions: Suggestion[];
  selectedLocation?: SearchLocation;
  selectedMemberUid?: string;
  /** The key of a plan in `contracts`. */
  selectedPlan?: string;
  /** The notice of a search in the member's own words. */
  showFreeTextSearchNotice: boolean;
  showQuickLinksAlert: boolean;
  /** Only known of a member without a plan. */
  terminatedContractFeatures?: ProviderFinder.TavrinFeatures[];
}

export const getSelectedPlan = ({
  contracts,
  selectedPlan,
}: Pick<ProviderFinderState, 'contracts' | 'selectedPlan'>): PlanRecord | undefined =>
  selectedPlan === undefined ? undefined : contracts[selectedPlan];

/** Merged into the state when a search starts, so that it inherits nothing from the one before. */
export const noSearchFilters: SearchFilterState = {
  appliedCorventaFilters: undefined,
  appliedFiltersCount: 0,
  filterOption: undefined,
  officeVisitCostResponse: undefined,
  otherSearchFilters: undefined,
  procedureSearchResponse: undefined,
  searchFilters: undefined,
  searchToggleFilters: undefined,
  selectedCareAndCostServiceName: undefined,
};

/** Merged into the state when another search opens: what was picked to compare belongs to the old results. */
export const newSearch = {
  ...noSearchFilters,
  compareProviders: [],
  isCompareMode: false,
  showFreeTextSearchNotice: true,
};

export function initialFinderState(
  appState: Pick<ProviderFinderState, 'memberContext'>,
  initialMemberSelectionRequired: boolean,
): ProviderFinderState {
  return {
    ...appState,
    ...newSearch,
    contracts: {},
    contractsByMember: {},
    dismissedNotices: [],
    initialMemberSelectionRequired,
    isFreeTextSearchEnabled: false,
    isLocationPending: true,
    members: {},
    recentLocations: [],
    searchCriteriaSuggestions: [],
    showQuickLinksAlert: true,
  };
}
