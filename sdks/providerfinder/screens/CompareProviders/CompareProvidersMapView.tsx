/*
 * Shows the compared providers on a map that a button below it folds and unfolds. The hook
 * supplies the markers, the bounding box and the press handlers, and keeps the visibility and the
 * selected provider. A selected provider appears as a card laid over the map.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { Button, ExpandableArea, MapView } from '@ui';

import { ProviderCard } from '../../components/ProviderCard/ProviderCard';
import { RecenterMapButton } from '../../components/ProviderMap/RecenterMapButton';
import { type CompareProvidersMapViewProps, useCompareProvidersMapView } from './useCompareProvidersMapView';

/** Where the two providers are. It is folded away at first. */
export function CompareProvidersMapView(props: CompareProvidersMapViewProps) {
  const map = useCompareProvidersMapView(props);
  const { content, getIconNode, mapVisible, selectedProvider, styles } = map;
  // This check follows the hook because hooks must run in the same order on every render. Without
  // a map the toggle button goes too.
  if (!map.mapEnabled) return null;

  // The map and the recenter button share one ref, which is how the button reaches the map. The
  // toggle's icon, title and test ID all follow mapVisible, so a test finds "viewMap" while the
  // map is folded and "hideMap" once it is open.
  return (
    <>
      <ExpandableArea isCollapsed={!mapVisible}>
        <View style={styles.mapViewExpanded}>
          <MapView
            boundingBox={map.boundingBox}
            coordinates={map.mapItems}
            grouping={map.grouping}
            onMarkerPress={map.onMarkerPress}
            onPress={map.onMapPress}
            ref={map.mapViewRef}
            showsUserLocation
          />
          <View style={styles.recenterMapButton}>
            <RecenterMapButton mapViewRef={map.mapViewRef} />
          </View>
          {selectedProvider && (
            <FocusTarget ref={map.cardRef} style={styles.providerCardContainer}>
              <ProviderCard assignedAsPcp={false} provider={selectedProvider} />
            </FocusTarget>
          )}
        </View>
      </ExpandableArea>
      <Button
        icon={getIconNode(mapVisible ? Icon.CHEVRON_UP_ROUND : Icon.CHEVRON_DOWN_ROUND)}
        onPress={map.handleToggleMapPress}
        styles={styles.toggleButton}
        testID={mapVisible ? 'hideMap' : 'viewMap'}
        title={mapVisible ? content.hideMap : content.viewMap}
      />
    </>
  );
}
