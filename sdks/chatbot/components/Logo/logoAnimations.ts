// The assistant's face: a tile with two eyes and the brand's heartbeat for a mouth.

import { animated, animation, fixed, line, type Stop } from '@platform/lottie/drawing';

export enum LogoExpression {
  IDLE = 'idle',
  SPEAKING = 'speaking',
  THINKING = 'thinking',
  WAITING = 'waiting',
}

const SIZE = 120;

/**
 * A scale for x, y and z. One argument scales evenly, so percent(60) is [60, 60, 100], while
 * percent(100, 8) keeps the width and flattens the height.
 */
const percent = (x: number, y = x) => [x, y, 100];

interface Motion {
  /** Moves the eyes from where they rest. */
  look?: Stop[];
  /** Closes them at a height of a few percent. */
  lids?: Stop[];
  /**
   * Scales the mouth about its own position, width and height apart.
   */
  mouth?: Stop[];
  /** In degrees. */
  tilt?: Stop[];
  size?: Stop[];
}

const WHITE = [1, 1, 1, 1];
const NAVY = [0, 0.2, 0.537, 1];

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

/**
 * Builds one animation from the motions given. A part without a motion keeps its resting place and
 * size.
 */
function face(frames: number, { lids, look, mouth, size, tilt }: Motion) {
  // The face's parts hang on its tile, and move with it.
  const onTile = { parent: 3 };
  // Stops are offsets from the resting place at y -12, because an animated position replaces the
  // fixed one below. A look of [7, -7] thus becomes [7, -19, 0], and [0, 0] is the face at rest.
  const eyesPosition = look && animated(look.map(([frame, [x = 0, y = 0]]) => [frame, [x, y - 12, 0]]));

  // The tile is the third layer, to which parent 3 refers. Adding or moving a layer means adapting
  // that number.
  return animation(SIZE, 30, frames, [
    {
      ...onTile,
      name: 'Eyes',
      shapes: [eye(-15), eye(15), fill(NAVY)],
      transform: { p: eyesPosition ?? fixed([0, -12, 0]), ...(lids && { s: animated(lids) }) },
    },
    {
      ...onTile,
      name: 'Mouth',
      shapes: [line(MOUTH_POINTS), { c: fixed(NAVY), lc: 2, lj: 2, o: fixed(100), ty: 'st', w: fixed(5) }],
      transform: { p: fixed([0, 17, 0]), ...(mouth && { s: animated(mouth) }) },
    },
    {
      name: 'Tile',
      shapes: [{ d: 1, p: fixed([0, 0]), r: fixed(30), s: fixed([96, 96]), ty: 'rc' }, fill(WHITE)],
      transform: {
        p: fixed([SIZE / 2, SIZE / 2, 0]),
        ...(size && { s: animated(size) }),
        ...(tilt && { r: animated(tilt) }),
      },
    },
  ]);
}

/**
 * Open, nearly shut four frames later, open again after nine: blinkAt(10) has stops at 10, 14 and
 * 19. A further blink in the same list has to start later than that, to keep the frames ascending.
 */
const blinkAt = (frame: number): Stop[] => [
  [frame, percent(100)],
  [frame + 4, percent(100, 8)],
  [frame + 9, percent(100)],
];

const tavrinLogoIdle1 = face(60, { lids: [...blinkAt(10), ...blinkAt(26)] });

const tavrinLogoIdle2 = face(60, {
  lids: blinkAt(30),
  tilt: [
    [0, [0]],
    [18, [-7]],
    [42, [7]],
    [60, [0]],
  ],
});

/**
 * Even stops press the mouth flat and odd ones stretch it. Seven stops make the last, index 6,
 * equal to the first, so the motion ends as it began.
 */
const tavrinLogoSpeaking = face(60, {
  mouth: [0, 10, 20, 30, 40, 50, 60].map((frame, index) => [frame, index % 2 ? percent(90, 170) : percent(100, 60)]),
  size: [
    [0, percent(100)],
    [30, percent(104)],
    [60, percent(100)],
  ],
});

const tavrinLogoLooking = face(90, {
  look: [
    [0, [0, 0]],
    [15, [-9, 0]],
    [35, [-9, 0]],
    [50, [9, 0]],
    [72, [9, 0]],
    [90, [0, 0]],
  ],
});

const tavrinLogoThinking1 = face(90, {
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

const tavrinLogoThinking2 = face(90, {
  lids: blinkAt(45),
  tilt: [
    [0, [0]],
    [20, [10]],
    [70, [10]],
    [90, [0]],
  ],
});

/**
 * The lids stay at 45 percent from frame 30 to 60, and the tile is smallest halfway through that,
 * at 45.
 */
const tavrinLogoWaiting = face(90, {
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

/**
 * The tuple type asks for at least one animation per expression, so the player has a first one to
 * fall back on. It picks among the entries at random with equal chances, one in three for
 * THINKING.
 */
export const logoAnimations: Record<LogoExpression, [object, ...object[]]> = {
  [LogoExpression.IDLE]: [tavrinLogoIdle1, tavrinLogoIdle2],
  [LogoExpression.SPEAKING]: [tavrinLogoSpeaking],
  [LogoExpression.THINKING]: [tavrinLogoLooking, tavrinLogoThinking1, tavrinLogoThinking2],
  [LogoExpression.WAITING]: [tavrinLogoWaiting],
};
