/*
 * Turns the theme into the styles of the landing screen's menu cards, widget section and recent
 * visits card. Fixed sizes are multiplied by `scale`, while side padding taken from `layout` is
 * used as it comes.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * `overflow: 'hidden'` clips the gradient to the card's rounded corners. `narrow` replaces the
 * side padding of `gradientContainer`, so it has to come after it in a style array.
 */
export const menuCardStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    cardContainer: { borderRadius: 12 * scale, overflow: 'hidden' },
    gradientContainer: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      justifyContent: 'space-between',
      minHeight: 72 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 14 * scale,
    },
    narrow: { paddingHorizontal: 10 * scale },
    cardTitle: { color: colorScheme.white, flexShrink: 1, marginBottom: 0 },
    icon: { color: colorScheme.white, height: 40 * scale, width: 40 * scale },
    startGradient: { color: colorScheme.utility1 },
    endGradient: { color: colorScheme.primary },
  });

/**
 * The negative margin of `widgetSection` cancels a parent's side padding of the same size, and its
 * own padding brings the content back in line.
 */
export const myHealthRecordsLandingStyles = ({ colorScheme, layout, scale }: Theme) => ({
  ...StyleSheet.create({
    menuCardContainer: { marginBottom: 24 * scale, rowGap: 12 * scale },
    widgetSection: {
      backgroundColor: colorScheme.lighterGray,
      marginBottom: 12 * scale,
      marginHorizontal: -layout.paddingHorizontal,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 20 * scale,
      rowGap: 20 * scale,
    },
  }),
  importRecordsLink: { borderBottom: { borderBottomWidth: 0 } },
});

/**
 * `card` and `navigationLink` nest styles under part names, so they stay outside
 * `StyleSheet.create`, which takes flat styles.
 */
export const recentVistsCardStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    details: { paddingBottom: 20 * scale },
    title: { flexShrink: 1, marginBottom: 0 },
    titleContainer: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginBottom: 12 * scale,
    },
    titleIcon: { color: colorScheme.primary, height: 26 * scale, width: 26 * scale },
  }),
  card: { container: { marginBottom: 0, paddingVertical: 4 * scale } },
  navigationLink: { borderBottom: { borderBottomWidth: 0 } },
});
