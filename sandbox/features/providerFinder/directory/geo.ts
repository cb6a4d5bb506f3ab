/**
 * Places points a few miles apart and measures between them on a flat map, where a degree of
 * longitude shrinks with the cosine of its latitude.
 */
export interface Point {
  latitude: number;
  longitude: number;
}

const MILES_PER_DEGREE = 69;
const eastScale = ({ latitude }: Point) => MILES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180);

export function moved(from: Point, [east, north]: readonly [east: number, north: number]): Point {
  // Five decimals keep steps to about a metre.
  const round = (degrees: number) => Math.round(degrees * 1e5) / 1e5;
  return {
    latitude: round(from.latitude + north / MILES_PER_DEGREE),
    longitude: round(from.longitude + east / eastScale(from)),
  };
}

/** Exact enough below a few hundred miles. */
export function milesBetween(a: Point, b: Point): number {
  return Math.hypot((a.latitude - b.latitude) * MILES_PER_DEGREE, (a.longitude - b.longitude) * eastScale(a));
}
