import Supercluster from 'supercluster';

import { clamp } from '@core/utils';
import type { GeoPoint } from '@core/utils';
import type { MapRegion } from '@platform/map';

import { MIN_TOUCH_TARGET } from '../../theming/metrics';

export interface MapSize {
  height: number;
  width: number;
}

interface Places<Item> {
  groups: {
    center: GeoPoint;
    id: number;
    items: Item[];
    /** The zoom level at which the group falls apart. Without one its items share an address. */
    splitZoom?: number;
  }[];
  /** With their positions among all. */
  singles: { index: number; item: Item }[];
}

/** The width of the whole world at zoom level 0. */
const WORLD_SIZE = 256;
/** At the deepest level a touch covers a house. What lies so close shares an address. */
const MAX_ZOOM = 18;

/** A map draws a degree of latitude longer than one of longitude, the more so the farther from the equator. */
const shrink = ({ latitude }: GeoPoint) => Math.cos((latitude * Math.PI) / 180);

export function getZoom(region: MapRegion, { height, width }: MapSize): number {
  const degreesPerPoint = Math.max(region.longitudeDelta / width, region.latitudeDelta / (height * shrink(region)));
  return clamp(Math.round(Math.log2(360 / WORLD_SIZE / degreesPerPoint)), 0, MAX_ZOOM);
}

export function getRegion(center: GeoPoint, zoom: number, { height, width }: MapSize): MapRegion {
  const degreesPerPoint = 360 / WORLD_SIZE / 2 ** zoom;
  return {
    latitude: center.latitude,
    latitudeDelta: height * shrink(center) * degreesPerPoint,
    longitude: center.longitude,
    longitudeDelta: width * degreesPerPoint,
  };
}

/** Puts the middle of a region into the middle of the map's upper part. */
export const moveIntoUpperPart = (region: MapRegion, visibleShare: number): MapRegion => ({
  ...region,
  latitude: region.latitude - (region.latitudeDelta * (1 - visibleShare)) / 2,
});

/** Takes the items in once, and then tells for each zoom level which lie together and which alone. */
export function placesByZoom<Item extends GeoPoint>(items: readonly Item[]): (zoom: number) => Places<Item> {
  const clusters = new Supercluster<{ index: number; item: Item }, object>({
    extent: WORLD_SIZE,
    maxZoom: MAX_ZOOM,
    radius: MIN_TOUCH_TARGET,
  });
  clusters.load(
    items.map((item, index) => ({
      geometry: { coordinates: [item.longitude, item.latitude], type: 'Point' },
      properties: { index, item },
      type: 'Feature',
    })),
  );

  function toGroup(id: number, [longitude = 0, latitude = 0]: number[]) {
    const leaves = clusters.getLeaves(id, Infinity).map(({ properties }) => properties);
    const splitZoom = clusters.getClusterExpansionZoom(id);
    return {
      center: { latitude, longitude },
      id,
      items: leaves.sort((a, b) => a.index - b.index).map(({ item }) => item),
      splitZoom: splitZoom > MAX_ZOOM ? undefined : splitZoom,
    };
  }

  return (zoom) => {
    const places: Places<Item> = { groups: [], singles: [] };
    for (const { geometry, properties } of clusters.getClusters([-180, -90, 180, 90], zoom)) {
      if ('cluster_id' in properties) places.groups.push(toGroup(properties.cluster_id, geometry.coordinates));
      else places.singles.push(properties);
    }
    return places;
  };
}
