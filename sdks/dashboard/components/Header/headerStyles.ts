/*
 * Builds the styles for the home header, its logos and its two buttons from the theme. The header
 * is a wrapping row: when logo and buttons do not fit side by side, the buttons move to a second
 * line, with rowGap between the two.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/** The room that the header leaves below itself. */
export const HEADER_GAP = 24;

export function headerSheets({ colorScheme, layout, scale }: Theme) {
  // Shared by both root styles; rootContainer adds negative side margins that widen it by 20 times
  // the scale on each side. The const assertion keeps values such as 'row' as literal types, which
  // the style types require.
  const root = {
    alignItems: 'center',
    backgroundColor: colorScheme.white,
    borderBottomColor: colorScheme.midLightGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginBottom: HEADER_GAP * scale,
    paddingBottom: 10 * scale,
    paddingHorizontal: 20 * scale,
    paddingTop: 10 * scale,
    rowGap: 10 * scale,
  } as const;

  // The message button's 44 is not scaled, so its touch area does not shrink with the theme, and a
  // radius of 22 makes it round. The badge's radius is half its minimum size, so a short count
  // sits in a circle and a longer one stretches it sideways.
  return {
    brandLogo: StyleSheet.create({
      logoContainer: { rowGap: 5 * scale },
      logo: { height: 30 * scale, width: 110 * scale },
      poweredByLogo: { height: 11 * scale, width: 88 * scale },
    }),
    headerContainer: StyleSheet.create({
      rootContainer: { ...root, marginHorizontal: -20 * scale },
      genAiRootContainer: root,
      rootContainerRedesigned: { marginBottom: 0 },
      stickyHeaderContainer: { marginHorizontal: layout.paddingHorizontal },
      buttons: { alignItems: 'center', columnGap: 10 * scale, flexDirection: 'row', minHeight: 44 },
    }),
    idCardButton: StyleSheet.create({
      idCardContainer: { columnGap: 6 * scale, marginBottom: 0, minWidth: 0, paddingHorizontal: 14 * scale },
    }),
    messageCenter: StyleSheet.create({
      button: {
        alignItems: 'center',
        backgroundColor: colorScheme.utility5,
        borderRadius: 22,
        justifyContent: 'center',
        minHeight: 44,
        minWidth: 44,
      },
      icon: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
      badge: {
        alignItems: 'center',
        backgroundColor: colorScheme.dataVis7,
        borderColor: colorScheme.white,
        borderRadius: 11 * scale,
        borderWidth: 2,
        justifyContent: 'center',
        minHeight: 22 * scale,
        minWidth: 22 * scale,
        paddingHorizontal: 4 * scale,
        position: 'absolute',
        right: -5 * scale,
        top: -5 * scale,
      },
      badgeText: { color: colorScheme.white },
    }),
  };
}
