/*
 * Builds the styles of the virtual care hub and its cards from the theme. Spacing is multiplied by
 * the scale, so 20 becomes 24 at a scale of 1.2.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const virtualCareHubStyles = ({ scale }: Theme) =>
  StyleSheet.create({ content: { paddingTop: 20 * scale }, header: { marginBottom: 20 * scale } });

export const virtualCareCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    heading: { alignItems: 'center', columnGap: 14 * scale, flexDirection: 'row', marginBottom: 8 * scale },
    illustration: { color: colorScheme.primary },
    button: { marginBottom: 0 },
    title: { flex: 1 },
    body: { color: colorScheme.darkGray, marginBottom: 14 * scale },
  });
