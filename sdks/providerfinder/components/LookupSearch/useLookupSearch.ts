/*
 * Runs the lookup for a settled query and turns the answer into sections whose items know where
 * they lead. The form of the query decides what is asked: ten digits mean a provider number, five
 * digits may also mean a medical code, and anything else is searched as words. Most presses go
 * through `navigateToSearchResults`, while a specialty must first pass an eligibility check. The
 * drawer's context receives the transportation states on the way.
 */
import { startTransition, useEffect, useState } from 'react';

import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import { ProviderFinder } from '@core/models';
import { useAsyncResource, useAsyncResourceWhen, useSameRecord } from '@core/sdk';
import { isOfEnumType } from '@core/utils';

import { ProviderFinderFeatures } from '../../contract';
import { useSearchParams } from '../../hooks/useSearchParams';
import { SearchResultsNavigationType, useSearchResultsNavigation } from '../../hooks/useSearchResultsNavigation';
import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { LookupSearchType } from '../../services/enums';
import type { LookupProvider } from '../../services/types';
import type { LookupSpecialty } from '../../services/wire';
import { memberCriteriaOf } from '../../utils/searchRequests';
import { useInformationDrawerContext } from '../InformationDrawer/InformationDrawerContext';
import { useValidateSpecialtyEligibility } from './useValidateSpecialtyEligibility';

const Kind = SearchResultsNavigationType;
const { ProviderSearchType, ProviderTypeCode, TavrinFeatures } = ProviderFinder;

const PROVIDER_NUMBER = /^\d{10}$/;
/** As on a bill. */
const MEDICAL_CODE = /^\d{5}$/;

/**
 * Asked for every query that is not a provider number.
 */
const WORDS = [
  LookupSearchType.AOE,
  LookupSearchType.NAME,
  LookupSearchType.OFFICE_SERVICES,
  LookupSearchType.SMART_SEARCH,
];

