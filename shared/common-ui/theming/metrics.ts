import { Dimensions } from 'react-native';

const DESIGN_WIDTH = 375;
const MAX_SCALE_FACTOR = 1.3;

const { width, height } = Dimensions.get('window');

/** Sizes grow more slowly than the window, so that a wider screen also shows more. Fixed at start-up. */
export const SCALE_FACTOR = Math.min(MAX_SCALE_FACTOR, Math.sqrt(Math.max(1, Math.min(width, height) / DESIGN_WIDTH)));

export const IS_TABLET = height < 1.6 * width;

export const MIN_TOUCH_TARGET = 44;

export const scaled = (units: number) => units * SCALE_FACTOR;

/** For a size given by a caller: a whole number is in design units, a fractional one is already scaled. */
export const scaledIfWhole = (size: number) => (Number.isInteger(size) ? scaled(size) : size);

/** A size in design units, as are those of `round`. */
export const square = (units: number) => ({ width: scaled(units), height: scaled(units) });

export const round = (units: number) => ({ ...square(units), borderRadius: scaled(units / 2) });

export const centered = { alignItems: 'center', justifyContent: 'center' } as const;

export const spacing = {
  u5: scaled(5),
  u10: scaled(10),
  u15: scaled(15),
  u20: scaled(20),
  u30: scaled(30),
  u40: scaled(40),
};

export const closeIconSize = square(26);

export const closeHitSlop = { top: scaled(8), right: scaled(8), bottom: scaled(8), left: scaled(8) };

/** A full touch target around a small drawing, taking up no more room in the layout than the drawing does. */
export const touchTargetAround = (units: number) => ({
  ...centered,
  height: MIN_TOUCH_TARGET,
  margin: (scaled(units) - MIN_TOUCH_TARGET) / 2,
  width: MIN_TOUCH_TARGET,
});
