/*
 * Builds the styles of several dashboard widgets from the theme, with colours from its scheme and
 * most sizes multiplied by its scale. The result is keyed by widget, and a widget reads its own
 * group, as the cards widget does with cardWidget. The values are computed at the call, so a
 * changed theme needs a new call.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { legibleColor, round } from '@ui';

/**
 * At a scale of 1.5, a padding of 14 becomes 21. Percentages need no scaling: two half-width cards
 * take 96% of a row, and space-between leaves the other 4% as the gap. The ornament reaches past
 * the card's top right corner through negative offsets and relies on the card's hidden overflow to
 * be cut off there.
 */
export const widgetSheets = ({ colorScheme, scale }: Theme) => {
  // The programs entry is a plain object because it nests style groups and holds numberOfLines,
  // which is a text property and not a style.
  return {
    advanceAccessWidget: StyleSheet.create({
      card: { alignItems: 'flex-start', columnGap: 14 * scale, marginBottom: 24 * scale, shadowOpacity: 0.08 },
      icon: { color: colorScheme.primary, height: 30 * scale, width: 30 * scale },
      column: { flex: 1, rowGap: 8 * scale },
      button: { marginBottom: 0, marginTop: 4 * scale },
    }),
    cardWidget: StyleSheet.create({
      container: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginBottom: 12 * scale },
      card: { backgroundColor: legibleColor(colorScheme.secondary), marginBottom: 12 * scale, overflow: 'hidden' },
      halfWidth: { width: '48%' },
      fullWidth: { width: '100%' },
      // Room for a label of two lines, so that all rows are of one height.
      columnDirection: {
        flexGrow: 1,
        justifyContent: 'space-between',
        minHeight: 104 * scale,
        padding: 14 * scale,
        rowGap: 8 * scale,
      },
      rowDirection: { alignItems: 'center', columnGap: 15 * scale, flexDirection: 'row', padding: 14 * scale },
      // Echoes the discs of the other screens' headers.
      ornament: {
        ...round(110),
        backgroundColor: colorScheme.primary,
        opacity: 0.35,
        position: 'absolute',
        right: -36 * scale,
        top: -52 * scale,
      },
      icon: { color: colorScheme.white, height: 30 * scale, width: 30 * scale },
      label: { color: colorScheme.white, flexShrink: 1 },
    }),
    myHealthDashboardWidget: StyleSheet.create({
      container: { alignItems: 'center', paddingTop: 6 * scale, rowGap: 16 * scale },
      title: { maxWidth: 250 * scale, textAlign: 'center' },
      illustrations: { flexDirection: 'row', gap: 12 * scale, justifyContent: 'center' },
      holder: { ...round(64), alignItems: 'center', backgroundColor: colorScheme.utility5, justifyContent: 'center' },
      illustration: { color: colorScheme.primary, height: 32 * scale, width: 32 * scale },
      description: { color: colorScheme.darkGray, textAlign: 'center' },
      button: { alignSelf: 'stretch', marginBottom: 0 },
    }),
    programs: { imagelink: { image: { objectFit: 'fill' }, titleText: { numberOfLines: 2 } } } as const,
  };
};
