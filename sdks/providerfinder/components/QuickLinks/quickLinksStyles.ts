/*
 * Builds the styles of the quick links, their notice, rows and feedback from the theme. Most sizes
 * are multiplied by the theme's scale, and negative margins let the notice and the rows reach past
 * the page's side padding.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * Not multiplied by scale, unlike the icons drawn inside it.
 */
const touchTarget = {
  alignItems: 'center',
  height: MIN_TOUCH_TARGET,
  justifyContent: 'center',
  width: MIN_TOUCH_TARGET,
} as const;

/**
 * The nested container key is why the cards stay outside StyleSheet.create below. With a scale of
 * 1.5, card(140, 1.5) is 210 wide and at least 186 high.
 */
const card = (width: number, scale: number) =>
  ({
    container: {
      alignItems: 'center',
      flexShrink: 1,
      justifyContent: 'center',
      marginBottom: 0,
      minHeight: 124 * scale,
      width: width * scale,
    },
  }) as const;

/**
 * The row's padding is 5 * scale short of the layout's because each card wrapper adds that much
 * itself. With a padding of 20 and a scale of 1, 15 + 5 puts the first card 20 from the edge.
 */
export const quickLinksStyles = ({ colorScheme, layout, scale }: Theme) => ({
  quickLinks: StyleSheet.create({ container: {} }),
  quickLinksAlert: StyleSheet.create({
    alert: {
      alignItems: 'center',
      backgroundColor: colorScheme.lighterGray,
      columnGap: 8 * scale,
      flexDirection: 'row',
      marginBottom: 15 * scale,
      marginHorizontal: -layout.paddingHorizontal,
      paddingHorizontal: layout.paddingHorizontal,
    },
    closeButton: touchTarget,
    closeIcon: { color: colorScheme.midDarkGray, height: 24 * scale, width: 24 * scale },
    description: { flex: 1, marginBottom: 0, paddingVertical: 10 * scale },
  }),
  quickLinksCategory: {
    card: card(140, scale),
    largeCard: card(220, scale),
    ...StyleSheet.create({
      cards: { paddingHorizontal: layout.paddingHorizontal - 5 * scale },
      cardsScrollView: { marginBottom: 10 * scale, marginHorizontal: -layout.paddingHorizontal },
      cardWrapper: { paddingHorizontal: 5 * scale, paddingVertical: 8 * scale },
      description: { color: colorScheme.primary, marginTop: 8 * scale, textAlign: 'center' },
      feedback: { ...touchTarget, position: 'absolute', right: 5 * scale, top: 8 * scale },
      feedbackIcon: { color: colorScheme.midDarkGray, height: 18 * scale, width: 18 * scale },
      headerContainer: {
        alignItems: 'center',
        columnGap: 10 * scale,
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
      },
      icon: { color: colorScheme.primary, height: 36 * scale, width: 36 * scale },
    }),
  },
  quickLinksFeedback: StyleSheet.create({ description: { marginBottom: 15 * scale } }),
});
