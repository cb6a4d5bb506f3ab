/*
 * Builds the landing screen's styles from the theme; distances grow with `scale`, so at 1.5 the
 * top padding is 30.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const careTeamLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    content: { paddingTop: 20 * scale },
    section: { marginBottom: 12 * scale },
    header: { marginBottom: 12 * scale, rowGap: 4 * scale },
    description: { color: colorScheme.darkGray },
  });
