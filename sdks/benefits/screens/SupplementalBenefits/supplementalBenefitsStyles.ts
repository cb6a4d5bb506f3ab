/*
 * Lays out a bulleted row in which the bullet sits on the text's baseline and the text takes the
 * remaining width.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const supplementalBenefitsStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    bullet: { color: colorScheme.primary },
    bulletText: { flex: 1 },
    cell: { alignItems: 'baseline', columnGap: 8 * scale, flexDirection: 'row' },
  });
