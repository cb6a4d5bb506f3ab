/*
 * Turns the host's theme into the styles of the older dashboard cards, with one entry for each
 * widget that reads them. Spacing and icon sizes are multiplied by the theme's scale, and colors
 * come from its color scheme. A few fragments are built first and then reused or spread into
 * several entries, so a change to one of them shows in more than one card.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export function legacySheets({ colorScheme, scale }: Theme) {
  // A tinted square whose side follows the scale: icon(16, color) at a scale of 1.5 is 24 by 24.
  // The claims arrow adds side margins of -6 to its 24, so at a scale of 1 it takes up only 12 of
  // the row's width.
  const icon = (size: number, color: string) => ({ color, height: size * scale, width: size * scale });
  const quiet = { color: colorScheme.darkGray };
  // The claims list cancels this vertical padding with a margin of -12 * scale, so the two numbers
  // have to change together.
  const row = {
    alignItems: 'center',
    columnGap: 12 * scale,
    flexDirection: 'row',
    paddingVertical: 12 * scale,
  } as const;
  const tiles = { columnGap: 15 * scale, flexDirection: 'row' } as const;
  // Takes the width that the icon and the arrow leave over, so long text wraps instead of pushing
  // the arrow out.
  const texts = { flex: 1, rowGap: 3 * scale };
  const rule = { borderTopColor: colorScheme.lightGray, borderTopWidth: 1 };

  // The swiper and graph entries are maps of styles for a child's parts, not single styles, so
  // they stay outside StyleSheet.create and the flat ones are spread in beside them. Columns pair
  // up by their 45% basis: in 300 points at a scale of 1, 135 + 10 + 135 fits and each grows to
  // 145, while a third wraps.
  return {
    actionItemsCardContent: StyleSheet.create({
      footer: { ...rule, paddingTop: 14 * scale },
      button: { marginBottom: 0 },
    }),
    caughtUpMessage: StyleSheet.create({
      container: row,
      icon: icon(37, colorScheme.dataVis2),
      texts,
      subtitle: quiet,
      arrow: icon(16, colorScheme.primary),
    }),
    // The rows' own padding stands in for the card's.
    claimsList: StyleSheet.create({ container: { marginVertical: -12 * scale } }),
    claimsListItem: StyleSheet.create({
      row,
      divider: rule,
      icon: { height: 24 * scale, width: 24 * scale },
      approved: { color: colorScheme.dataVis3 },
      denied: { color: colorScheme.dataVis7 },
      pending: { color: colorScheme.utility3 },
      texts,
      detail: quiet,
      cost: { alignItems: 'flex-end', rowGap: 3 * scale },
      amount: { color: colorScheme.utility3 },
      arrow: { ...icon(24, colorScheme.primary), marginHorizontal: -6 * scale },
    }),
    legacyEmptyCard: StyleSheet.create({
      container: { alignItems: 'center', padding: 20 * scale, rowGap: 8 * scale },
      icon: icon(37, colorScheme.midDarkGray),
      title: { textAlign: 'center' },
      subtitle: { ...quiet, textAlign: 'center' },
    }),
    marketDecommission: StyleSheet.create({
      description: { ...quiet, marginBottom: 10 * scale, textAlign: 'center' },
      link: { color: colorScheme.info, textDecorationLine: 'underline' },
    }),
    pharmacyWidget: StyleSheet.create({
      row: tiles,
      tile: { flex: 1 },
      card: {
        alignItems: 'center',
        columnGap: 8 * scale,
        flexGrow: 1,
        marginBottom: 12 * scale,
        paddingHorizontal: 12 * scale,
        shadowOpacity: 0.08,
      },
      illustration: icon(30, colorScheme.primary),
      title: { flex: 1 },
    }),
    planProgressSwiper: {
      swiper: { container: { marginBottom: 0 } },
      graph: { container: { alignSelf: 'center' } } as const,
      ...StyleSheet.create({
        page: { alignItems: 'center', paddingTop: 4 * scale, rowGap: 4 * scale },
        columns: {
          alignSelf: 'stretch',
          flexDirection: 'row',
          flexWrap: 'wrap',
          gap: 10 * scale,
          marginTop: 12 * scale,
        },
        // Grows from the bottom, so that the rings line up under names of any length.
        column: { flexBasis: '45%', flexGrow: 1, justifyContent: 'flex-end', rowGap: 8 * scale },
        wideColumn: { flexBasis: '100%' },
        centered: { textAlign: 'center' },
        caption: { ...quiet, textAlign: 'center' },
      }),
    },
    programsCard: StyleSheet.create({
      caption: { ...quiet, marginBottom: 12 * scale },
      column: { rowGap: 12 * scale },
      row: tiles,
      tile: { flex: 1 },
      card: { flexGrow: 1, rowGap: 6 * scale },
      imageHolder: { overflow: 'hidden', padding: 0 },
      image: { height: 120 * scale, width: '100%' },
      title: { ...quiet, textTransform: 'uppercase' },
    }),
  };
}
