/*
 * Styles the plan documents page: a header set off by a thin bottom line, a muted period text and
 * evenly spaced links.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const planDocumentsStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    stickyHeader: {
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 16 * scale,
      rowGap: 8 * scale,
    },
    planPeriod: { color: colorScheme.darkGray },
    list: { rowGap: 8 * scale },
  });
