/*
 * Builds the style sheets of the search results screen and of the filter drawer from the host's
 * theme. Both are plain functions of the theme, so another colour scheme or scale takes effect
 * only through a new call. Lengths written here as numbers grow with `scale`, apart from the
 * borders, which stay at 1.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * In `titleRow` the title starts at 70% of the width and grows, so a neighbour that doesn't fit
 * beside it wraps onto a line below.
 */
export const localResourcesSearchResultStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    controls: {
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      paddingBottom: 10 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: 4 * scale,
      rowGap: 4 * scale,
    },
    summary: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
    sort: { marginBottom: 4 * scale },
    chips: { columnGap: 8 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    list: { paddingTop: 0 },
    item: {
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      paddingVertical: 14 * scale,
      rowGap: 4 * scale,
    },
    itemRow: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row' },
    titleRow: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    title: { flexBasis: '70%', flexGrow: 1 },
    itemText: { flex: 1, rowGap: 2 * scale },
    caption: { color: colorScheme.darkGray },
    chevron: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    categoryTextColor: { color: colorScheme.utility3 },
  });

export const filterResourcesStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({ intro: { backgroundColor: colorScheme.white, paddingBottom: 10 * scale, rowGap: 2 * scale } });
