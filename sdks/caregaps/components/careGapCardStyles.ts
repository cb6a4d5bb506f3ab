/*
 * Builds the care-gap card's styles from the theme. Sizes are multiplied by the scale, so the
 * 40-point icon keeps its proportion to the gaps around it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const careGapCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: 12 * scale },
    icon: { color: colorScheme.white, height: 40 * scale, width: 40 * scale },
    title: { alignSelf: 'stretch', marginBottom: 0, textAlign: 'center' },
    body: { alignSelf: 'stretch', textAlign: 'center' },
    buttons: { marginTop: 4 * scale, maxWidth: '100%', minWidth: 207 * scale },
  });
