export interface GeoPoint {
  latitude: number;
  longitude: number;
}

/** The least and greatest longitude (x) and latitude (y). */
export interface BoundingBox {
  x0: number;
  x1: number;
  y0: number;
  y1: number;
}

/** Degrees added to a map's spans, so that no marker sits on its edge. */
const MAP_MARGIN = 0.02;

/** Needs at least one point. */
export function getBoundingBox(points: readonly GeoPoint[]): BoundingBox {
  const longitudes = points.map(({ longitude }) => longitude);
  const latitudes = points.map(({ latitude }) => latitude);
  return {
    x0: Math.min(...longitudes),
    x1: Math.max(...longitudes),
    y0: Math.min(...latitudes),
    y1: Math.max(...latitudes),
  };
}

export function getCenterPoint({ x0, x1, y0, y1 }: BoundingBox): GeoPoint {
  return { latitude: (y0 + y1) / 2, longitude: (x0 + x1) / 2 };
}

export function getDeltasFromMapItems({ x0, x1, y0, y1 }: BoundingBox): GeoPoint {
  return { latitude: y1 - y0 + MAP_MARGIN, longitude: x1 - x0 + MAP_MARGIN };
}

/** The least extent in degrees, for one place alone. */
const LEAST_EXTENT = 0.02;
/** Room for the pins at the edges, as a share of the extent. */
const MARGIN = 0.2;
/** Of the map that counts as free, however low the window. */
export const LEAST_MAP_SHARE = 0.2;

const around = ([from, to]: [number, number]): [from: number, to: number] => {
  const extent = Math.max(to - from, LEAST_EXTENT) * (1 + MARGIN);
  const middle = (from + to) / 2;
  return [middle - extent / 2, middle + extent / 2];
};

/** Widens a box to the south until it lies in the upper part of the map, which nothing covers. */
export function frameInUpperPart({ x0, x1, y0, y1 }: BoundingBox, visibleShare: number): BoundingBox {
  const [west, east] = around([x0, x1]);
  const [south, north] = around([y0, y1]);
  return { x0: west, x1: east, y0: north - (north - south) / Math.max(visibleShare, LEAST_MAP_SHARE), y1: north };
}
