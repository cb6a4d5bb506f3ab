/**
 * Holds the color values and gradients that the rest of the kit draws on. Where a name contains
 * hex digits they repeat the value, so a changed color needs a new name too.
 */
export const fendraColors = {
  WHITE: '#FFFFFF',
  BLACK: '#000000',
  PRIMARY: '#0B63CE',
  /** Already translucent, unlike the other entries, which can all take a two-digit alpha. */
  BACKDROP: '#0B1B3399',
  GRAY_333333: '#333333',
  GRAY_4A4A4A: '#4A4A4A',
  GRAY_666666: '#666666',
  GRAY_949494: '#949494',
  GRAY_CCCCCC: '#CCCCCC',
  GRAY_E4E4E4: '#E4E4E4',
  GRAY_EEEEEE: '#EEEEEE',
  GRAY_F7F7F7: '#F7F7F7',
  GRAY_F9F9F9: '#F9F9F9',
  BLUE_003389: '#003389',
  BLUE_113966: '#113966',
  BLUE_2453A6: '#2453A6',
  BLUE_BED2F6: '#BED2F6',
  BLUE_E6EFFF: '#E6EFFF',
  BLUE_4BB6FF: '#4BB6FF',
  BLUE_0899FF: '#0899FF',
  BLUE_4399FA: '#4399FA',
  BLUE_00E5FB: '#00E5FB',
  ACCENT_CB0042: '#CB0042',
  ACCENT_108808: '#108808',
  ACCENT_0C7905: '#0C7905',
  ACCENT_00D795: '#00D795',
  ACCENT_3BB273: '#3BB273',
  ACCENT_BFF5E4: '#BFF5E4',
  ACCENT_005555: '#005555',
  ACCENT_511284: '#511284',
  ACCENT_CB2A73: '#CB2A73',
  ACCENT_FF4D61: '#FF4D61',
  ACCENT_F2BC35: '#F2BC35',
  ACCENT_FF790B: '#FF790B',
  ACCENT_A35C00: '#A35C00',
};

/**
 * Kept apart from the main palette, which the theming index exports as `colors`; these do not
 * appear there.
 */
export const nonFendraColors = {
  BLUE_MILD: '#2561C9',
  GRAY_LIGHT_BORDER: '#BDBDBD',
  BLUE_3C70CD: '#3C70CD',
  BLUE_D4E0F4: '#D4E0F4',
};

/** Color stops, first stop first. */
export type Gradient = readonly string[];

/**
 * `GRADIENT_PRIMARY` repeats the value of `PRIMARY`, so change both together. Its `colorAt` at 0.5
 * is `#3b51d0`, each channel halfway and rounded.
 */
export const gradients = {
  GRADIENT_PRIMARY: ['#0B63CE', '#6A3FD1'] as Gradient,
  GRADIENT_0069DA_TO_1DBCFF: ['#0069DA', '#1DBCFF'] as Gradient,
  GRADIENT_114181_TO_459DFF: ['#114181', '#459DFF'] as Gradient,
};
