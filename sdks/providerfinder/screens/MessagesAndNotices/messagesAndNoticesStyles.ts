/*
 * Builds the styles of the notice rows from the theme, with sizes multiplied by its scale and
 * colours taken from its scheme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const messagesAndNoticesStyles = ({ colorScheme, scale }: Theme) => {
  // Shared by both icons, which differ in colour only; a scale of 1.5 makes them 30 by 30.
  const icon = { height: 20 * scale, width: 20 * scale };
  return {
    alertText: { marginBottom: 0 },
    ...StyleSheet.create({
      contentContainerText: { flex: 1 },
      errorInfoIcon: { ...icon, color: colorScheme.error },
      noticeContainer: {
        borderBottomColor: colorScheme.gray,
        borderBottomWidth: 1 * scale,
        columnGap: 12 * scale,
        flexDirection: 'row',
        paddingVertical: 16 * scale,
      },
      noticeIcon: { ...icon, color: colorScheme.primary },
    }),
  };
};
