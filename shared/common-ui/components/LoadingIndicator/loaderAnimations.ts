import { fendraColors } from '../../theming/palette';
import { toChannels } from '../../utils/color';

const FRAMES = 72;

const fixed = <Value>(value: Value) => ({ a: 0, k: value });

const linear = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
const eased = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };

/** Passes through the values at even intervals over one loop. */
const animated = (easing: typeof linear, ...values: number[]) => ({
  a: 1,
  k: values.map((value, index) => ({ ...easing, s: [value], t: (index * FRAMES) / (values.length - 1) })),
});

interface Arc {
  color: string;
  /** The share of the ring that is drawn, in per cent: at the start, middle and end of a loop. */
  length: [number, number, number];
  name: string;
  opacity?: number;
  startAngle: number;
}

const toLayer = ({ color, length, name, opacity = 100, startAngle }: Arc, index: number) => ({
  ty: 4,
  nm: name,
  ind: index + 1,
  ip: 0,
  op: FRAMES,
  st: 0,
  ks: {
    a: fixed([0, 0, 0]),
    o: fixed(opacity),
    p: fixed([50, 50, 0]),
    r: animated(linear, startAngle, startAngle + 360),
    s: fixed([100, 100, 100]),
  },
  shapes: [
    {
      ty: 'gr',
      nm: 'Ellipse 1',
      it: [
        { ty: 'el', d: 1, p: fixed([0, 0]), s: fixed([86, 86]) },
        { ty: 'tm', m: 1, s: fixed(0), e: animated(eased, ...length), o: fixed(0) },
        {
          ty: 'st',
          nm: 'Stroke 1',
          lc: 2,
          lj: 2,
          o: fixed(100),
          w: fixed(11),
          c: fixed([...toChannels(color).map((channel) => channel / 255), 1]),
        },
        { ty: 'tr', a: fixed([0, 0]), o: fixed(100), p: fixed([0, 0]), r: fixed(0), s: fixed([100, 100]) },
      ],
    },
  ],
});

/** Two arcs chase each other round a faint track. The layer names are the key paths that a brand recolours. */
const loader = (lead: string, trail: string, track: string) => {
  const arcs: Arc[] = [
    { name: 'Bright Blue', color: lead, length: [20, 55, 20], startAngle: 0 },
    { name: 'Dark Blue', color: trail, length: [25, 5, 25], startAngle: 240 },
    { name: 'White 3', color: track, length: [100, 100, 100], opacity: 14, startAngle: 0 },
  ];
  return { source: { v: '5.7.0', fr: 72, ip: 0, op: FRAMES, w: 100, h: 100, assets: [], layers: arcs.map(toLayer) } };
};

export const loaderLightBG = loader(fendraColors.PRIMARY, fendraColors.BLUE_4BB6FF, fendraColors.BLUE_003389);

export const loaderDarkBG = loader(fendraColors.WHITE, fendraColors.BLUE_BED2F6, fendraColors.WHITE);
