import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const compareProviderRatingsStyles = ({ colorScheme, scale }: Pick<Theme, 'colorScheme' | 'scale'>) =>
  StyleSheet.create({
    container: { alignItems: 'center' },
    starIcon: { color: colorScheme.pending, height: 16 * scale, marginRight: 2 * scale, width: 16 * scale },
    starLine: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  });
