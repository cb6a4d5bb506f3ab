import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const incentivesScreenStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    backBar: { alignItems: 'flex-start', backgroundColor: colorScheme.secondary, paddingHorizontal: 12 * scale },
  });
