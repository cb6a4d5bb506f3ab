// The logo's animations: a heartbeat that draws itself on a tile.

import { animated, animation, fixed, line, type Property, type Stop } from '@platform/lottie/drawing';

/**
 * At the intro's peak of 108 percent the 100-unit tile spans 108 units, which still fits this
 * square.
 */
const SIZE = 112;
const FRAME_RATE = 60;
const WHITE = [1, 1, 1, 1];

/** The key path by which the heartbeat takes the brand's color. */
export const PULSE_LAYER = 'Pulse';

const eased = (...stops: Stop[]) => animated(stops, { reaching: 0.7 });

const PULSE_POINTS = [
  [-31, 2],
  [-15, 2],
  [-5, -21],
  [7, 23],
  [16, 2],
  [31, 2],
];

const tile = [
  { ty: 'rc', d: 1, p: fixed([0, 0]), s: fixed([100, 100]), r: fixed(29) },
  { ty: 'fl', c: fixed(WHITE), o: fixed(100) },
];

/**
 * Trims the line to the part between start and end, in percent of its length: equal values draw
 * nothing, 0 and 100 the whole heartbeat.
 */
const pulse = (start: Property, end: Property) => [
  line(PULSE_POINTS),
  { ty: 'tm', m: 1, s: start, e: end, o: fixed(0) },
  { ty: 'st', c: fixed(WHITE), lc: 2, lj: 2, o: fixed(100), w: fixed(7.5) },
];

/**
 * Both layers share one transform, so the heartbeat scales with the tile; it comes first because
 * Lottie paints earlier layers on top.
 */
function logo(frames: number, scale: Property, pulseShapes: object[]) {
  const transform = { p: fixed([SIZE / 2, SIZE / 2, 0]), s: scale };
  return animation(SIZE, FRAME_RATE, frames, [
    { name: PULSE_LAYER, shapes: pulseShapes, transform },
    { name: 'Tile', shapes: tile, transform },
  ]);
}

const percent = (value: number) => [value, value, 100];

export const introAnimation = logo(
  42,
  eased([0, percent(40)], [16, percent(108)], [26, percent(100)]),
  pulse(fixed(0), eased([10, [0]], [40, [100]])),
);

export const stillLogo = logo(1, fixed(percent(100)), pulse(fixed(0), fixed(100)));

/**
 * The line's tail starts to vanish at frame 26 while its head runs on until 44. At 72 nothing is
 * left and the scale is back at 100, so a repeat joins without a jump.
 */
export const thinkingAnimation = logo(
  72,
  eased([0, percent(100)], [24, percent(106)], [72, percent(100)]),
  pulse(eased([26, [0]], [72, [100]]), eased([0, [0]], [44, [100]])),
);
