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
