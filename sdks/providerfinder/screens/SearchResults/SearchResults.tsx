import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, useTransition } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Coverable } from '@platform/coverable';
import { BannerAlert, LoadingIndicator, ScrollView } from '@ui';

import { ChangeLocationDrawer } from '../../components/ChangeLocationDrawer/ChangeLocationDrawer';
import { CompareBar } from '../../components/Compare/CompareBar';
import { InformationDrawer } from '../../components/InformationDrawer/InformationDrawer';
import { InformationDrawerContextProvider } from '../../components/InformationDrawer/InformationDrawerContext';
import { ProviderDetailsOverlay } from '../../components/ProviderDetails/ProviderDetailsOverlay';
import { SearchField } from '../../components/SearchEntry/SearchField';
import { SearchPanel } from '../../components/SearchEntry/SearchPanel';
import { useSearchEntry } from '../../components/SearchEntry/useSearchEntry';
import { UtilityButton } from '../../components/UtilityButton/UtilityButton';
import { useIsPlaceAwaited } from '../../hooks/useIsPlaceAwaited';
import { usePlaceName } from '../../hooks/usePlaceName';
import { useNamedPlace } from '../../hooks/useProcessCoordinatesLocation';
import { useSearchParams } from '../../hooks/useSearchParams';
import { useTranslatedQuery } from '../../hooks/useTranslatedQuery';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider, SearchLocation } from '../../services/types';
import { getProcedureCode } from '../../utils/procedureCode';
import { moveSearch, resultsKey } from '../../utils/resultsSearch';
import { useLocationTypeSelector } from '../ReroRaroLanding/useLocationTypeSelector';
import { ResultsPage } from './ResultsPage';
import type { MapArea } from './useSearchResultMapView';

/** Searches again once the member has chosen another place. */
function useSearchOfPlace() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.SEARCH_RESULTS>>();
  const { content, navigation, setState } = useProviderFinderContext('searchResults');
  const getPlaceName = usePlaceName();
  const searchParams = useSearchParams();
  const { location } = searchParams;
  const findNamedPlace = useNamedPlace();
  const isPlaceAwaited = useIsPlaceAwaited();
  // A search can be opened while the place is still being looked for.
  const searched = useRef(params.location && location);
  const areaDistance = useRef<number>(undefined);
  const area = useRef<{ distance: number; place: SearchLocation }>(undefined);

  const move = useEffectEvent(() => {
    const distance = area.current?.place === location ? area.current?.distance : undefined;
    const there = { ...searchParams, location: distance ? { ...location, distance } : location };
    navigation.setParams({
      ...moveSearch(params, there, areaDistance.current),
      unfiltered: params.unfiltered && moveSearch(params.unfiltered, there, areaDistance.current),
    });
    areaDistance.current = distance;
  });
  useEffect(() => {
    if (searched.current === location) return;
    searched.current = location;
    move();
  }, [location]);

  const isPlaceDue = !params.location && (isPlaceAwaited || location !== undefined);
  const { latitude, longitude } = params.location ?? location ?? {};
  const isSelected = latitude === location?.latitude && longitude === location?.longitude;

  return {
    isPlaceDue,
    // The place of a link may have no name, and is then not the one that was selected before.
    placeLabel:
      getPlaceName(params.location) ??
      (isSelected ? getPlaceName(location) : content.mapArea) ??
      (isPlaceDue ? content.findingPlace : content.choosePlace),
    search: params,
    /** Later searches start from the same place, but not with the radius of the map. */
    async searchArea({ distance, ...center }: MapArea) {
      const before = searched.current;
      const place = await findNamedPlace(center).catch(() => ({ ...center, name: content.mapArea }));
      // The member may have chosen another place meanwhile.
      if (searched.current !== before) return;
      area.current = { distance, place };
      setState({ selectedLocation: place });
    },
  };
}

function Results() {
  const { content, navigation, styles, testId, theme } = useProviderFinderContext('searchResults');
  const { isPlaceDue, placeLabel, search, searchArea } = useSearchOfPlace();
  useTranslatedQuery(search);
  const key = resultsKey(search);
  const entry = useSearchEntry();
  const { onLocationSelectionToggle, showLocationTypeSelector } = useLocationTypeSelector();
  // The results wait for it, since their drawer is placed only once.
  const [height, setHeight] = useState(0);
  const [page, setPage] = useState({ key, number: 1 });
  const pageNumber = page.key === key ? page.number : 1;
  const [isLoadingPage, startLoadingPage] = useTransition();
  const [opened, setOpened] = useState<Provider>();

  return (
    <ProviderDetailsOverlay
      details={
        opened && {
          costEstimateInfo: { procedureCode: getProcedureCode(search) },
          provider: opened,
          searchScenario: search.scenario,
        }
      }
      onDismiss={() => setOpened(undefined)}
    >
      <View style={styles.headerContainer}>
        <SearchField entry={entry} />
        <UtilityButton
          icon={Icon.MARKER}
          label={placeLabel}
          onPress={onLocationSelectionToggle}
          testID={testId('location')}
        />
      </View>
      <View
        // A browser gives a covered screen no room.
        onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
        style={styles.contentContainer}
        testID={testId('content')}
      >
        <Coverable covered={entry.isSearching} style={styles.container}>
          <theme.errorBoundary.screen key={key}>
            {isPlaceDue && <LoadingIndicator size="large" />}
            {!isPlaceDue && height > 0 && (
              <ResultsPage
                height={height}
                isLoadingPage={isLoadingPage}
                key={pageNumber}
                onPageChange={(number) => startLoadingPage(() => setPage({ key, number }))}
                onProviderPress={setOpened}
                onSearchArea={(area) => void searchArea(area)}
                pageNumber={pageNumber}
                search={search}
              />
            )}
          </theme.errorBoundary.screen>
        </Coverable>
        {entry.isSearching && (
          <View style={styles.lookupResultsContainer}>
            <ScrollView>
              <SearchPanel entry={entry} />
            </ScrollView>
          </View>
        )}
      </View>
      <CompareBar />
      <ChangeLocationDrawer onDismiss={onLocationSelectionToggle} visible={showLocationTypeSelector} />
      <InformationDrawer />
      <BannerAlert
        isVisibleOverride={search.showBannerAlert ?? false}
        onDismiss={() => navigation.setParams({ showBannerAlert: undefined })}
        title={content.feedbackSent}
      />
    </ProviderDetailsOverlay>
  );
}

/** Whom a search found, on a map and in a list. */
export const SearchResults = () => (
  <InformationDrawerContextProvider>
    <Results />
  </InformationDrawerContextProvider>
);
