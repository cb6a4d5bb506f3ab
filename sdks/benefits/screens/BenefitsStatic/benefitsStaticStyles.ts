import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const benefitsStaticStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({ title: { color: colorScheme.utility1, marginBottom: 0, textAlign: 'center' } });
