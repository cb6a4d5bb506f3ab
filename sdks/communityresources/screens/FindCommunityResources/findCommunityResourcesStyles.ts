/*
 * Builds the style sheet of the search screen from the host's theme. Spacing and icon sizes are
 * multiplied by the theme's scale, while the column widths are percentages of the row.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Three categories at 33.3% take 99.9% of the row, so a fourth wraps. The row has a rowGap but no
 * columnGap, since a gap between columns would push the third one onto the next line; the space
 * comes from the padding inside each cell. Wide categories start at 50%, two to a row, and grow to
 * fill a row they have to themselves.
 */
export const findCommunityResourcesStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    header: { backgroundColor: colorScheme.primary },
    searchInput: { paddingHorizontal: layout.paddingHorizontal, paddingVertical: 14 * scale, rowGap: 10 * scale },
    rightContainer: { alignItems: 'center', columnGap: 4 * scale, flexDirection: 'row', justifyContent: 'flex-end' },
    markerIcon: { color: colorScheme.white, height: 16 * scale, width: 16 * scale },
    location: { color: colorScheme.white, flexShrink: 1 },
    content: { paddingTop: 20 * scale },
    categories: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 16 * scale, rowGap: 20 * scale },
    category: {
      alignItems: 'center',
      maxWidth: '100%',
      minWidth: '33.3%',
      paddingHorizontal: 4 * scale,
      rowGap: 6 * scale,
    },
    wideCategory: { flexGrow: 1, minWidth: '50%', paddingHorizontal: 0 },
    categoryIcon: { color: colorScheme.white, height: 28 * scale, width: 28 * scale },
    categoryLabel: { textAlign: 'center' },
    sectionHeader: {
      alignItems: 'center',
      backgroundColor: colorScheme.lighterGray,
      borderRadius: 8 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      marginTop: 8 * scale,
      paddingHorizontal: 12 * scale,
    },
    suggestion: { color: colorScheme.utility3 },
    sectionTitle: { flexShrink: 1, textTransform: 'uppercase' },
  });
