/**
 * Describes how each kind of transit is drawn and explained. A table maps every key to its
 * details, and its keys form TransitIconKey, so a center can name only transit that has an icon.
 * TransitIcon draws from the details, while the legend groups icons by the entry that
 * getLegendEntry derives from them.
 */
export enum TransitMethod {
  BUS = 'BUS',
  FERRY = 'FERRY',
  SUBWAY = 'SUBWAY',
}

export enum TransitIconShape {
  CIRCLE = 'CIRCLE',
  /** Marks an express line. */
  ROTATED_SQUARE = 'ROTATED_SQUARE',
}

/**
 * Only the subway member carries a colour, shape and text, so transitMethod has to be checked
 * before they are read.
 */
export type TransitIconDetails =
  | { transitMethod: TransitMethod.BUS | TransitMethod.FERRY }
  | { transitMethod: TransitMethod.SUBWAY; backgroundColor: string; shape: TransitIconShape; text: string };

const subway = (text: string, backgroundColor: string, shape = TransitIconShape.CIRCLE): TransitIconDetails => ({
  backgroundColor,
  shape,
  text,
  transitMethod: TransitMethod.SUBWAY,
});

// Dark enough for the white letter on them.
const [BLUE, GREEN, ORANGE, PURPLE, RED] = ['#1F4FA8', '#1B7A3D', '#B8500F', '#8E2F96', '#C62828'];

/**
 * An annotation as Record<string, TransitIconDetails> would widen the keys to string; satisfies
 * checks the entries and keeps the exact names for TransitIconKey.
 */
const transitIcons = {
  BUS: { transitMethod: TransitMethod.BUS },
  FERRY: { transitMethod: TransitMethod.FERRY },
  SUBWAY_1: subway('1', RED),
  SUBWAY_2: subway('2', RED),
  SUBWAY_4: subway('4', GREEN),
  SUBWAY_6: subway('6', GREEN),
  SUBWAY_7: subway('7', PURPLE),
  SUBWAY_7_EXPRESS: subway('7', PURPLE, TransitIconShape.ROTATED_SQUARE),
  SUBWAY_A: subway('A', BLUE),
  SUBWAY_D: subway('D', ORANGE),
  SUBWAY_E: subway('E', BLUE),
  SUBWAY_F: subway('F', ORANGE),
} satisfies Record<string, TransitIconDetails>;

export type TransitIconKey = keyof typeof transitIcons;

export const getTransitIconDetails = (key: TransitIconKey): TransitIconDetails => transitIcons[key];

/** Which entry of the legend explains an icon. */
export function getLegendEntry(key: TransitIconKey) {
  const details = getTransitIconDetails(key);
  // SUBWAY_7 is a circle and gives localLine; SUBWAY_7_EXPRESS differs from it only in shape and
  // gives expressLine. Each name returned has to be a key of the content's legend.
  if (details.transitMethod === TransitMethod.SUBWAY)
    return details.shape === TransitIconShape.CIRCLE ? 'localLine' : 'expressLine';
  return details.transitMethod === TransitMethod.BUS ? 'busLine' : 'ferryLine';
}
