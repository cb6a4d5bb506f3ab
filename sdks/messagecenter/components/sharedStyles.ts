import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const pageStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    section: { marginBottom: 20 * scale, rowGap: 10 * scale },
    secondary: { color: colorScheme.darkGray },
  });

export const messageTextInputStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    input: { minHeight: 250 * scale, textAlignVertical: 'top' },
    shortInput: { minHeight: 150 * scale },
    field: { marginBottom: 0 },
    footer: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginBottom: 10 * scale,
      minHeight: 32 * scale,
    },
    counter: { color: colorScheme.darkGray, marginLeft: 'auto' },
    attachment: { alignItems: 'center', columnGap: 8 * scale, flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap' },
  });
