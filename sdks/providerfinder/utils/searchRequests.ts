/*
 * Builds the requests for every kind of provider search, each with the words shown over its
 * results. The search functions turn a choice into criteria and pass them to buildSearch, which
 * lays them over a base request made from the member, plan, networks and location. Helpers settle
 * single questions, such as which member number to send or whether to look outside the network.
 * Nothing is sent from here and no state is kept.
 */
import { ProviderFinder } from '@core/models';

import type { ProviderFinderContent } from '../content';
import type { SearchParams } from '../hooks/useSearchParams';
import { BootstrapProductFlag } from '../services/enums';
import type {
  FilterCodesRequest,
  MiscFilter,
  MoreSearchOption,
  Procedure,
  SearchCriteria,
  SearchRequest,
} from '../services/types';
import type { CodeName, LookupSpecialty } from '../services/wire';
import { careOptionsMap, getReturnTypeOfProviderByCategoryCode } from './careOptions';

const {
  BillingType,
  MoreSearchActionType,
  NetworkCoverageType,
  ProcedureProviderCategoryCode,
  ProviderSearchType,
  ProviderTypeCode,
  SearchScenario,
  SearchSource,
} = ProviderFinder;

/** A search with the words that stand over its results. */
export type NamedSearch = SearchRequest & { query: string };

/** What a search takes over from the member and their plan. */
export interface SearchSetting {
  content: Pick<ProviderFinderContent, 'careOptionQueries' | 'searchResults'>;
  includesVirtualProviders: boolean;
  params: SearchParams;
  /** Procedures are searched for by treatment category. */
  usesTreatmentCategories: boolean;
}

/** The member's own number on the contract: each has another. */
export function memberCriteriaOf({ selectedMemberUid, selectedPlan }: SearchParams) {
  // A member who is not on the plan's list gets the plan's own index. Without a plan only the
  // member's id is filled in.
  const member = selectedPlan?.members.find(({ mbrUid }) => mbrUid === selectedMemberUid);
  return {
    contractUid: selectedPlan?.contractUid,
    mbrContractIndex: member?.mbrContractIndex ?? selectedPlan?.mbrContractIndex,
    mbrUid: selectedMemberUid,
  };
}

/** Names the plan whose specialties, areas of expertise or services are asked for. */
export const filterCodesRequestOf = (params: SearchParams): FilterCodesRequest => ({
  ...memberCriteriaOf(params),
  brand: params.brand,
  prefix: params.alphaPrefix,
});

/**
 * The defaults of every search. The scenario and output flags stand unless a caller replaces them.
 */
function baseRequest(params: SearchParams): SearchRequest {
  const { alphaPrefix, brand, location, selectedNetworks, selectedPlan } = params;
  return {
    alphaPrefix,
    location,
    memberCriteria: memberCriteriaOf(params),
    networks: selectedNetworks,
    outputFlags: { includePrimeGroupSearch: true, includeTaxonomy: true },
    scenario: SearchScenario.SPECIALTY,
    searchCriteria: { brandCode: brand, planStateCode: selectedPlan?.underwritingState },
  };
}

export function buildSearch(
  { params }: Pick<SearchSetting, 'params'>,
  query: string,
  searchCriteria: SearchCriteria,
  rest: Omit<SearchRequest, 'searchCriteria'> = {},
): NamedSearch {
  const base = baseRequest(params);
  // Criteria are merged field by field, so brand and state survive. Everything in rest replaces
  // the base value whole: output flags of { includeTaxonomy: true } also remove
  // includePrimeGroupSearch.
  return { ...base, ...rest, query, searchCriteria: { ...base.searchCriteria, ...searchCriteria } };
}

/** Taxonomy codes begin with the field of care. The other fields are medical. */
const FIELDS_OF_CARE: [taxonomy: RegExp, coverageType: string][] = [
  [/^12/, 'DENTAL'],
  [/^152W/, 'VISION'],
  [/^(183|3336)/, 'PHARMACY'],
];

