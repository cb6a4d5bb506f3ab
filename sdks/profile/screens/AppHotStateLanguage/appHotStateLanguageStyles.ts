import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const appHotStateLanguageStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    support: { color: colorScheme.darkGray, marginTop: 16 * scale },
  });
