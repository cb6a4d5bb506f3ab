/*
 * Builds the style sheets for the order details and the search summary from the theme, multiplying
 * each spacing by its scale so that the gaps grow together.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The negative bottom margin of paymentProblem pulls up what follows: at scale 1, its -12 and the
 * 12 above a prescription block leave no gap.
 */
export const ordersDetailStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    header: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      flexWrap: 'wrap',
      gap: 8 * scale,
    },
    date: { color: colorScheme.info, marginTop: 2 * scale },
    prescription: { gap: 2 * scale, marginTop: 12 * scale },
    note: { color: colorScheme.darkGray },
    paymentProblem: { marginBottom: -12 * scale, marginTop: 12 * scale },
  });

export const searchAndFilterStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    summary: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      columnGap: 12 * scale,
      flexWrap: 'wrap',
      marginVertical: 8 * scale,
    },
    filterLabel: { textTransform: 'uppercase' },
  });
