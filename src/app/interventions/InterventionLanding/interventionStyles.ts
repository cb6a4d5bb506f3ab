import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import type { Theme } from '@core/host';

export const interventionStyles = ({ colorScheme, layout, scale }: Theme, insets: EdgeInsets) =>
  StyleSheet.create({
    bottomBar: {
      backgroundColor: colorScheme.white,
      boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.12)',
      minHeight: 80 * scale,
      paddingBottom: Math.max(insets.bottom, 20 * scale),
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: 20 * scale,
    },
    closeButton: { marginBottom: 0 },
    container: { flex: 1 },
    content: {
      paddingBottom: 30 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: insets.top + 30 * scale,
    },
    upperArea: { backgroundColor: colorScheme.lightestGray, flex: 1, justifyContent: 'center' },
  });
