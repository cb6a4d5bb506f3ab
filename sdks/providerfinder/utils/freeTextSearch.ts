import { ProviderFinder } from '@core/models';

import type { SearchParams } from '../hooks/useSearchParams';
import type { SearchLocation, SearchRequest, Suggestion, SuggestionLocation } from '../services/types';
import { getReturnTypeOfProviderByCategoryCode } from './careOptions';
import { buildSearch, getPlanCareTypes, type NamedSearch } from './searchRequests';

const { ProcedureProviderCategoryCode, SearchScenario, SuggestionItemType, SuggestionLocationType } = ProviderFinder;

/** The place that a question names. */
export function getFreeTextSearchLocation(place: SuggestionLocation): SearchLocation {
  const { city, county, displayName = '', latitude, locationType, longitude, state, zipCode } = place;
  const known = { latitude, longitude, name: displayName, state };
  switch (locationType) {
    case SuggestionLocationType.COUNTY:
      return { ...known, county };
    case SuggestionLocationType.CITY:
      return { ...known, city };
    case SuggestionLocationType.DEFAULT:
    case SuggestionLocationType.ZIP:
      return { ...known, name: zipCode ?? '', zipCode };
    default:
      return known;
  }
}

/** Nothing where the words name no place and the back end has assumed one. */
export const getNamedPlace = (place: SuggestionLocation) =>
  place.locationType === SuggestionLocationType.DEFAULT ? undefined : getFreeTextSearchLocation(place);

/** The best first: what is named as the words are. Of several with one name, the first is left. */
export function rankSuggestions(suggestions: readonly Suggestion[], words: string): Suggestion[] {
  const byText = new Map([...suggestions].reverse().map((suggestion) => [suggestion.text, suggestion]));
  const named = byText.get(words);
  const others = suggestions.filter((suggestion) => suggestion !== named && byText.get(suggestion.text) === suggestion);
  return named ? [named, ...others] : others;
}

function getProcedureCriteria({ procedureDetails, type }: Suggestion): SearchRequest | undefined {
  const { code, metadata } = procedureDetails;
  if (!code) return undefined;
  const category = metadata?.providerCategoryCode ?? ProcedureProviderCategoryCode.PROFESSIONAL;
  const procedure = { procedureCode: code, providerCategoryCode: category };
  if (type === SuggestionItemType.MEDICAL_CODE) {
    return {
      medicalCodeCriteria: { billingType: metadata?.procedureBillingType, code },
      scenario: SearchScenario.CPT_MEDICAL,
    };
  }
  if (type !== SuggestionItemType.TREATMENT_CATEGORY_CODE) return undefined;
  if (category === ProcedureProviderCategoryCode.DENTAL) {
    return { eycProcedureCriteria: procedure, scenario: SearchScenario.TCC_DENTAL };
  }
  const returnTypeOfProvider = getReturnTypeOfProviderByCategoryCode(category);
  return { eycProcedureCriteria: { ...procedure, returnTypeOfProvider }, scenario: SearchScenario.TCC_MEDICAL };
}

/** The search for a suggested procedure, or nothing if the suggestion is another. */
export function searchSuggestedProcedure(
  params: SearchParams,
  suggestion: Suggestion,
  distance?: number,
): NamedSearch | undefined {
  const criteria = getProcedureCriteria(suggestion);
  const { alphaPrefix, brand, location, selectedMemberUid, selectedPlan } = params;
  return (
    criteria && {
      alphaPrefix,
      location: { ...location, distance },
      memberCriteria: { contractUid: selectedPlan?.contractUid, mbrUid: selectedMemberUid },
      pageNumber: 1,
      query: suggestion.text,
      searchCriteria: { brandCode: brand, isInitialSearch: true, planStateCode: selectedPlan?.underwritingState },
      ...criteria,
    }
  );
}

/** The search for any other suggestion: a specialty, a pharmacy or a provider. */
export function searchSuggestedProviders(params: SearchParams, { criteria, text, type }: Suggestion): NamedSearch {
  const { acceptingNewPatients, genderCodes, languages, providerName, providerTypeCodes } = criteria;
  const isPharmacy = type === SuggestionItemType.RETAIL_PHARMACY;
  return buildSearch(
    { params },
    text,
    {
      acceptingNewPatients,
      genderCodes,
      languageCodes: languages,
      planCareTypes: getPlanCareTypes(params, criteria.taxonomies),
      providerName,
      providerTypeCodes,
      specialtyCategoryCodes: criteria.specialtyCategories,
      taxonomyCodes: criteria.taxonomies,
    },
    { scenario: isPharmacy ? SearchScenario.SPECIALTY_RX_V2 : SearchScenario.SPECIALTY },
  );
}
