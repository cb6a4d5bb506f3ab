import type { GeoPoint } from '@core/utils';
import type { MapRegion } from '@platform/map';

/** In degrees. */
const CLOSE_UP = 0.03;
const MILES_PER_DEGREE = 69;

/** A close look at one place, in the middle of what can be seen. */
export function lookAt({ latitude, longitude }: GeoPoint, visibleShare: number): MapRegion {
  const latitudeDelta = CLOSE_UP / visibleShare;
  return {
    latitude: latitude - (latitudeDelta * (1 - visibleShare)) / 2,
    latitudeDelta,
    longitude,
    longitudeDelta: CLOSE_UP,
  };
}

/** The place to search around, and how far, to find all that can be seen. */
export function getVisibleArea(region: MapRegion, visibleShare: number): GeoPoint & { distance: number } {
  const { latitude, latitudeDelta, longitude, longitudeDelta } = region;
  const height = latitudeDelta * visibleShare;
  const center = latitude + latitudeDelta / 2 - height / 2;
  const width = longitudeDelta * Math.cos((center * Math.PI) / 180);
  const distance = Math.ceil((Math.hypot(height, width) / 2) * MILES_PER_DEGREE);
  return { distance: Math.max(1, distance), latitude: center, longitude };
}

const zoomOf = (shown: MapRegion, framed: MapRegion) =>
  // A map shows more than it was asked for in one direction, to keep its proportions.
  Math.log2(Math.min(shown.latitudeDelta / framed.latitudeDelta, shown.longitudeDelta / framed.longitudeDelta));

/** Whether the member has moved or zoomed so far that another search would find others. */
export function hasMovedAway(shown: MapRegion, framed: MapRegion): boolean {
  const share = Math.max(
    Math.abs(shown.latitude - framed.latitude) / shown.latitudeDelta,
    Math.abs(shown.longitude - framed.longitude) / shown.longitudeDelta,
  );
  return share > 0.1 || Math.abs(zoomOf(shown, framed)) > 0.4;
}
