/*
 * Holds two style sheets, one for the statements screen and one for a single statement in its
 * list.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The raised `zIndex` draws the tabs above the list that follows them.
 */
export const eobsSummaryStyles = ({ colorScheme, layout }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.lighterGray, flex: 1 },
    tabsContainer: {
      backgroundColor: colorScheme.white,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: layout.paddingHorizontal,
      zIndex: 2,
    },
  });

/**
 * Literal sizes are multiplied by `scale`, the layout padding is used as given. The statement row
 * may wrap, so a long link moves below the date.
 */
export const eobDetailsStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    rowContainer: {
      backgroundColor: colorScheme.white,
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 0.5 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 6 * scale,
      rowGap: 6 * scale,
    },
    statementContainer: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
    fields: { rowGap: 6 * scale },
  });
