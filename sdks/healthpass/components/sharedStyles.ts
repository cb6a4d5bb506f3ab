/*
 * Builds the style sheets for the health pass card, dose rows, member header and card photos from
 * the theme. Each factory takes colours from the scheme where it needs them and multiplies most
 * sizes by scale, so a gap of 14 becomes 21 at a scale of 1.5. Border widths and the minimum touch
 * target stay unscaled.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The title starts from a basis of 190 and grows. When that and the edit link don't fit on one
 * line, the header wraps and the link drops below.
 */
export const healthPassCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    body: { rowGap: 14 * scale },
    header: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    title: { color: colorScheme.primary, flexBasis: 190 * scale, flexGrow: 1, flexShrink: 1 },
    edit: { alignItems: 'center', justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET },
    editText: { color: colorScheme.primary, textDecorationLine: 'underline' },
  });

/**
 * The text takes the width left beside the fixed-size icon, so long dose details wrap inside the
 * row.
 */
export const covidHealthPassStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    dose: {
      alignItems: 'center',
      borderTopColor: colorScheme.lighterGray,
      borderTopWidth: 1,
      columnGap: 12 * scale,
      flexDirection: 'row',
      paddingVertical: 10 * scale,
    },
    doseIcon: { color: colorScheme.primary, height: 22 * scale, width: 22 * scale },
    doseText: { flex: 1 },
  });

/**
 * Puts name and date at opposite ends of a line, wrapping when they don't fit.
 */
export const userInfoHeaderStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    inverted: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
  });

/**
 * The aspect ratio sets a tile's height from its width: 130 wide gives 100 high. The photo fills
 * the tile absolutely and so can't change its size, and the hidden overflow clips it to the
 * rounded corners.
 */
export const vaccineCardImageContainerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    row: { columnGap: 12 * scale, flexDirection: 'row' },
    face: { flex: 1, rowGap: 6 * scale },
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      aspectRatio: 1.3,
      backgroundColor: colorScheme.lightestGray,
      borderColor: colorScheme.lightGray,
      borderRadius: 10 * scale,
      borderWidth: 1,
      overflow: 'hidden',
    },
    selected: { borderColor: colorScheme.white, borderWidth: 3 },
    photo: { ...StyleSheet.absoluteFill },
    label: { textAlign: 'center' },
    enlargedLabel: { color: colorScheme.white },
    errorIcon: { color: colorScheme.primary, height: 26 * scale, marginBottom: 4 * scale, width: 26 * scale },
  });
