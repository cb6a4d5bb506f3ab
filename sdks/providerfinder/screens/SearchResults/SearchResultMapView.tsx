import { View } from 'react-native';

import { Icon } from '@core/models';
import { FloatingActionButton, MapView, Text, useHasLargeText } from '@ui';

import { RecenterMapButton } from '../../components/ProviderMap/RecenterMapButton';
import { type SearchResultMapViewProps, useSearchResultMapView } from './useSearchResultMapView';

/** Where the providers of the list are. */
export function SearchResultMapView(props: SearchResultMapViewProps) {
  const map = useSearchResultMapView(props);
  // There is no room for both buttons then.
  const hasLargeText = useHasLargeText();
  const { content, getIcon, initialBBox, styles, theme } = map;

  return (
    <View onLayout={map.onMapViewLayout} style={styles.container} testID="searchResults.map">
      {map.showSearchThisArea && (
        <View style={styles.searchThisAreaContainer}>
          <FloatingActionButton
            accessibilityLabel={content.searchThisArea}
            expandHorizontal
            color={theme.colorScheme.white}
            onPress={map.onSearchThisArea}
            size="large"
            styles={styles.searchThisAreaFAB}
            testID="searchThisArea"
          >
            <View style={styles.searchThisArea}>
              {getIcon(Icon.SEARCH_1, { style: styles.searchIcon })}
              <Text bodySmall maxFontSizeMultiplier={1.5} style={styles.searchThisAreaText}>
                {content.searchThisArea}
              </Text>
            </View>
          </FloatingActionButton>
        </View>
      )}
      {initialBBox && !(map.showSearchThisArea && hasLargeText) && (
        <View style={styles.recenterContainer}>
          <RecenterMapButton mapViewRef={props.mapViewRef} />
        </View>
      )}
      {initialBBox && (
        <MapView
          boundingBox={initialBBox}
          coordinates={map.mapItems}
          getVisibleShare={props.getVisibleShare}
          grouping={map.grouping}
          onMarkerPress={map.onMarkerPress}
          onPress={map.onPress}
          onRegionChangeComplete={map.onRegionChangeComplete}
          ref={props.mapViewRef}
          showsUserLocation
        />
      )}
    </View>
  );
}
