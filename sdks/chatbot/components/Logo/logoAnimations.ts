// The assistant's face in the Lottie format: a tile with two eyes and the brand's heartbeat for a mouth.

export enum LogoExpression {
  IDLE = 'idle',
  SPEAKING = 'speaking',
  THINKING = 'thinking',
  WAITING = 'waiting',
}

type Value = number[];
type Stop = [frame: number, value: Value];

const fixed = (value: Value | number) => ({ a: 0, k: value });

const animated = (stops: Stop[]) => ({
  a: 1,
  k: stops.map(([t, s]) => ({ i: { x: [0.4], y: [1] }, o: { x: [0.4], y: [0] }, s, t })),
});

const percent = (x: number, y = x): Value => [x, y, 100];

interface Motion {
  /** Moves the eyes from where they rest. */
  look?: Stop[];
  /** Closes them at a height of a few percent. */
  lids?: Stop[];
  mouth?: Stop[];
  /** In degrees. */
  tilt?: Stop[];
  size?: Stop[];
}

const WHITE = [1, 1, 1, 1];
const NAVY = [0, 0.2, 0.537, 1];
const CENTER = [60, 60, 0];

const fill = (color: number[]) => ({ c: fixed(color), o: fixed(100), ty: 'fl' });
const eye = (x: number) => ({ d: 1, p: fixed([x, 0]), s: fixed([11, 15]), ty: 'el' });

const MOUTH_POINTS = [
  [-20, 0],
  [-9, 0],
  [-4, -9],
  [4, 9],
  [9, 0],
  [20, 0],
];
// New lists each time: the browser's player adds the points to them in place.
const corners = () => MOUTH_POINTS.map(() => [0, 0]);

function animation(frames: number, { lids, look, mouth, size, tilt }: Motion) {
  const layer = (ind: number, nm: string, shapes: object[], transform: object) => ({
    ind,
    ip: 0,
    ks: { a: fixed([0, 0, 0]), o: fixed(100), p: fixed(CENTER), r: fixed(0), s: fixed(percent(100)), ...transform },
    nm,
    op: frames + 1,
    shapes,
    st: 0,
    ty: 4,
  });
  // The face's parts hang on its tile, and move with it.
  const onTile = (y: number) => ({ p: fixed([0, y, 0]) });
  const eyesPosition = look && { p: animated(look.map(([frame, [x = 0, y = 0]]) => [frame, [x, y - 12, 0]])) };

  return {
    assets: [],
    fr: 30,
    h: 120,
    ip: 0,
    layers: [
      {
        ...layer(1, 'Eyes', [eye(-15), eye(15), fill(NAVY)], {
          ...onTile(-12),
          ...eyesPosition,
          ...(lids && { s: animated(lids) }),
        }),
        parent: 3,
      },
      {
        ...layer(
          2,
          'Mouth',
          [
            { ks: fixed({ c: false, i: corners(), o: corners(), v: MOUTH_POINTS } as never), ty: 'sh' },
            { c: fixed(NAVY), lc: 2, lj: 2, o: fixed(100), ty: 'st', w: fixed(5) },
          ],
          { ...onTile(17), ...(mouth && { s: animated(mouth) }) },
        ),
        parent: 3,
      },
      layer(3, 'Tile', [{ d: 1, p: fixed([0, 0]), r: fixed(30), s: fixed([96, 96]), ty: 'rc' }, fill(WHITE)], {
        ...(size && { s: animated(size) }),
        ...(tilt && { r: animated(tilt) }),
      }),
    ],
    op: frames,
    v: '5.7.0',
    w: 120,
  };
}

const blinkAt = (frame: number): Stop[] => [
  [frame, percent(100)],
  [frame + 4, percent(100, 8)],
  [frame + 9, percent(100)],
];

const tavrinLogoIdle1 = animation(60, { lids: [...blinkAt(10), ...blinkAt(26)] });

const tavrinLogoIdle2 = animation(60, {
  lids: blinkAt(30),
  tilt: [
    [0, [0]],
    [18, [-7]],
    [42, [7]],
    [60, [0]],
  ],
});

const tavrinLogoSpeaking = animation(60, {
  mouth: [0, 10, 20, 30, 40, 50, 60].map((frame, index) => [frame, index % 2 ? percent(90, 170) : percent(100, 60)]),
  size: [
    [0, percent(100)],
    [30, percent(104)],
    [60, percent(100)],
  ],
});

const tavrinLogoLooking = animation(90, {
  look: [
    [0, [0, 0]],
    [15, [-9, 0]],
    [35, [-9, 0]],
    [50, [9, 0]],
    [72, [9, 0]],
    [90, [0, 0]],
  ],
});

const tavrinLogoThinking1 = animation(90, {
  look: [
    [0, [0, 0]],
    [18, [7, -7]],
    [72, [7, -7]],
    [90, [0, 0]],
  ],
  mouth: [
    [0, percent(100)],
    [18, percent(60)],
    [72, percent(60)],
    [90, percent(100)],
  ],
});

const tavrinLogoThinking2 = animation(90, {
  lids: blinkAt(45),
  tilt: [
    [0, [0]],
    [20, [10]],
    [70, [10]],
    [90, [0]],
  ],
});

const tavrinLogoWaiting = animation(90, {
  lids: [
    [0, percent(100)],
    [30, percent(100, 45)],
    [60, percent(100, 45)],
    [90, percent(100)],
  ],
  size: [
    [0, percent(100)],
    [45, percent(95)],
    [90, percent(100)],
  ],
});

export const logoAnimations: Record<LogoExpression, [object, ...object[]]> = {
  [LogoExpression.IDLE]: [tavrinLogoIdle1, tavrinLogoIdle2],
  [LogoExpression.SPEAKING]: [tavrinLogoSpeaking],
  [LogoExpression.THINKING]: [tavrinLogoLooking, tavrinLogoThinking1, tavrinLogoThinking2],
  [LogoExpression.WAITING]: [tavrinLogoWaiting],
};
