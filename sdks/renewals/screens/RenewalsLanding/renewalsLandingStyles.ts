/*
 * Builds the landing styles from the theme, multiplying sizes by its scale. The content overrides
 * stay outside StyleSheet.create, being nested by text kind.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const renewalsLandingStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    card: { columnGap: 14 * scale, marginBottom: 24 * scale },
    cardTitle: { flex: 1 },
    icon: { color: colorScheme.white, height: 24 * scale, width: 24 * scale },
  }),
  contentRendererOverrides: { caption: { color: colorScheme.darkGray }, h2: { color: colorScheme.secondary } },
});