/** Everything that fits what the member has typed, and where each of it leads. */
export function useLookupSearch(query: string) {
  const { content, features, getIconNode, navigation, providerFinderService, styles, testId } =
    useProviderFinderContext('lookupSearch');
  const params = useSearchParams();
  const { hasFeatureInSelectedPlan } = useValidatePlanEligibility();
  const { navigateToSearchResults } = useSearchResultsNavigation();
  const { setTransportationLocation } = useInformationDrawerContext();
  const { checkSpecialtyElibility } = useValidateSpecialtyEligibility();
  const [oonSelected, setOonSelected] = useState(false);
  // Decides whether procedures are offered at all, both those of the lookup and those found by
  // medical code.
  const hasCosts = hasFeatureInSelectedPlan([TavrinFeatures.HAS_EYC]);

  const isNumber = PROVIDER_NUMBER.test(query);
  // "1234567890" is looked up only as a provider number, "knee" by the four word types, and "A123"
  // also as a licence number because it contains a digit. The effect below depends on this record,
  // so its identity must change only when its content does.
  const request = useSameRecord({
    brand: params.brand,
    location: params.location,
    memberCriteria: memberCriteriaOf(params),
    query,
    searchTypes: isNumber
      ? [LookupSearchType.NPI]
      : [...WORDS, ...(/\d/.test(query) ? [LookupSearchType.LICENSE_NUMBER] : [])],
  });
  const [readLookup, updateLookup] = useAsyncResource(providerFinderService.lookupSearch, request);
  // The place may still be found or changed. Until its own matches are there, the member reads on in these.
  useEffect(() => startTransition(() => updateLookup(request)), [request, updateLookup]);
  // Asked only for exactly five digits and a plan with the cost feature. Otherwise the read below
  // falls back to an empty list.
  const [readCodes] = useAsyncResourceWhen(
    hasCosts && MEDICAL_CODE.test(query),
    providerFinderService.lookupProcedures,
    { contractUid: params.selectedPlan?.contractUid, searchTerm: query },
  );
  const lookupResults = readLookup();
  const medicalCodes = readCodes()?.currentProceduralTerminologies ?? [];

  // The check may fail, so the press runs as an action whose second callback shows the error
  // modal.
  const specialtyPress = useAction(
    async (specialty: LookupSpecialty) => {
      const { transportationLocation } = lookupResults;
      const isEligible = await checkSpecialtyElibility(specialty, transportationLocation);
      // Set whether or not the specialty is eligible, so the drawer does not list the states of an
      // earlier lookup. The empty array stands for a missing value because the drawer reads its
      // length.
      setTransportationLocation(transportationLocation ?? []);
      if (isEligible) navigateToSearchResults(Kind.SPECIALTY_LOOKUP, { specialty });
    },
    () => showErrorModal(),
  );

  // Carries the out-of-network choice along, which the other searches here do not.
  const searchProviders = (lookupQuery: string, searchType: ProviderFinder.ProviderSearchType) =>
    navigateToSearchResults(Kind.PROVIDER_VIEW_ALL, { lookupQuery, oonSelected, searchType });

  // The order here is the order on screen. Empty sections are filtered out at the end, so no title
  // stands without items. A specialty's id includes its categories, which keeps entries with the
  // same code but other categories apart as keys.
  const sections = [
    {
      items: (lookupResults.specialties ?? []).map((specialty) => ({
        id: [specialty.code, ...(specialty.categories ?? [])].join(),
        name: specialty.name,
        // The promise is dropped on purpose, as the action deals with failure itself.
        onPress: () => void specialtyPress.run(specialty),
      })),
      title: content.specialties,
    },
    {
      items: [
        ...(hasCosts ? (lookupResults.procedures ?? []) : []).map((procedure) => ({
          id: procedure.code,
          name: procedure.name,
          // The whole answer goes along with the chosen procedure, not just its code.
          onPress: () => navigateToSearchResults(Kind.PROCEDURE_LOOKUP, { lookupResults, procedure }),
        })),
        ...medicalCodes.map(({ proceduralCode: { code, description } }) => ({
          id: code,
          name: `${description} (${code})`,
          // A medical code takes the route of a deep link, with its description as the query. In
          // the list the code follows the description in brackets.
          onPress: () =>
            navigateToSearchResults(Kind.DEEPLINK, { deeplinkParams: { cptCode: code, query: description } }),
        })),
      ],
      title: content.procedures,
    },
    {
      items: (lookupResults.areasOfExpertise ?? []).map((aoeService) => ({
        id: aoeService.code,
        name: aoeService.name,
        onPress: () => navigateToSearchResults(Kind.AREA_OF_EXPERTISE_LOOKUP, { aoeService }),
      })),
      title: content.areasOfExpertise,
    },
    {
      items: (lookupResults.officeServices ?? []).map((officeService) => ({
        id: officeService.code,
        name: officeService.name,
        onPress: () => navigateToSearchResults(Kind.OFFICE_SERVICE_LOOKUP, { officeService }),
      })),
      title: content.officeServices,
    },
  ].filter(({ items }) => items.length > 0);

  return {
    content,
    getIconNode,
    offersOutOfNetwork: features.isEnabled(ProviderFinderFeatures.FC_SEARCH_OON),
    onOutOfNetworkToggle: () => setOonSelected(!oonSelected),
    onPcpPress: () => navigateToSearchResults(Kind.PCP_LOOKUP),
    // Leaves out `fullName` and keeps only the type codes that `ProviderTypeCode` knows. Missing
    // type codes stay undefined rather than becoming an empty list.
    onProviderPress: ({ fullName: _fullName, typeCodes, ...provider }: LookupProvider) =>
      navigation.navigate(Screen.VELTRACE_PROVIDER_DETAIL, {
        provider: { ...provider, typeCodes: typeCodes?.filter(isOfEnumType(ProviderTypeCode)) },
      }),
    // A provider number is searched for as such here too; any other query is taken as a name, even
    // where the sections matched something else.
    onViewAllPress: () =>
      searchProviders(query, isNumber ? ProviderSearchType.NATIONAL_PROVIDER_IDENTIFIER : ProviderSearchType.NAME),
    oonSelected,
    providers: lookupResults.providers,
    sections,
    styles,
    testId,
  };
}
