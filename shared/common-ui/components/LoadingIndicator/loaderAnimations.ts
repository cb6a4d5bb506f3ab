import { animated, animation, fixed } from '@platform/lottie/drawing';

import { fendraColors } from '../../theming/palette';
import { toChannels } from '../../utils/color';

const FRAMES = 72;

/** Passes through the values at even intervals over one loop. */
const overLoop = (values: number[], easing: Parameters<typeof animated>[1]) =>
  animated(
    values.map((value, index) => [(index * FRAMES) / (values.length - 1), [value]]),
    easing,
  );

interface Arc {
  color: string;
  /** The share of the ring that is drawn, in per cent: at the start, middle and end of a loop. */
  length: [number, number, number];
  name: string;
  opacity?: number;
  startAngle: number;
}

const toLayer = ({ color, length, name, opacity = 100, startAngle }: Arc) => ({
  name,
  shapes: [
    {
      ty: 'gr',
      nm: 'Ellipse 1',
      it: [
        { ty: 'el', d: 1, p: fixed([0, 0]), s: fixed([86, 86]) },
        { ty: 'tm', m: 1, s: fixed(0), e: overLoop(length, { leaving: 0.6 }), o: fixed(0) },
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
  transform: {
    o: fixed(opacity),
    p: fixed([50, 50, 0]),
    r: overLoop([startAngle, startAngle + 360], { leaving: 0, reaching: 0 }),
  },
});

/** Two arcs chase each other round a faint track. The layer names are the key paths that a brand recolors. */
const loader = (lead: string, trail: string, track: string) => {
  const arcs: Arc[] = [
    { name: 'Bright Blue', color: lead, length: [20, 55, 20], startAngle: 0 },
    { name: 'Dark Blue', color: trail, length: [25, 5, 25], startAngle: 240 },
    { name: 'White 3', color: track, length: [100, 100, 100], opacity: 14, startAngle: 0 },
  ];
  return { source: animation(100, 72, FRAMES, arcs.map(toLayer)) };
};

export const loaderLightBG = loader(fendraColors.PRIMARY, fendraColors.BLUE_4BB6FF, fendraColors.BLUE_003389);

export const loaderDarkBG = loader(fendraColors.WHITE, fendraColors.BLUE_BED2F6, fendraColors.WHITE);
