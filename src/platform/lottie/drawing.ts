// The pieces of an animation in the Lottie format, for those that are drawn in code.

export const fixed = <Value>(value: Value) => ({ a: 0, k: value });

export type Stop = [frame: number, value: number[]];

/** How long a value lingers as it leaves a stop and as it reaches the next: from 0 (not at all) to 1. */
interface Easing {
  leaving?: number;
  reaching?: number;
}

/** Moves from each value to the next, reaching each at its frame. */
export const animated = (stops: Stop[], { leaving = 0.4, reaching = 0.6 }: Easing = {}) => ({
  a: 1,
  k: stops.map(([t, s]) => ({ i: { x: [1 - reaching], y: [1] }, o: { x: [leaving], y: [0] }, s, t })),
});

export type Property = ReturnType<typeof animated> | ReturnType<typeof fixed<number | number[]>>;

/** An open line through the points. */
export const line = (points: number[][]) => {
  // New lists each time: the browser's player adds the points to them in place.
  const corners = () => points.map(() => [0, 0]);
  return { ks: fixed({ c: false, i: corners(), o: corners(), v: points }), ty: 'sh' };
};

interface Layer {
  name: string;
  shapes: object[];
  /** Its place (`p`), size (`s`), turn (`r`) and opacity (`o`). */
  transform: Partial<Record<'o' | 'p' | 'r' | 's', Property>>;
  /** The number of the layer that it hangs on, counted from 1. */
  parent?: number;
}

/** A square animation. The first layer is in front. */
export const animation = (size: number, frameRate: number, frames: number, layers: Layer[]) => ({
  assets: [],
  fr: frameRate,
  h: size,
  ip: 0,
  layers: layers.map(({ name, parent, shapes, transform }, index) => ({
    ind: index + 1,
    ip: 0,
    ks: { a: fixed([0, 0, 0]), o: fixed(100), r: fixed(0), s: fixed([100, 100, 100]), ...transform },
    nm: name,
    // Beyond the end, where a player that has finished rests.
    op: frames + 1,
    ...(parent && { parent }),
    shapes,
    st: 0,
    ty: 4,
  })),
  op: frames,
  v: '5.7.0',
  w: size,
});
