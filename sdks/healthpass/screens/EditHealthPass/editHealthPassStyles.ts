/*
 * Styles the switch row and the loading layer of the edit screen.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The loading layer ignores touches, so the page beneath can still be scrolled and the alert
 * dismissed.
 */
export const editHealthPassStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    toggleRow: {
      alignItems: 'center',
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      columnGap: 12 * scale,
      flexDirection: 'row',
      minHeight: 60 * scale,
      paddingBottom: 10 * scale,
    },
    toggleLabel: { flex: 1 },
    loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  });
