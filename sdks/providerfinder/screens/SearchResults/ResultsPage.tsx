import { useRef, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Coverable } from '@platform/coverable';
import type { MapHandle } from '@platform/map';
import { FloatingActionButton, Text, Touchable } from '@ui';

import { useSearchOperation } from '../../hooks/useSearchOperation';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { getDisplayAddress } from '../../utils/displayAddress';
import { getProcedureCode } from '../../utils/procedureCode';
import { type ResultsSearch, toRequest } from '../../utils/resultsSearch';
import { ListView } from './ListView';
import { ResultCards } from './ResultCards';
import { SearchResultMapView } from './SearchResultMapView';
import { MIN_DRAWER_HEIGHT } from './searchResultsContentStyles';
import type { MapArea } from './useSearchResultMapView';
import { useSearchResults } from './useSearchResults';
import { useSearchResultsContent } from './useSearchResultsContent';

interface ResultsPageProps {
  height: number;
  isLoadingPage: boolean;
  onPageChange: (pageNumber: number) => void;
  onProviderPress: (provider: Provider) => void;
  onSearchArea: (area: MapArea) => void;
  pageNumber: number;
  search: ResultsSearch;
}

const hasPlace = (provider: Provider) => getDisplayAddress(provider).latitude !== undefined;

/** One page of results: a map, and over it a drawer with the list. */
export function ResultsPage(props: ResultsPageProps) {
  const { height, isLoadingPage, onPageChange, onProviderPress, onSearchArea, pageNumber, search } = props;
  const { content, getIcon, metrics, state, styles, theme } = useProviderFinderContext('searchResults');
  const [readResult] = useAsyncResource(useSearchOperation(search.scenario), toRequest(search, pageNumber));
  const result = readResult();
  const { providers } = result;
  const results = useSearchResultsContent({ onSelectedProviderChange: onProviderPress, result, search });
  const mapViewRef = useRef<MapHandle>(null);
  const [selected, setSelected] = useState<Provider[]>([]);

  const showVirtualProvidersOnly = providers.length > 0 && !providers.some(hasPlace);
  const drawer = useSearchResults({
    height,
    minDrawerHeight: MIN_DRAWER_HEIGHT * theme.scale,
    showVirtualProvidersOnly,
    // An empty map would push the reason out of sight.
    startsWithList: pageNumber > 1 || providers.length === 0,
  });
  const { isListOpen } = drawer;
  const drawerStyles = results.styles;

  function select(chosen: Provider[]) {
    setSelected(chosen);
    drawer.showMap();
  }

  function onShowListPress(event?: GestureResponderEvent) {
    metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.SEARCH_RESULTS_SHOW_LIST_LINK);
    // The map under the button takes a press as the end of a selection.
    event?.stopPropagation();
    setSelected([]);
    drawer.showList();
  }

  const toggle = isListOpen
    ? { icon: Icon.MARKER_SOLID, label: content.viewMap, onPress: drawer.showMap }
    : { icon: Icon.MENU, label: content.viewList, onPress: () => onShowListPress() };

  return (
    <>
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={drawer.onContentSizeChange}
        onScroll={drawer.scrollHandler}
        ref={drawer.drawer}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={drawerStyles.drawerScroll}
        testID="searchResults.drawer"
      >
        <View style={{ height: drawer.spacerHeight }}>
          {!showVirtualProvidersOnly && (
            <Animated.View style={[drawerStyles.map, { height }, drawer.stay]}>
              <Coverable covered={drawer.isMapCovered} style={styles.container}>
                <SearchResultMapView
                  getVisibleShare={drawer.getVisibleShare}
                  initialMapHeight={drawer.initialMapHeight}
                  mapViewRef={mapViewRef}
                  onMapMarkerPress={select}
                  onMapPress={() => setSelected([])}
                  onSearchArea={onSearchArea}
                  providers={providers}
                  searchedPlace={
                    search.location?.latitude === undefined ? state.homeAddressCoordinates : search.location
                  }
                  selectedIds={selected.map(({ id }) => id)}
                />
              </Coverable>
            </Animated.View>
          )}
        </View>
        <View style={[drawerStyles.drawer, { minHeight: height }]}>
          <Touchable
            aria-label={toggle.label}
            disabled={showVirtualProvidersOnly}
            onPress={toggle.onPress}
            style={drawerStyles.notchTarget}
            testID="searchResults.notch"
          >
            <View style={drawerStyles.notch} />
          </Touchable>
          {selected.length > 0 ? (
            <ResultCards procedureCode={getProcedureCode(search)} providers={selected} results={results} />
          ) : (
            <ListView
              isLoadingPage={isLoadingPage}
              onPageChange={onPageChange}
              result={result}
              results={results}
              search={search}
            />
          )}
        </View>
      </Animated.ScrollView>
      {!showVirtualProvidersOnly && !state.isCompareMode && (
        <View style={styles.fabContainer}>
          <FloatingActionButton
            accessibilityLabel={toggle.label}
            expandHorizontal
            onPress={toggle.onPress}
            size="large"
            testID={isListOpen ? 'viewMap' : 'viewList'}
          >
            <View style={styles.mapViewButton}>
              {getIcon(toggle.icon, { style: styles.mapMarkerIcon })}
              <Text bodySmall style={styles.viewMapText}>
                {toggle.label}
              </Text>
            </View>
          </FloatingActionButton>
        </View>
      )}
    </>
  );
}
