import { ProviderFinder } from '@core/models';

import { FilterAffiliationType } from '../constants';
import type { MiscFilter, SearchCriteria, SearchRequest } from '../services/types';
import type { SearchFilterOptions } from '../services/wire';
import type { SearchFilterChoice, SearchFilterGroup, SearchFilterState } from '../state';

const { isKeySearchRecognitionFilter, isProfileFilter, isRadioButtonFilter } = ProviderFinder;

/** The distances to choose from, one for each step of the slider. */
export const MILES = [2, 5, 10, 20, 30, 50, 75, 100];

export const keyFilterFields = ['ableToServeAsPcp', 'acceptsNewPatients', 'onlineScheduling'] as const;
export type KeyFilterField = (typeof keyFilterFields)[number];
export const isKeyFilterField = (name: string): name is KeyFilterField =>
  keyFilterFields.some((field) => field === name);

export const CARE_AND_COST_OPTIONS_FILTER_TYPE = 'careAndCostOptions';
const PROFILE = 'profile';
const CORVENTA = 'corventaCodes';
const RECOGNITIONS = ['keyRecognitionCodes', 'recognitionCodes'];
/** What is chosen from these has a place of its own in a search. */
const PLACED_GROUPS = [CARE_AND_COST_OPTIONS_FILTER_TYPE, CORVENTA, PROFILE, ...RECOGNITIONS];

/** Lower ranks come first. */
const ranks: Partial<Record<string, number>> = {
  genderCodes: 0,
  specialtyCategoryCodes: 1,
  taxonomyCodes: 2,
  [PROFILE]: 3,
  providerTypeCodes: 4,
  languageCodes: 5,
  ethnicityCodes: 6,
  adaAccessibilityCodes: 8,
  areaOfExpertiseCodes: 9,
  officeFeatureCodes: 10,
  officeServiceCodes: 11,
  visionServiceCodes: 12,
  recognitionCodes: 13,
  [CORVENTA]: 14,
  cmeDesignationCodes: 15,
  planCareTypes: 16,
  [CARE_AND_COST_OPTIONS_FILTER_TYPE]: 17,
  dispenseTypeCode: 1000,
  pharmacyFeatures: 1001,
  pharmacyLevel: 1002,
};

export const isCorventaFilter = (type: string) => type === CORVENTA;
export const isProfileGroup = ({ type }: SearchFilterGroup) => isProfileFilter(type);
export const isRadioFilter = (type: string) => isRadioButtonFilter(type) || type === CARE_AND_COST_OPTIONS_FILTER_TYPE;

export function insertProfileFilter(
  groups: SearchFilterGroup[],
  include: boolean,
  profileGroup: SearchFilterGroup,
): SearchFilterGroup[] {
  if (!include) return groups;
  const profileRank = ranks[PROFILE] ?? 0;
  const next = groups.findIndex(
    ({ type }) => !isKeySearchRecognitionFilter(type) && (ranks[type] ?? profileRank) > profileRank,
  );
  const position = next === -1 ? groups.length : next;
  return [...groups.slice(0, position), profileGroup, ...groups.slice(position)];
}

interface FilterSource {
  /** What the filters have narrowed so far. */
  current?: SearchFilterGroup[];
  /** What the last answer can be narrowed by. */
  offered: SearchFilterOptions;
  /** The search before any filter. What it asks for by itself is no filter of it. */
  search: SearchRequest;
  serviceNames?: string[];
  titles: Partial<Record<string, string>>;
}

const isChosenBySearch = (type: string, { searchCriteria }: SearchRequest) => {
  const own: unknown = new Map(Object.entries(searchCriteria ?? {})).get(type);
  const isAnyType = type === 'providerTypeCodes' && Array.isArray(own) && own.length > 1;
  return Array.isArray(own) && own.length > 0 && !isAnyType;
};

