/**
 * Names the kit's spacings, paddings and corner radii, and gives their sizes as plain numbers.
 * buildTheme finds these values by their full key, so a renamed key must also be renamed in the
 * token entries that use it.
 */
export const dimensions = {
  'Spacings/0': 0,
  'Spacings/half': 4,
  'Spacings/1': 8,
  'Spacings/2': 16,
  'Spacings/3': 24,
  'Spacings/4': 32,
  'Spacings/5': 40,
  'Spacings/8': 64,
  'Spacings/9': 72,
  'Paddings/Paddings/Cards/None': 0,
  'Paddings/Paddings/Cards/4': 4,
  'Paddings/Paddings/Cards/8': 8,
  'Paddings/Paddings/Cards/12': 12,
  'Paddings/Paddings/Cards/16': 16,
  'Paddings/Paddings/Cards/24': 24,
  'Paddings/Page/8': 8,
  'Paddings/Page/16': 16,
  'Paddings/Page/24': 24,
  'Paddings/Page/Left-right/16': 16,
};

export type DimensionName = keyof typeof dimensions;

/**
 * A radius past half of a shape's height gives fully round ends, which is what 999 does: a control
 * 44 high needs only 22.
 */
export const borderRadius = {
  'Corner/Extra-small': 4,
  'Corner/Small': 8,
  'Corner/Medium': 12,
  'Corner/Large': 16,
  'Corner/Full': 999,
  'Component/Corner Radius/Button': 32,
  'Component/Corner Radius/Chip': 16,
};

export type CornerName = keyof typeof borderRadius;

/**
 * Stands outside both maps, so layers don't change it and a token entry can't name it.
 */
export const MIN_TOUCH_TARGET = 44;
