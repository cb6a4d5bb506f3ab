import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const visionServiceLimitStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    services: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      paddingBottom: 12 * scale,
      rowGap: 4 * scale,
    },
  });
