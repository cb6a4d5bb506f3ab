/*
 * Provides the style builders for the borough screen, its legend, its cards and its map, each
 * turning a theme into a style sheet. defaultStyles calls them and stores the results under the
 * names by which components read them from the context.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const quillonBoroughStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    list: { paddingTop: 16 * scale },
  });

/**
 * The controls may wrap onto a second row, which leaves room for long labels. The horizontal
 * padding comes from the theme's layout and is not multiplied by scale here.
 */
export const serviceCenterLegendStyles = ({ colorScheme, layout, mapMarker, scale }: Theme) =>
  StyleSheet.create({
    container: {
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 4 * scale,
    },
    controls: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
    entries: {
      columnGap: 18 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      paddingBottom: 10 * scale,
      rowGap: 6 * scale,
    },
    entry: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row' },
    text: { color: mapMarker.legendText },
  });

/**
 * The title takes the width the badges leave. At scale 1, two badges need 26 + 2 + 26 = 54 units
 * and sit at the right of the 80 reserved; three need 82 and widen the column.
 */
export const communityCenterCardStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    card: { paddingBottom: 6 * scale },
    header: { alignItems: 'center', columnGap: 10 * scale, flexDirection: 'row', marginBottom: 6 * scale },
    title: { flex: 1 },
    transit: { columnGap: 2 * scale, flexDirection: 'row', justifyContent: 'flex-end', minWidth: 80 * scale },
  });

/**
 * Both markers have the same size, so choosing one changes its colour alone. The card is pinned
 * over the bottom of the map and takes no layout space from it.
 */
export const serviceCentersMapStyles = ({ mapMarker, scale }: Theme) =>
  StyleSheet.create({
    container: { flex: 1 },
    activeMarker: { color: mapMarker.selected, height: 38 * scale, width: 38 * scale },
    defaultMarker: { color: mapMarker.default, height: 38 * scale, width: 38 * scale },
    card: { bottom: 0, left: 12 * scale, position: 'absolute', right: 12 * scale },
  });