/** The groups of the filter screens, from what an answer offers. Choices that it no longer offers can be taken back. */
export function getFilterGroups({ current = [], offered, search, serviceNames = [], titles }: FilterSource) {
  function toGroup(type: string, options: SearchFilterChoice[]): SearchFilterGroup[] {
    const chosen = current.find((group) => group.type === type)?.options.filter(({ applied }) => applied) ?? [];
    const isChosen = ({ code }: { code: string }) => chosen.some((choice) => choice.code === code);
    const gone = chosen.filter(({ code }) => !options.some((option) => option.code === code));
    const all = [...options.map((option) => ({ ...option, applied: isChosen(option) })), ...gone];
    return all.length > 0 ? [{ options: all, title: titles[type] ?? type, type }] : [];
  }
  const groups = Object.entries(offered)
    .filter(([type]) => !isKeyFilterField(type) && !isChosenBySearch(type, search))
    .flatMap(([type, options]) =>
      toGroup(
        type,
        options.map((option) => ({ ...option, applied: false })),
      ),
    )
    .sort((a, b) => (ranks[a.type] ?? -1) - (ranks[b.type] ?? -1));
  const services = serviceNames.map((name) => ({ applied: false, code: name, name }));
  const [profile] = groups.filter(isProfileGroup);
  const others = [
    ...groups.filter((group) => !isProfileGroup(group)),
    ...toGroup(CARE_AND_COST_OPTIONS_FILTER_TYPE, services),
  ];
  return profile ? insertProfileFilter(others, true, profile) : others;
}

/** Key recognitions stand among the key filters. */
export const isListed = ({ type }: SearchFilterGroup) => !isKeySearchRecognitionFilter(type);

const getChosenGroups = ({ searchFilters = [] }: SearchFilterState): SearchFilterGroup[] =>
  searchFilters.map((group) => ({ ...group, options: group.options.filter(({ applied }) => applied) }));

/** What is chosen, in the order of the groups. A code that stands in two groups counts once. */
export function getAppliedFilters(state: SearchFilterState) {
  const taken = new Set<string>();
  const appliedMoreFilters = getChosenGroups(state).flatMap((group) => {
    const options = group.options.filter(({ code }) => !taken.has(code));
    for (const { code } of options) taken.add(code);
    return options.length > 0 ? [{ ...group, options }] : [];
  });
  const appliedToggleFilters = keyFilterFields.filter((field) => state.searchToggleFilters?.[field] === true);
  const affiliations = Object.values(state.otherSearchFilters ?? {}).filter((choice) => choice?.id);
  return {
    appliedCount:
      taken.size +
      appliedToggleFilters.length +
      affiliations.length +
      (state.appliedCorventaFilters?.length ?? 0) +
      (state.selectedCareAndCostServiceName ? 1 : 0),
    appliedMoreFilters,
    appliedToggleFilters,
  };
}

function getMiscFilter(base: MiscFilter | undefined, state: SearchFilterState, chosen: SearchFilterGroup[]) {
  const codesOf = (types: readonly string[]) =>
    chosen.filter(({ type }) => types.includes(type)).flatMap(({ options }) => options.map(({ code }) => code));
  const corventaCodes = state.appliedCorventaFilters?.map(({ code, name }) => `${code}_${name}`);
  return {
    ...base,
    providerFlags: [...(base?.providerFlags ?? []), ...codesOf([PROFILE])],
    recognition: { ...base?.recognition, ...(corventaCodes?.length && { corventaCodes }) },
    // Some stand among the key filters as well.
    recognitionCodes: [...new Set([...(base?.recognitionCodes ?? []), ...codesOf(RECOGNITIONS)])],
  };
}

/** The search with everything that the member has chosen to narrow it by. */
export function narrowSearch<T extends SearchRequest>(search: T, state: SearchFilterState): T {
  const { appliedToggleFilters } = getAppliedFilters(state);
  // Groups have codes of their own: an office's feature can have the code of a language.
  const chosen = getChosenGroups(state).filter(({ options }) => options.length > 0);
  const { otherSearchFilters = {}, searchToggleFilters } = state;
  const base = search.searchCriteria;
  const codes = chosen
    .filter(({ type }) => !PLACED_GROUPS.includes(type))
    .map(({ options, type }) => [type, options.map(({ code }) => code)]);
  const searchCriteria: SearchCriteria = {
    ...base,
    ...Object.fromEntries(codes),
    ...(searchToggleFilters?.ableToServeAsPcp && { ableToServeAsPcp: true }),
    ...(appliedToggleFilters.includes('acceptsNewPatients') && { acceptingNewPatients: true }),
    ...(appliedToggleFilters.includes('onlineScheduling') && { onlineScheduling: true }),
    hospitalAffiliationId: otherSearchFilters[FilterAffiliationType.Hospital]?.id,
    miscFilter: getMiscFilter(base?.miscFilter, state, chosen),
    physicianAssociationId: otherSearchFilters[FilterAffiliationType.Group]?.id,
    primeGroupId: otherSearchFilters[FilterAffiliationType.YourMedicalGroup]?.id ?? base?.primeGroupId,
  };
  return { ...search, searchCriteria };
}

/** The wish for no medical group in particular. It is a choice, so the member's own group does not come back. */
export const noPreference = { id: '', name: '' };
