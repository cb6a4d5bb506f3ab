/*
 * Keeps the query shown for an open search in the app's language. On a change of language,
 * `useTranslatedQuery` first looks for the query among the finder's own words and swaps it for its
 * counterpart. Otherwise `findName` asks the back end by the codes of the search, one kind of code
 * after another. The name then goes into the route's parameters, and the search criteria stay as
 * they were.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import type { ProviderFinderContent } from '../content';
import { useProviderFinderContext } from '../ProviderFinderContext';
import type { ProviderFinderService } from '../services/ProviderFinderService';
import type { FilterCodesRequest, SearchRequest } from '../services/types';
import { getProcedureCode } from '../utils/procedureCode';
import type { ResultsSearch } from '../utils/resultsSearch';
import { filterCodesRequestOf } from '../utils/searchRequests';
import { useSearchParams } from './useSearchParams';

/** The finder's own words for a search. */
const ownNames = ({ careOptionQueries, linkedSearch, searchResults }: ProviderFinderContent): string[] => [
  ...Object.values(careOptionQueries),
  linkedSearch.procedure,
  linkedSearch.providers,
  searchResults.primaryCareProvider,
];

async function findProcedure(
  service: ProviderFinderService,
  code: string,
  { medicalCodeCriteria, memberCriteria }: SearchRequest,
): Promise<string | undefined> {
  // The lookup is a text search that can return other procedures too, hence the exact match on the
  // code. Without medical code criteria the promoted procedures are searched, suggested ones
  // first.
  if (medicalCodeCriteria) {
    const contractUid = memberCriteria?.contractUid;
    const { currentProceduralTerminologies: found } = await service.lookupProcedures({ contractUid, searchTerm: code });
    return found.find(({ proceduralCode }) => proceduralCode.code === code)?.proceduralCode.description;
  }
  const { nonSuggestedProcedures = [], suggestedProcedures = [] } = await service.getPromotedProcedures({
    memberCriteria,
  });
  return [...suggestedProcedures, ...nonSuggestedProcedures].find((procedure) => procedure.code === code)?.name;
}

/** The back end's name for what a search is about, if it is about one thing. */
async function findName(
  service: ProviderFinderService,
  search: SearchRequest,
  plan: FilterCodesRequest,
): Promise<string | undefined> {
  const procedure = getProcedureCode(search);
  if (procedure) return findProcedure(service, procedure, search);

  const { areaOfExpertiseCodes, officeServiceCodes, specialtyCategoryCodes, taxonomyCodes } =
    search.searchCriteria ?? {};
  // Only the first code of a search gives it its name: a search for A and B is named after A.
  const has = (codes: readonly string[] | undefined, code: string | undefined) =>
    code !== undefined && codes?.[0] === code;
  if (areaOfExpertiseCodes?.length) {
    const { areasOfExpertiseFilters = [] } = await service.getSearchFiltersAreasOfExpertise(plan);
    return areasOfExpertiseFilters.find(({ code }) => has(areaOfExpertiseCodes, code))?.name;
  }
  if (officeServiceCodes?.length) {
    const { officeServicesFilters = [] } = await service.getSearchFiltersOfficeServices(plan);
    return officeServicesFilters.find(({ code }) => has(officeServiceCodes, code))?.name;
  }
  if (taxonomyCodes?.length) {
    const { providers } = await service.getQuickLinks({ memberCriteria: search.memberCriteria });
    // Quick links are tried first for a taxonomy code. If none starts with the same code, the
    // specialties below are searched, where the code may stand anywhere in the list.
    const link = providers.find((each) => has(taxonomyCodes, each.taxonomyCodes?.[0]));
    if (link) return link.name;
  }
  const { specialtyCategoryList } = await service.getSearchFiltersSpecialties(plan);
  return specialtyCategoryList.find(
    ({ code, taxonomyCodeList }) =>
      has(specialtyCategoryCodes, code) || (taxonomyCodes?.[0] && taxonomyCodeList?.includes(taxonomyCodes[0])),
  )?.name;
}

/** Names the open search anew when the language changes. A provider's name or number stays as the member typed it. */
export function useTranslatedQuery(search: ResultsSearch): void {
  const { content, language, navigation, providerFinderService } = useProviderFinderContext();
  const plan = filterCodesRequestOf(useSearchParams());
  // Remembers the words and the language that the query was last named in; a ref, since updating
  // it need not render anything.
  const named = useRef({ content, language });

  const rename = useEffectEvent(async (signal: AbortSignal) => {
    const { query, searchCriteria, unfiltered } = search;
    const before = ownNames(named.current.content);
    named.current = { content, language };
    if (!query) return;
    // Old and new words are matched by position: a query that was third in the old list becomes
    // the third of the new one. This needs both languages to list their words in the same order. A
    // query that is not among them gives index -1, hence undefined.
    const ownName = ownNames(content)[before.indexOf(query)];
    if (!ownName && (searchCriteria?.providerName || searchCriteria?.npi)) return;
    // A failed lookup counts as no name found.
    const name = ownName ?? (await findName(providerFinderService, search, plan).catch(() => undefined));
    // The language changed again or the screen is gone, so a late answer must not overwrite the
    // query.
    if (signal.aborted) return;
    // Without a name the screen has its own title.
    navigation.setParams({ query: name, unfiltered: unfiltered && { ...unfiltered, query: name } });
  });
  // The first run finds the language unchanged and does nothing, so the query is left alone until
  // a real change.
  useEffect(() => {
    if (named.current.language === language) return undefined;
    const controller = new AbortController();
    void rename(controller.signal);
    return () => controller.abort();
  }, [language]);
}
