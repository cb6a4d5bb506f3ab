// The logo's two animations in the Lottie format: a heartbeat that draws itself on a tile.

const FRAME_RATE = 60;
const WHITE = [1, 1, 1, 1];

/** The key path by which the heartbeat takes the brand's colour. */
export const PULSE_LAYER = 'Pulse';

const fixed = <Value>(value: Value) => ({ a: 0, k: value });

/** Eases from each value to the next, reaching each at its frame. */
const animated = (...stops: [frame: number, value: number[]][]) => ({
  a: 1,
  k: stops.map(([t, s]) => ({ i: { x: [0.3], y: [1] }, o: { x: [0.4], y: [0] }, s, t })),
});

type Property = ReturnType<typeof animated> | ReturnType<typeof fixed<number | number[]>>;

const PULSE_POINTS = [
  [-31, 2],
  [-15, 2],
  [-5, -21],
  [7, 23],
  [16, 2],
  [31, 2],
];
// New lists each time: the browser's player adds the points to them in place.
const corners = () => PULSE_POINTS.map(() => [0, 0]);

const tile = [
  { ty: 'rc', d: 1, p: fixed([0, 0]), s: fixed([100, 100]), r: fixed(29) },
  { ty: 'fl', c: fixed(WHITE), o: fixed(100) },
];

const pulse = (start: Property, end: Property) => [
  { ty: 'sh', ks: fixed({ c: false, i: corners(), o: corners(), v: PULSE_POINTS }) },
  { ty: 'tm', m: 1, s: start, e: end, o: fixed(0) },
  { ty: 'st', c: fixed(WHITE), lc: 2, lj: 2, o: fixed(100), w: fixed(7.5) },
];

function animation(frames: number, scale: Property, pulseShapes: object[]) {
  const layer = (nm: string, ind: number, shapes: object[]) => ({
    ty: 4,
    nm,
    ind,
    ip: 0,
    op: frames + 1,
    st: 0,
    ks: { a: fixed([0, 0, 0]), o: fixed(100), p: fixed([56, 56, 0]), r: fixed(0), s: scale },
    shapes,
  });
  const layers = [layer(PULSE_LAYER, 1, pulseShapes), layer('Tile', 2, tile)];
  return { v: '5.7.0', fr: FRAME_RATE, ip: 0, op: frames, w: 112, h: 112, assets: [], layers };
}

const percent = (value: number) => [value, value, 100];

export const introAnimation = animation(
  42,
  animated([0, percent(40)], [16, percent(108)], [26, percent(100)]),
  pulse(fixed(0), animated([10, [0]], [40, [100]])),
);

export const stillLogo = animation(1, fixed(percent(100)), pulse(fixed(0), fixed(100)));

export const thinkingAnimation = animation(
  72,
  animated([0, percent(100)], [24, percent(106)], [72, percent(100)]),
  pulse(animated([26, [0]], [72, [100]]), animated([0, [0]], [44, [100]])),
);
