/*
 * Builds the styles of the state selection screen; the picture and the margins follow the theme's
 * scale, the background its colour scheme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const stateSelectionStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white },
    illustration: { alignSelf: 'center', height: 120 * scale, width: 200 * scale },
    description: { marginVertical: 16 * scale, textAlign: 'center' },
  });
