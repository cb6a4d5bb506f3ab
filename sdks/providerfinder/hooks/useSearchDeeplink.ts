import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { consoleLog } from '@core/utils';

import { type ProviderFinderParamList, Screen, type SearchDeeplinkParams } from '../navigation/routes';
import { useProviderFinderContext } from '../ProviderFinderContext';
import type { SearchLocation } from '../services/types';
import type { ProviderFinderState } from '../state';
import { readSearchLink, type SearchLink } from '../utils/searchLink';
import { useProcessCoordinatesLocation } from './useProcessCoordinatesLocation';
import { SearchResultsNavigationType, useSearchResultsNavigation } from './useSearchResultsNavigation';

type Choice = Pick<ProviderFinderState, 'isLocationPending' | 'selectedLocation' | 'selectedMemberUid'>;

/** Someone of the family, on a plan that covers them: the selected one if it does. */
function chooseMember({ contractsByMember, selectedPlan = '' }: ProviderFinderState, mbrUid: string | undefined) {
  const plans = mbrUid === undefined ? [] : (contractsByMember[mbrUid] ?? []);
  if (plans.length === 0) return {};
  return { selectedMemberUid: mbrUid, selectedPlan: plans.includes(selectedPlan) ? selectedPlan : plans[0] };
}

/** The place that the finder itself looks for at the start is nobody's choice. */
const hasChosenSince = (before: Choice, now: Choice) =>
  before.selectedMemberUid !== now.selectedMemberUid ||
  (before.selectedLocation !== now.selectedLocation && before.isLocationPending === now.isLocationPending);

const namesPlace = ({ place }: SearchLink) => Object.values(place).some(Boolean);

/**
 * Follows a link to the landing: first whom it is for and where, then what it searches for. The rest of a link stays
 * among the route's parameters until its turn. `onLookupQuery` gets the words that the member is to find typed in.
 */
export function useSearchDeeplink(onLookupQuery?: (query: string) => void): void {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.FIND_CARE>>();
  const isFocused = useIsFocused();
  const { locationService, navigation, setState, state } = useProviderFinderContext('reroRaroLanding');
  const { navigateToSearchResults } = useSearchResultsNavigation();
  const processCoordinatesLocation = useProcessCoordinatesLocation();
  const { isLocationPending, selectedLocation } = state;
  const taken = useRef<SearchDeeplinkParams>(undefined);
  const hasAskedForPlace = useRef(false);

  async function findPlace({ city, state: stateCode, zipCode }: SearchLink['place']) {
    try {
      const found = await locationService.getLocationFromAddress({ city, state: stateCode, zipCode });
      const { latitude, longitude } = found;
      if (!latitude || !longitude) return undefined;
      const name = zipCode ?? [city ?? found.city, stateCode ?? found.state].filter(Boolean).join(', ');
      return { city: city ?? found.city, latitude, longitude, name, state: stateCode ?? found.state, zipCode };
    } catch (error) {
      consoleLog.warn(error);
      return undefined;
    }
  }

  const settleWhomAndWhere = useEffectEvent(async (link: SearchDeeplinkParams) => {
    const { mbrUid, place } = readSearchLink(link);
    const chosen = chooseMember(state, mbrUid);
    setState(chosen);
    const found: SearchLocation | undefined = namesPlace(readSearchLink(link)) ? await findPlace(place) : undefined;
    if (found) {
      setState((now) => (hasChosenSince({ ...state, ...chosen }, now) ? {} : { selectedLocation: found }));
    }
    if (taken.current !== link) return;
    const { latitude, longitude } = found ? {} : link;
    const placeless = { city: undefined, mbrUid: undefined, state: undefined, zipCode: undefined };
    navigation.replaceParams({ ...link, ...placeless, latitude, longitude });
  });

  const search = useEffectEvent((link: SearchDeeplinkParams) => {
    const { coordinates, lookupQuery, searches } = readSearchLink(link);
    if (lookupQuery) onLookupQuery?.(lookupQuery);
    else if (searches) navigateToSearchResults(SearchResultsNavigationType.DEEPLINK, { deeplinkParams: link });
    else if (coordinates) void processCoordinatesLocation(coordinates);
  });

  useEffect(() => {
    if (!params || params.hideChat || !isFocused) return;
    const link = readSearchLink(params);
    if (link.mbrUid || namesPlace(link)) {
      if (taken.current === params) return;
      taken.current = params;
      void settleWhomAndWhere(params);
      return;
    }
    const needsPlace = !selectedLocation && !link.coordinates;
    if (needsPlace && isLocationPending) return;
    // Back from the place screen without a place: the link is given up, or there would be no way past it.
    if (needsPlace && !hasAskedForPlace.current) {
      hasAskedForPlace.current = true;
      requestAnimationFrame(() => navigation.navigate(Screen.CHANGE_LOCATION_CITY_ZIP));
      return;
    }
    hasAskedForPlace.current = false;
    navigation.replaceParams(undefined);
    if (!needsPlace) requestAnimationFrame(() => search(params));
  }, [isFocused, isLocationPending, navigation, params, selectedLocation]);
}
