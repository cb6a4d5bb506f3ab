import { type ReactNode, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import type { MapHandle, MapMarker, MapProps } from '@platform/map';

import { useContent } from '../../theming/ComponentsContext';
import { template } from '../../utils/template';
import { Circle } from '../Circle/Circle';
import { Text } from '../Text/Text';
import { getRegion, getZoom, type MapSize, moveIntoUpperPart, placesByZoom } from './grouping';
import type { MapItem } from './MapView';

interface MapGrouping<Item extends MapItem> {
  /** The look and the name of a group, in place of the kit's. */
  describe?: (items: Item[]) => Pick<MapItem, 'accessibilityLabel' | 'marker'>;
  /** A press on a group zooms in on it. No zoom parts items that share an address: this must lead to each of them. */
  onSharedAddressPress: (items: Item[]) => void;
}

export interface MarkerOptions<Item extends MapItem> {
  coordinates: readonly Item[];
  /** Draws markers that would lie on top of each other as one, with their count. */
  grouping?: MapGrouping<Item>;
  /** For the items without a `marker` of their own. */
  markerIcon?: ReactNode;
  onMarkerPress?: (item: Item, index: number) => void;
}

interface MapPlace extends Pick<MapProps, 'initialRegion' | 'ref'> {
  getVisibleShare?: () => number;
}

export function useMapMarkers<Item extends MapItem>(
  { coordinates, grouping, markerIcon, onMarkerPress }: MarkerOptions<Item>,
  { getVisibleShare = () => 1, initialRegion, ref }: MapPlace,
) {
  const { groupAccessibilityLabel } = useContent('mapView');
  const window = useWindowDimensions();
  const [size = window, setSize] = useState<MapSize>();
  const [region, setRegion] = useState(initialRegion);
  const map = useRef<MapHandle>(null);
  const animateToRegion: MapHandle['animateToRegion'] = (to, durationMs) =>
    map.current?.animateToRegion(moveIntoUpperPart(to, getVisibleShare()), durationMs);
  useImperativeHandle(ref, () => ({ animateToRegion }));

  const zoom = getZoom(region, size);
  const isGrouped = grouping !== undefined;
  const getPlaces = useMemo(() => (isGrouped ? placesByZoom(coordinates) : undefined), [coordinates, isGrouped]);
  const { groups, singles } = useMemo(
    () => getPlaces?.(zoom) ?? { groups: [], singles: coordinates.map((item, index) => ({ index, item })) },
    [coordinates, getPlaces, zoom],
  );
  // A marker is painted again for a new element, so these last as long as their group does.
  const badges = useMemo(
    () =>
      groups.map(({ items }) => (
        <Circle inverted key={items.length}>
          <Text bold>{items.length}</Text>
        </Circle>
      )),
    [groups],
  );

  const markers: MapMarker[] = [
    ...singles.map(({ index, item }) => ({
      content: item.marker ?? markerIcon,
      key: `${item.clusterInfo?.cluster_id ?? 'single'}-${index}`,
      label: item.accessibilityLabel,
      latitude: item.latitude,
      longitude: item.longitude,
      onPress: onMarkerPress && (() => onMarkerPress(item, index)),
    })),
    ...groups.map(({ center, id, items, splitZoom }, index) => {
      const look = grouping?.describe?.(items);
      return {
        ...center,
        content: look?.marker ?? badges[index],
        key: `group-${id}`,
        label: look?.accessibilityLabel ?? template(groupAccessibilityLabel, { count: items.length }),
        onPress() {
          if (splitZoom === undefined) grouping?.onSharedAddressPress(items);
          else animateToRegion(getRegion(center, splitZoom, size));
        },
      };
    }),
  ];

  return { map, markers, setRegion, setSize };
}
