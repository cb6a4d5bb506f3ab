import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { getBoundingBox, getCenterPoint, getDeltasFromMapItems, type BoundingBox, type GeoPoint } from '@core/utils';
import { PlatformMap, type MapProps } from '@platform/map';

import { type MarkerOptions, useMapMarkers } from './useMapMarkers';

export interface MapItem extends GeoPoint {
  /** What a screen reader calls the marker. */
  accessibilityLabel: string;
  /** Set when the item stands for several. */
  clusterInfo?: { cluster_id?: number | string };
  marker?: ReactNode;
}

interface FramedMapProps<Item extends MapItem>
  extends MarkerOptions<Item>, Omit<MapProps, 'markers' | 'onLayout' | 'style'> {
  /** The upper share of the map that nothing covers, where it shows what it is moved to. Without it, all of it. */
  getVisibleShare?: () => number;
  onMapViewLayout?: MapProps['onLayout'];
}

interface MapViewProps<Item extends MapItem> extends Omit<FramedMapProps<Item>, 'initialRegion'> {
  boundingBox?: BoundingBox;
  centerPoint?: GeoPoint;
}

/** Fills its parent. It is framed once; after that the caller moves it through its ref. */
export function MapView<Item extends MapItem>({ boundingBox, centerPoint, ...props }: MapViewProps<Item>) {
  if (!boundingBox && props.coordinates.length === 0) return null;

  const box = boundingBox ?? getBoundingBox(props.coordinates);
  const { latitude, longitude } = centerPoint ?? getCenterPoint(box);
  const spans = getDeltasFromMapItems(box);
  const region = { latitude, latitudeDelta: spans.latitude, longitude, longitudeDelta: spans.longitude };
  return <FramedMap {...props} initialRegion={region} />;
}

function FramedMap<Item extends MapItem>({
  coordinates,
  getVisibleShare,
  grouping,
  markerIcon,
  onMapViewLayout,
  onMarkerPress,
  onRegionChangeComplete,
  ref,
  ...props
}: FramedMapProps<Item>) {
  const { map, markers, setRegion, setSize } = useMapMarkers(
    { coordinates, grouping, markerIcon, onMarkerPress },
    { getVisibleShare, initialRegion: props.initialRegion, ref },
  );
  return (
    <PlatformMap
      {...props}
      markers={markers}
      onLayout={(event) => {
        setSize(event.nativeEvent.layout);
        onMapViewLayout?.(event);
      }}
      onRegionChangeComplete={(region, details) => {
        setRegion(region);
        onRegionChangeComplete?.(region, details);
      }}
      ref={map}
      style={StyleSheet.absoluteFill}
    />
  );
}
