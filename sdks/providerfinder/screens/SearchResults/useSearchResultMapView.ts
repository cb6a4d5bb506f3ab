import { type RefObject, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import {
  type BoundingBox,
  frameInUpperPart,
  getBoundingBox,
  getCenterPoint,
  getDeltasFromMapItems,
  type GeoPoint,
} from '@core/utils';
import type { MapHandle, MapRegion } from '@platform/map';

import { type ProviderMapItem, useProviderMapItems } from '../../components/ProviderMap/useProviderMapItems';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider, SearchLocation } from '../../services/types';
import { getVisibleArea, hasMovedAway } from '../../utils/mapFrame';

/** Keeps the lowest pins clear of the drawer's edge. */
const PIN_ROOM = 32;

export type MapArea = Required<Pick<SearchLocation, 'distance' | 'latitude' | 'longitude'>>;

export interface SearchResultMapViewProps {
  /** The share of the map that the drawer leaves free. */
  getVisibleShare: () => number;
  /** How much of the map is seen at first. */
  initialMapHeight: number;
  mapViewRef: RefObject<MapHandle | null>;
  /** A group at one address is pressed as a whole: no zoom parts it. */
  onMapMarkerPress: (providers: Provider[]) => void;
  onMapPress: () => void;
  onSearchArea: (area: MapArea) => void;
  providers: readonly Provider[];
  /** What is framed where nobody was found. */
  searchedPlace?: Partial<GeoPoint>;
  selectedIds: readonly string[];
}

function regionOf(box: BoundingBox): MapRegion {
  const spans = getDeltasFromMapItems(box);
  return { ...getCenterPoint(box), latitudeDelta: spans.latitude, longitudeDelta: spans.longitude };
}

const placeOf = ({ latitude, longitude }: Partial<GeoPoint> = {}): GeoPoint[] =>
  latitude !== undefined && longitude !== undefined ? [{ latitude, longitude }] : [];

export function useSearchResultMapView(props: SearchResultMapViewProps) {
  const { getVisibleShare, initialMapHeight, onMapMarkerPress, onMapPress, onSearchArea, providers } = props;
  const { content, getIcon, styles, theme } = useProviderFinderContext('searchResultMapView');
  const { describe, mapItems } = useProviderMapItems(providers, props.selectedIds);
  const [initialBBox, setInitialBBox] = useState<BoundingBox>();
  const [region, setRegion] = useState<MapRegion>();

  return {
    content,
    getIcon,
    grouping: {
      describe,
      onSharedAddressPress: (items: ProviderMapItem[]) => onMapMarkerPress(items.map(({ provider }) => provider)),
    },
    initialBBox,
    mapItems,
    /** The map is framed once, as soon as its size is known. */
    onMapViewLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      const points = mapItems.length > 0 ? mapItems : placeOf(props.searchedPlace);
      if (initialBBox || layout.height === 0 || points.length === 0) return;
      const freeHeight = Math.max(initialMapHeight - PIN_ROOM, initialMapHeight / 2);
      setInitialBBox(frameInUpperPart(getBoundingBox(points), freeHeight / layout.height));
    },
    onMarkerPress: ({ provider }: ProviderMapItem) => onMapMarkerPress([provider]),
    onPress: onMapPress,
    onRegionChangeComplete: setRegion,
    onSearchThisArea() {
      if (region) onSearchArea(getVisibleArea(region, getVisibleShare()));
    },
    showSearchThisArea:
      region !== undefined && initialBBox !== undefined && hasMovedAway(region, regionOf(initialBBox)),
    styles,
    theme,
  };
}
