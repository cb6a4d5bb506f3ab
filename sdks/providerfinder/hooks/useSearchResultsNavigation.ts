/*
 * Turns what the member chose into a named search and opens the results screen with it.
 * `navigateToSearchResults` picks one builder from a table by the kind of starting point and hands
 * it the newest search parameters. A builder that gives a search leads to `openResults`; one that
 * gives nothing leads to a reset of the filters. Some builders also start the search call ahead of
 * the screen. A deep link takes a path of its own, because a provider or a place may have to be
 * looked up first, and it navigates by itself once the answers are in.
 */
import { hasStatus } from '@core/errors';
import { ProviderFinder } from '@core/models';
import { preloadResource, waitForAsyncResource } from '@core/sdk';

import { ProviderFinderFeatures } from '../contract';
import { type SearchDeeplinkParams, Screen } from '../navigation/routes';
import { useProviderFinderContext } from '../ProviderFinderContext';
import type { ListedProvider, MoreSearchOption, Procedure, SmartSearchResult } from '../services/types';
import type { CodeName, LookupSpecialty } from '../services/wire';
import { newSearch, noSearchFilters } from '../state';
import { toRequest } from '../utils/resultsSearch';
import { readSearchLink } from '../utils/searchLink';
import * as Requests from '../utils/searchRequests';
import { useIsProcedureSearchEnabled } from './useIsProcedureSearchEnabled';
import { useLinkedSearch } from './useLinkedSearch';
import { useProcessCoordinatesLocation } from './useProcessCoordinatesLocation';
import { useProviderRequests } from './useProviderRequests';
import { useDeferredSearchParams } from './useSearchParams';

const { ProviderTypeCode, SearchScenario } = ProviderFinder;

const VIRTUAL_CARE = [
  ProviderFinderFeatures.HEADWAY_VIRTUAL_CARE,
  ProviderFinderFeatures.VIRTUAL_PRIMARY_CARE,
  ProviderFinderFeatures.VIRTUAL_URGENT_CARE,
];

/** What a search is started from. */
export enum SearchResultsNavigationType {
  ACCEPT_NEW_PATIENT = 'ACCEPT_NEW_PATIENT',
  AREA_OF_EXPERTISE_LOOKUP = 'AREA_OF_EXPERTISE_LOOKUP',
  DEEPLINK = 'DEEPLINK',
  GET_CARE_NOW = 'GET_CARE_NOW',
  HEALTH_SYSTEM = 'HEALTH_SYSTEM',
  MORE_SEARCH_OPTION = 'MORE_SEARCH_OPTION',
  OFFICE_SERVICE_LOOKUP = 'OFFICE_SERVICE_LOOKUP',
  PCP_LOOKUP = 'PCP_LOOKUP',
  PROCEDURE_LOOKUP = 'PROCEDURE_LOOKUP',
  PROVIDER_VIEW_ALL = 'PROVIDER_VIEW_ALL',
  SPECIALTY_LOOKUP = 'SPECIALTY_LOOKUP',
}

interface SearchNavigationParameters {
  [SearchResultsNavigationType.ACCEPT_NEW_PATIENT]: object;
  [SearchResultsNavigationType.AREA_OF_EXPERTISE_LOOKUP]: { aoeService: CodeName };
  [SearchResultsNavigationType.DEEPLINK]: { deeplinkParams: SearchDeeplinkParams };
  [SearchResultsNavigationType.GET_CARE_NOW]: { careOption: ProviderFinder.GetCareOptionId };
  [SearchResultsNavigationType.HEALTH_SYSTEM]: { providerTypeCodes: string[] };
  [SearchResultsNavigationType.MORE_SEARCH_OPTION]: { moreSearchOption: MoreSearchOption };
  [SearchResultsNavigationType.OFFICE_SERVICE_LOOKUP]: { officeService: CodeName };
  [SearchResultsNavigationType.PCP_LOOKUP]: { isPCPSearchEnabled?: boolean };
  [SearchResultsNavigationType.PROCEDURE_LOOKUP]: { lookupResults?: SmartSearchResult; procedure: Procedure };
  [SearchResultsNavigationType.PROVIDER_VIEW_ALL]: Requests.ProvidersLookup;
  [SearchResultsNavigationType.SPECIALTY_LOOKUP]: { specialty: LookupSpecialty };
}

const Kind = SearchResultsNavigationType;

/** Gives nothing where there is nothing to search for; the member then stays where they are. */
type Builders = {
  /**
   * Parameters are optional for each kind, so a builder must cope without them. Those that depend
   * on a choice then return undefined, while the ones for new patients and primary care can still
   * build a search.
   */
  [K in SearchResultsNavigationType]: (parameters?: SearchNavigationParameters[K]) => Requests.NamedSearch | undefined;
};

