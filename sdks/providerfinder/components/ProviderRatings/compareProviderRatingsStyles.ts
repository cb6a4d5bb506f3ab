/*
 * Centres the rating of a comparison column and colours its star and link.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Asks for just two parts of the theme, so callers needn't hold a whole one.
 */
export const compareProviderRatingsStyles = ({ colorScheme, scale }: Pick<Theme, 'colorScheme' | 'scale'>) =>
  StyleSheet.create({
    container: { alignItems: 'center' },
    ratings: { flexShrink: 1, textAlign: 'center' },
    ratingsLink: { color: colorScheme.primary },
    starIcon: { color: colorScheme.pending, height: 16 * scale, marginRight: 2 * scale, width: 16 * scale },
    starLine: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  });
