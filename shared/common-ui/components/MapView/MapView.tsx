import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getBoundingBox, getCenterPoint, getDeltasFromMapItems, type BoundingBox, type GeoPoint } from '@core/utils';
import { PlatformMap, type MapProps } from '@platform/map';

import { useContent } from '../../theming/ComponentsContext';
import { centered } from '../../theming/metrics';
import { template } from '../../utils/template';

export interface MapItem extends GeoPoint {
  /** What the marker stands for. */
  accessibilityLabel?: string;
  clusterInfo?: { cluster_id?: number | string };
  marker?: ReactNode;
}

interface MapViewProps<Item extends MapItem> extends Omit<
  MapProps,
  'initialRegion' | 'markers' | 'onLayout' | 'style'
> {
  boundingBox?: BoundingBox;
  centerPoint?: GeoPoint;
  coordinates: readonly Item[];
  /** For the items without a `marker` of their own. */
  markerIcon?: ReactNode;
  onMapViewLayout?: MapProps['onLayout'];
  onMarkerPress?: (item: Item, index: number) => void;
}

/** Fills its parent. It is framed once; after that the caller moves it through its ref. */
export function MapView<Item extends MapItem>({
  boundingBox,
  centerPoint,
  coordinates,
  markerIcon,
  onMapViewLayout,
  onMarkerPress,
  ...props
}: MapViewProps<Item>) {
  const { markerAccessibilityLabel } = useContent('mapView');
  if (!boundingBox && coordinates.length === 0) return null;

  const box = boundingBox ?? getBoundingBox(coordinates);
  const { latitude, longitude } = centerPoint ?? getCenterPoint(box);
  const spans = getDeltasFromMapItems(box);

  const markers = coordinates.map((item, index) => ({
    content: <View style={centered}>{item.marker ?? markerIcon}</View>,
    key: `${item.clusterInfo?.cluster_id ?? 'single'}-${index}`,
    label: item.accessibilityLabel ?? template(markerAccessibilityLabel, { number: index + 1 }),
    latitude: item.latitude,
    longitude: item.longitude,
    onPress: onMarkerPress && (() => onMarkerPress(item, index)),
  }));

  return (
    <PlatformMap
      {...props}
      initialRegion={{ latitude, latitudeDelta: spans.latitude, longitude, longitudeDelta: spans.longitude }}
      markers={markers}
      onLayout={onMapViewLayout}
      style={StyleSheet.absoluteFill}
    />
  );
}
