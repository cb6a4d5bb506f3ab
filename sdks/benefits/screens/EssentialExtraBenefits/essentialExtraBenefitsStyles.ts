/*
 * Derives the styles of the card grid from the theme. Sizes are multiplied by scale, so at a scale
 * of 1.5 the gap of 12 becomes 18, while border widths stay fixed.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The minimum width of 45% lets at most two cards share a row. selectedCard overrides the border
 * of cardContainer, so it must come later in a style array.
 */
export const essentialExtraBenefitsStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    benefitsSubContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 * scale },
    cardContainer: {
      alignItems: 'center',
      borderColor: colorScheme.gray,
      borderRadius: 12 * scale,
      borderWidth: 1,
      minWidth: '45%',
      minHeight: 130 * scale,
      paddingHorizontal: 12 * scale,
      paddingVertical: 28 * scale,
      rowGap: 10 * scale,
    },
    icon: { color: colorScheme.primary, height: 40 * scale, width: 40 * scale },
    selectedCard: { borderColor: colorScheme.success, borderWidth: 2 },
  });
