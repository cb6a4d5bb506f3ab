import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { legibleColor } from '@ui';

export const incentivesScreenStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    backBar: {
      alignItems: 'flex-start',
      backgroundColor: legibleColor(colorScheme.secondary),
      paddingHorizontal: 12 * scale,
    },
  });
