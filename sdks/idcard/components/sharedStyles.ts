/*
 * Builds the style sheets for the card, the temporary card and the sending forms from a theme.
 * Each function is pure, so a new theme or scale means calling it again. Spacing, radii and the
 * icon size are multiplied by scale, whereas border widths stay at 1. At a scale of 1.25, a
 * padding of 16 becomes 20 and a border is still 1.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The close button's area uses MIN_TOUCH_TARGET unscaled, so the icon's size can vary with the
 * scale while the area that takes the press does not. In bannerContainer the specific
 * paddingBottom wins over padding, giving 6 below and 16 on the other sides. The zoomStage clips
 * what reaches past it while the card turns.
 */
export const idCardStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: colorScheme.white, flex: 1 },
    content: { paddingTop: 16 * scale, rowGap: 14 * scale },
    indicationRow: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: 6 * scale,
    },
    muted: { color: colorScheme.darkGray },
    slide: { alignItems: 'center', rowGap: 12 * scale },
    cardBorder: { borderColor: colorScheme.midLightGray, borderRadius: 12 * scale, borderWidth: 1 },
    bannerContainer: {
      backgroundColor: colorScheme.lightestGray,
      borderRadius: 12 * scale,
      padding: 16 * scale,
      paddingBottom: 6 * scale,
    },
    closeIconWrapper: {
      alignItems: 'center',
      alignSelf: 'flex-end',
      height: MIN_TOUCH_TARGET,
      justifyContent: 'center',
      margin: layout.paddingHorizontal / 2,
      width: MIN_TOUCH_TARGET,
    },
    closeIcon: { color: colorScheme.primary, height: 28 * scale, width: 28 * scale },
    zoomStage: { alignItems: 'center', flex: 1, justifyContent: 'center', overflow: 'hidden' },
  });

/**
 * The slide centres its children, so the card stretches itself to take the full width. Hiding the
 * overflow clips the coloured header to the rounded corners; without it, the square corners would
 * cover the border. The dividing line belongs to each row, so a row left out for want of a value
 * leaves no stray line.
 */
export const transientIdCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    card: {
      alignSelf: 'stretch',
      borderColor: colorScheme.midLightGray,
      borderRadius: 12 * scale,
      borderWidth: 1,
      overflow: 'hidden',
    },
    header: { backgroundColor: colorScheme.primary, padding: 16 * scale, rowGap: 4 * scale },
    headerText: { color: colorScheme.white },
    row: {
      borderBottomColor: colorScheme.lighterGray,
      borderBottomWidth: 1,
      paddingHorizontal: 16 * scale,
      paddingVertical: 10 * scale,
    },
  });

/**
 * SendForm uses intro and buttons around its children. Their margins set the gaps above and below
 * the fields, so the fields need none of their own at either end.
 */
export const sendIdCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    intro: { marginBottom: 20 * scale },
    address: {
      backgroundColor: colorScheme.lightestGray,
      borderRadius: 12 * scale,
      marginBottom: 12 * scale,
      padding: 16 * scale,
      rowGap: 6 * scale,
    },
    link: { color: colorScheme.primary, textDecorationLine: 'underline' },
    buttons: { marginTop: 20 * scale },
  });
