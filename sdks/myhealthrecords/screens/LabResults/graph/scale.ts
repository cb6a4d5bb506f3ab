import { clamp } from '@core/utils';

import type { ObservationRange } from '../../../services/types';

/** Degrees that the scale spans, clockwise over the top from the lower left. The gap is at the bottom. */
const SPAN = 270;
const START = -225;

/** Where a value lies on the scale, from 0 to 1. The normal range is its middle third. */
export function getPosition(value: number, { max, min }: ObservationRange): number {
  const width = max - min;
  // The only normal value is the middle.
  if (width === 0) return value === min ? 0.5 : Number(value > min);
  return clamp((value - (min - width)) / (3 * width), 0, 1);
}

/** The stretch of a circle between two places on the scale: how far to turn the circle, and how to dash it. */
export function getArc(from: number, to: number, radius: number) {
  const circumference = 2 * Math.PI * radius;
  const length = (to - from) * (SPAN / 360) * circumference;
  return { dash: [length, circumference - length], rotation: START + SPAN * from };
}

/** A place on the scale, as a point on the circle of `radius` around (`radius`, `radius`). */
export function getPoint(position: number, radius: number) {
  const angle = ((START + SPAN * position) * Math.PI) / 180;
  return { x: radius + radius * Math.cos(angle), y: radius + radius * Math.sin(angle) };
}
