/*
 * Turns the codes of a link into a named search, along one of three paths: procedure, medical
 * code, or specialty. Each path asks the service for what the link lacks, mostly a name, and a
 * failed lookup falls back to a general title instead of stopping the search. All paths end in
 * buildSearch with the same setting, in which a given location has replaced the one in the params.
 */
import { ProviderFinder } from '@core/models';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { SearchLocation } from '../services/types';
import type { SearchLink } from '../utils/searchLink';
import {
  buildSearch,
  filterCodesRequestOf,
  getPlanCareTypes,
  getProcedureRequest,
  memberCriteriaOf,
  type NamedSearch,
  type SearchSetting,
} from '../utils/searchRequests';
import type { SearchParams } from './useSearchParams';

const { BillingType, ProcedureProviderCategoryCode, SearchScenario } = ProviderFinder;

/** A name is worth a call, but not an error. */
const orNothing = <T>(call: Promise<T>): Promise<T | undefined> => call.catch(() => undefined);

/** Turns a link into a search. Links hold codes, whose names the back end knows. */
export function useLinkedSearch() {
  const {
    content: { linkedSearch: titles },
    providerFinderService: service,
  } = useProviderFinderContextOnly();

  async function searchProcedure(setting: SearchSetting, code: string, query?: string): Promise<NamedSearch> {
    const memberCriteria = memberCriteriaOf(setting.params);
    // The two calls do not depend on each other and run together. The promoted procedures serve
    // only to find a name, so a query makes them needless, but the contract's procedures are still
    // read for the provider category.
    const [covered, promoted] = await Promise.all([
      orNothing(service.getContractProcedures({ contractUid: memberCriteria.contractUid })),
      query ? undefined : orNothing(service.getPromotedProcedures({ memberCriteria })),
    ]);
    const category = covered?.procedures.find(({ procedure }) => procedure === code)?.providerCategory;
    const known = [...(promoted?.suggestedProcedures ?? []), ...(promoted?.nonSuggestedProcedures ?? [])];
    // A category counts only if it is one of the known codes. An unknown one, a procedure that is
    // not listed, and a failed call all end as PROFESSIONAL.
    const providerCategoryCode = {
      code:
        Object.values(ProcedureProviderCategoryCode).find((one) => one === category) ??
        ProcedureProviderCategoryCode.PROFESSIONAL,
    };
    return buildSearch(
      setting,
      query ?? known.find((procedure) => procedure.code === code)?.name ?? titles.procedure,
      { isInitialSearch: true },
      getProcedureRequest({ code, providerCategoryCode }, setting.usesTreatmentCategories),
    );
  }

  async function searchMedicalCode(setting: SearchSetting, code: string, query?: string): Promise<NamedSearch> {
    const contractUid = setting.params.selectedPlan?.contractUid;
    // The lookup only supplies a title, so a link with a query skips it.
    const found = query ? undefined : await orNothing(service.lookupProcedures({ contractUid, searchTerm: code }));
    const name = found?.currentProceduralTerminologies.find(({ proceduralCode }) => proceduralCode.code === code);
    return buildSearch(
      setting,
      query ?? name?.proceduralCode.description ?? titles.procedure,
      { isInitialSearch: true },
      { medicalCodeCriteria: { billingType: BillingType.CPT, code }, scenario: SearchScenario.CPT_MEDICAL },
    );
  }

  /** The code of a link is that of a category or of one of its specialties. */
  async function findSpecialty(link: SearchLink, params: SearchParams) {
    // The specialty code goes before the first taxonomy. With neither, no call is made and the
    // search gets no codes from here.
    const code = link.specialtyCode ?? link.taxonomies[0];
    if (!code) return undefined;
    const found = await orNothing(service.getSearchFiltersSpecialties(filterCodesRequestOf(params)));
    const list = found?.specialtyCategoryList ?? [];
    const isTaxonomy = (taxonomy: string) =>
      list.some(({ taxonomyCodeList = [] }) => taxonomyCodeList.includes(taxonomy));
    const name = list.find((one) => one.code === code || one.taxonomyCodeList?.includes(code))?.name;
    // A link's specialty code may in fact be a taxonomy, and the loaded list decides which. If
    // some category lists it, it goes to the front of taxonomyCodes and specialtyCategoryCodes
    // stays empty; otherwise, also when the list failed to load, it is sent as a category code.
    const own = link.specialtyCode ? [link.specialtyCode] : [];
    return {
      name,
      specialtyCategoryCodes: own.filter((one) => !isTaxonomy(one)),
      taxonomyCodes: [...own.filter(isTaxonomy), ...link.taxonomies],
    };
  }

  // The order sets which title wins: a primary care link that is also virtual is titled as primary
  // care. Undefined lets the caller use the specialty's name.
  function titleOf({ isPrimaryCare, isVirtual, query }: SearchLink, { content }: SearchSetting) {
    if (query) return query;
    if (isPrimaryCare) return content.searchResults.primaryCareProvider;
    if (isVirtual) return content.careOptionQueries[ProviderFinder.GetCareOptionId.VIRTUAL_CARE];
    return undefined;
  }

  return async function buildLinkedSearch(
    setting: SearchSetting,
    link: SearchLink,
    location: SearchLocation | undefined,
  ): Promise<NamedSearch> {
    const here = location ? { ...setting, params: { ...setting.params, location } } : setting;
    // The first code present decides the path, so a link with both a procedure code and a CPT code
    // is searched by procedure. The link's other criteria are used only on the last path.
    if (link.procedureCode) return searchProcedure(here, link.procedureCode, link.query);
    if (link.cptCode) return searchMedicalCode(here, link.cptCode, link.query);
    const specialty = await findSpecialty(link, here.params);
    const { name, ...codes } = specialty ?? {};
    // Later entries win: codes found for the specialty replace fields of the same name in the
    // link's criteria, and the setting decides about virtual providers whatever the link says.
    return buildSearch(here, titleOf(link, here) ?? name ?? titles.providers, {
      ...link.criteria,
      ...codes,
      includeVirtualProviders: here.includesVirtualProviders,
      planCareTypes: getPlanCareTypes(here.params, specialty?.taxonomyCodes),
    });
  };
}