/** Makes a search of what the member chose, and opens its results. */
export function useSearchResultsNavigation() {
  const { content, features, navigation, providerFinderService, setState } = useProviderFinderContext();
  // A function rather than a value, so that the parameters are read when the member navigates and
  // not when this hook renders.
  const getSearchParams = useDeferredSearchParams();
  const usesTreatmentCategories = useIsProcedureSearchEnabled();
  const processCoordinatesLocation = useProcessCoordinatesLocation();
  const buildLinkedSearch = useLinkedSearch();
  const { getDetailsRequest } = useProviderRequests();

  function openResults(search: Requests.NamedSearch) {
    navigation.navigate(Screen.SEARCH_RESULTS, search);
    // The search itself travels as route parameters; the state only takes the values of
    // `newSearch` and loses its suggestions.
    setState({ ...newSearch, searchCriteriaSuggestions: [] });
  }

  /** The results read the same call, and find it under way. */
  function preload(search: Requests.NamedSearch) {
    // Only the RX specialty scenario has its own operation here, and any other goes to
    // `searchSpecialtyV2`. The search is returned unchanged, so a builder can simply wrap its
    // result in this call.
    const { searchSpecialtyRx, searchSpecialtyV2 } = providerFinderService;
    const operation = search.scenario === SearchScenario.SPECIALTY_RX_V2 ? searchSpecialtyRx : searchSpecialtyV2;
    preloadResource(operation, toRequest(search, 1));
    return search;
  }

  /** Nothing for someone whom the directory does not know. Their details read the same call, and can make it again. */
  async function findProvider(id: string, addressId = ''): Promise<ListedProvider | undefined> {
    const provider = { address: { addressId }, id, providerName: '' };
    const details = preloadResource(providerFinderService.getProviderDetails, getDetailsRequest(provider));
    // Only a 404 counts as an unknown provider. Another failure, such as a 500, still yields the
    // provider, so `followLink` opens the details instead of falling back to a search.
    return waitForAsyncResource(details).then(
      () => provider,
      (error: unknown) => (hasStatus(error, 404) ? undefined : provider),
    );
  }

  async function followLink(setting: Requests.SearchSetting, deeplinkParams: SearchDeeplinkParams) {
    const link = readSearchLink(deeplinkParams);
    // A provider in the link goes before anything it searches for: once one is found, its details
    // open and no search is built.
    const provider = link.providerId ? await findProvider(link.providerId, link.addressId) : undefined;
    if (provider) {
      navigation.navigate(Screen.VELTRACE_PROVIDER_DETAIL, { provider });
      return;
    }
    // The setting was made before this lookup, so a place found here is missing from its
    // parameters and is passed to `buildLinkedSearch` separately. If the place cannot be named,
    // the bare coordinates are passed; without coordinates in the link, undefined is.
    const location = link.coordinates && (await processCoordinatesLocation(link.coordinates));
    const search = await buildLinkedSearch(setting, link, location);
    // The member may have gone on meanwhile.
    if (navigation.isFocused()) openResults(search);
  }

  const buildersFor = (setting: Requests.SearchSetting): Builders => ({
    [Kind.ACCEPT_NEW_PATIENT]: () =>
      Requests.searchPrimaryCare(setting, { ableToServeAsPcp: true, acceptingNewPatients: true }),
    // The check on `lookup` comes before `preload`, so no call is started for a search that will
    // not be opened.
    [Kind.AREA_OF_EXPERTISE_LOOKUP]: (lookup) =>
      lookup && preload(Requests.searchService(setting, 'areaOfExpertiseCodes', lookup.aoeService)),
    [Kind.DEEPLINK]: (link) => {
      // This is not awaited, and the undefined result makes `navigateToSearchResults` apply
      // `noSearchFilters` at once. `followLink` awaits at least once before it navigates, so that
      // reset comes before the state that `openResults` sets.
      if (link) void followLink(setting, link.deeplinkParams);
      return undefined;
    },
    [Kind.GET_CARE_NOW]: (choice) => choice && Requests.searchCareOption(setting, choice.careOption),
    [Kind.HEALTH_SYSTEM]: (system) =>
      system && Requests.searchPrimaryCare(setting, { providerTypeCodes: system.providerTypeCodes }),
    [Kind.MORE_SEARCH_OPTION]: (choice) => choice && Requests.searchMoreOption(setting, choice.moreSearchOption),
    [Kind.OFFICE_SERVICE_LOOKUP]: (lookup) =>
      lookup && preload(Requests.searchService(setting, 'officeServiceCodes', lookup.officeService)),
    // Unless `isPCPSearchEnabled` is set, the search is held to DOCTOR_PROFESSIONAL. With it set,
    // the list of types is empty and `ableToServeAsPcp` still applies.
    [Kind.PCP_LOOKUP]: (lookup) =>
      Requests.searchPrimaryCare(setting, {
        ableToServeAsPcp: true,
        providerTypeCodes: lookup?.isPCPSearchEnabled ? [] : [ProviderTypeCode.DOCTOR_PROFESSIONAL],
      }),
    [Kind.PROCEDURE_LOOKUP]: (lookup) =>
      lookup && Requests.searchProcedure(setting, lookup.procedure, lookup.lookupResults?.smartSearchRequestId),
    [Kind.PROVIDER_VIEW_ALL]: (lookup) => lookup && preload(Requests.searchAllProviders(setting, lookup)),
    [Kind.SPECIALTY_LOOKUP]: (lookup) => lookup && preload(Requests.searchSpecialty(setting, lookup.specialty)),
  });

  return {
    navigateToSearchResults<K extends SearchResultsNavigationType>(
      kind: K,
      parameters?: SearchNavigationParameters[K],
    ) {
      // The table is made anew at each call, so every builder works from the parameters and
      // features of that moment.
      const search = buildersFor({
        content,
        includesVirtualProviders: features.anyEnabled(VIRTUAL_CARE),
        params: getSearchParams(),
        usesTreatmentCategories,
      })[kind](parameters);
      if (search) openResults(search);
      else setState(noSearchFilters);
    },
  };
}