/** A plan that does not cover a field of care has no network for it, so all providers are wanted. */
export function getPlanCareTypes(
  { selectedPlan }: Pick<SearchParams, 'selectedPlan'>,
  taxonomyCodes: readonly string[] = [],
): ProviderFinder.NetworkCoverageType[] | undefined {
  const covered = selectedPlan?.coverages.flatMap(({ coverageTypes }) => coverageTypes);
  // A code such as 1223G0001X yields DENTAL. One that matches no pattern yields nothing, so
  // medical care never triggers the wider search.
  const fields = taxonomyCodes.flatMap((code) => FIELDS_OF_CARE.find(([taxonomy]) => taxonomy.test(code))?.[1] ?? []);
  // One field that is not covered is enough. Without a plan nothing is known about coverage, and
  // the result is undefined.
  return covered && fields.some((field) => !covered.includes(field)) ? [NetworkCoverageType.OUT_NETWORK] : undefined;
}

/** The criteria of a procedure: with its costs for the member, or by treatment category where the plan asks for that. */
export function getProcedureRequest(
  { code, providerCategoryCode }: Pick<Procedure, 'code' | 'providerCategoryCode'>,
  usesTreatmentCategories: boolean,
): Pick<SearchRequest, 'eycProcedureCriteria' | 'outputFlags' | 'procedureCodeCriteria' | 'scenario'> {
  const category = providerCategoryCode.code;
  // Must come before the treatment category check, which would otherwise take dental procedures
  // too. No output flags are returned, so those of the base request stay.
  if (category === ProcedureProviderCategoryCode.DENTAL) {
    return { eycProcedureCriteria: { procedureCode: code }, scenario: SearchScenario.TCC_DENTAL };
  }
  const outputFlags = { includeTaxonomy: true };
  if (usesTreatmentCategories) {
    return {
      outputFlags,
      procedureCodeCriteria: { billingType: BillingType.TCC, code, tccCategoryCd: category },
      scenario: SearchScenario.PROCEDURE_V1,
    };
  }
  return {
    eycProcedureCriteria: {
      procedureCode: code,
      providerCategoryCode: category,
      returnTypeOfProvider: getReturnTypeOfProviderByCategoryCode(category),
    },
    outputFlags,
    scenario: SearchScenario.TCC_MEDICAL,
  };
}

/**
 * The map supplies the criteria and the sort order, the content supplies the title, and both are
 * looked up by the same option.
 */
export function searchCareOption(setting: SearchSetting, careOption: ProviderFinder.GetCareOptionId): NamedSearch {
  const { providerFlags, providerTypeCodes, sortBy, specialtyCategoryList, taxonomies } = careOptionsMap[careOption];
  const criteria = {
    includeVirtualProviders: setting.includesVirtualProviders,
    miscFilter: { providerFlags },
    providerTypeCodes,
    specialtyCategoryCodes: specialtyCategoryList,
    taxonomyCodes: taxonomies,
  };
  return buildSearch(setting, setting.content.careOptionQueries[careOption], criteria, { sortBy });
}

/** Nothing for an option that leads elsewhere. */
export function searchMoreOption(setting: SearchSetting, option: MoreSearchOption): NamedSearch | undefined {
  if (option.actionType !== MoreSearchActionType.SEARCH) return undefined;
  // An option without criteria of its own still searches, under its name.
  const {
    providerTier,
    providerTypeCodes,
    recognitionCodes = [],
    recognitions = [],
    specialtyCategoryCodes,
  } = option.searchCriteria ?? {};
  // The names "quality" with tier 1 become { quality: true, providerTier: '1' }. The tier comes
  // last, so a name cannot override it.
  const recognition: MiscFilter['recognition'] = {
    ...Object.fromEntries(recognitions.map((name) => [name, true])),
    providerTier,
  };
  return buildSearch(setting, option.name ?? '', {
    includeVirtualProviders: setting.includesVirtualProviders,
    miscFilter: { recognition, recognitionCodes },
    providerTypeCodes,
    specialtyCategoryCodes,
  });
}

