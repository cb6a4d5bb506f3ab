/*
 * Computes the card link's sheet from the theme's colors and scale.
 */
import type { ViewStyle } from 'react-native';

import type { Theme } from '@core/host';

import type { IconStyle } from '../../theming/types';

export type CardLinkSheet = Record<'card' | 'container' | 'contentContainer', ViewStyle> & { icon: IconStyle };

/**
 * The card's own bottom margin is cleared and moved to the touchable; inside it, the gap below the
 * card would respond to presses.
 */
export const cardLinkStyles = ({ colorScheme, scale }: Theme): CardLinkSheet => ({
  card: {
    alignItems: 'center',
    flexDirection: 'row',
    marginBottom: 0,
    paddingLeft: 15 * scale,
    paddingRight: 7 * scale,
    paddingVertical: 15 * scale,
  },
  container: { marginBottom: 15 * scale },
  contentContainer: { flex: 1 },
  icon: { color: colorScheme.primary, height: 24 * scale, width: 24 * scale },
});
