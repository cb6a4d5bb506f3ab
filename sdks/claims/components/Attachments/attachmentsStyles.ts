import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const attachFileStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { marginBottom: 12 * scale, rowGap: 12 * scale },
    alert: { marginBottom: 0 },
    listContainer: { rowGap: 8 * scale },
    infoTypeDescription: { color: colorScheme.darkGray, textAlign: 'center' },
  });

export const attachFileDrawerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    drawerOptionButton: { borderBottomColor: colorScheme.gray, borderBottomWidth: 1, paddingVertical: 6 * scale },
  });