export function searchSpecialty(setting: SearchSetting, specialty: LookupSpecialty): NamedSearch {
  const { categories, code, name, providerTypes } = specialty;
  const { productFlags = [] } = setting.params.selectedPlan ?? {};
  // Back ends know the chain by either name.
  const hasPharmacyDirectory = [BootstrapProductFlag.RX_CVS, BootstrapProductFlag.RX_HALVEX].some((flag) =>
    productFlags.includes(flag),
  );
  // Next to categories the code is a taxonomy. Without them it is the category and is sent as such
  // below, so it must not be sent twice.
  const taxonomyCodes = categories && code ? [code] : [];
  // A specialty that lists pharmacies along with another type stays in the ordinary scenario, even
  // when the plan has the flag.
  const isPharmacy =
    hasPharmacyDirectory && providerTypes.length === 1 && providerTypes[0] === ProviderTypeCode.PHARMACY;
  // Coverage is judged by the taxonomy alone, so a specialty without categories never asks for
  // providers outside the network.
  const criteria = {
    planCareTypes: getPlanCareTypes(setting.params, taxonomyCodes),
    providerTypeCodes: providerTypes,
    specialtyCategoryCodes: categories ?? [code],
    taxonomyCodes,
  };
  return buildSearch(setting, name, criteria, {
    scenario: isPharmacy ? SearchScenario.SPECIALTY_RX_V2 : SearchScenario.SPECIALTY,
    source: SearchSource.SEARCH_BAR,
  });
}

export function searchProcedure(
  setting: SearchSetting,
  procedure: Procedure,
  smartSearchRequestId: string | undefined,
): NamedSearch {
  // The id links the request to the smart search before it and may be undefined. The procedure
  // itself goes beside the criteria, at the top level of the request.
  const criteria = { isInitialSearch: true, miscFilter: { smartSearchRequestId } };
  return buildSearch(
    setting,
    procedure.name,
    criteria,
    getProcedureRequest(procedure, setting.usesTreatmentCategories),
  );
}

export interface ProvidersLookup {
  lookupQuery: string;
  /** Providers outside the plan's network are wanted too. */
  oonSelected?: boolean;
  searchType: ProviderFinder.ProviderSearchType;
}

export function searchAllProviders(
  setting: SearchSetting,
  { lookupQuery, oonSelected, searchType }: ProvidersLookup,
): NamedSearch {
  // The same text is either a number or a name. The field that does not apply is sent empty, not
  // left out.
  const isNumber = searchType === ProviderSearchType.NATIONAL_PROVIDER_IDENTIFIER;
  const criteria = {
    isInitialSearch: false,
    npi: isNumber ? lookupQuery : '',
    ...(oonSelected && { planCareTypes: [NetworkCoverageType.OUT_NETWORK] }),
    providerName: isNumber ? '' : lookupQuery,
    providerTypeCodes: Object.values(ProviderTypeCode),
  };
  // These flags replace the base ones, so taxonomies are off for this search.
  return buildSearch(setting, lookupQuery, criteria, {
    outputFlags: { includeReviewRatings: true, includeTaxonomy: false, includeVisibilityRules: true },
  });
}

/** Absent where providers of every type are wanted: the search is then about none of them in particular. */
export function getWantedTypes({ searchCriteria }: SearchRequest): string[] | undefined {
  // A search from searchAllProviders lists every type and so gives undefined. Leaving out a single
  // type returns the list.
  const types = searchCriteria?.providerTypeCodes;
  return Object.values(ProviderTypeCode).every((type) => types?.includes(type)) ? undefined : types;
}

/**
 * The key decides which criteria field receives the code, as a list of one.
 */
export function searchService(
  setting: SearchSetting,
  key: 'areaOfExpertiseCodes' | 'officeServiceCodes',
  { code, name }: CodeName,
): NamedSearch {
  const miscFilter = { recognition: { centerOfExcellenceOnly: false } };
  return buildSearch(setting, name, { isInitialSearch: false, miscFilter, [key]: [code] });
}

/**
 * Adds only the title. Which providers qualify is up to the criteria passed in.
 */
export const searchPrimaryCare = (setting: SearchSetting, criteria: SearchCriteria): NamedSearch =>
  buildSearch(setting, setting.content.searchResults.primaryCareProvider, criteria);
