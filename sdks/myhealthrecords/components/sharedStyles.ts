/*
 * Builds the styles of the empty-list card, the titled row and the list entry from the theme, with
 * spacing multiplied by its scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const noDataCardStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    illustration: { width: 160 * scale },
    noDataText: { marginBottom: 6 * scale, marginTop: 12 * scale, textAlign: 'center' },
    checkLaterText: { textAlign: 'center' },
  });

/**
 * Side by side, title and body share the width 1 to 2. The stacked variant needs no flex and keeps
 * only the vertical padding.
 */
export const rowElementStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    container: {
      columnGap: 12 * scale,
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingVertical: 5 * scale,
    },
    stacked: { paddingVertical: 5 * scale },
    textTitle: { flex: 1, marginBottom: 0 },
    bodyContainer: { flex: 2 },
  });

/** An entry of a list of records, parted from the next by a line. */
export const recordStyles = ({ colorScheme, scale }: Theme) => ({
  borderBottomColor: colorScheme.gray,
  borderBottomWidth: 1,
  marginBottom: 16 * scale,
  paddingBottom: 12 * scale,
  rowGap: 4 * scale,
});
