/*
 * Builds the styles for the provider details from the theme, grouped by the names under which
 * components ask useProviderFinderContext for them, such as providerName. Most lengths are
 * multiplied by the theme's scale, so they grow together. A renamed group has to be renamed where
 * it is requested, too.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET, square } from '@ui';

export function providerDetailsStyles(theme: Theme) {
  const { colorScheme, layout, scale } = theme;

  // The tabs stay outside StyleSheet.create because they nest a container style, and their
  // negative margin cancels the layout's horizontal padding. In providerGeneralInfo, picture and
  // facts share a row only if 120 + 180 = 300 units, times the scale, fit inside the box;
  // otherwise the facts wrap below. Of spare width in a shared row, the facts take 100 parts and
  // the picture one. Once alone in its row, the picture fills it.
  return {
    providerDetails: {
      tabs: { container: { marginHorizontal: -layout.paddingHorizontal, minHeight: 50 * scale } },
      ...StyleSheet.create({
        detailsHeader: { paddingBottom: 14 * scale, rowGap: 4 * scale },
        detailsHeaderText: { color: colorScheme.darkerGray },
        plainBody: { paddingTop: 0 },
        specialtyDetailsText: { marginTop: 10 * scale },
      }),
    },
    providerDetailsWrapper: StyleSheet.create({
      container: { backgroundColor: colorScheme.white, flex: 1 },
      floatingButtons: {
        backgroundColor: colorScheme.white,
        left: 0,
        position: 'absolute',
        right: 0,
        top: 0,
        zIndex: 1,
      },
      headerButton: { color: colorScheme.midDarkGray, ...square(24) },
      headerButtonsContainer: {
        flexDirection: 'row',
        justifyContent: 'space-between',
        paddingHorizontal: layout.paddingHorizontal - 10 * scale,
      },
      headerTarget: {
        alignItems: 'center',
        justifyContent: 'center',
        minHeight: MIN_TOUCH_TARGET,
        minWidth: MIN_TOUCH_TARGET,
      },
    }),
    providerGeneralInfo: StyleSheet.create({
      avatar: { height: 110 * scale, width: 110 * scale },
      avatarContainer: {
        alignItems: 'center',
        backgroundColor: colorScheme.lighterGray,
        flexGrow: 1,
        justifyContent: 'center',
        minHeight: 150 * scale,
        width: 120 * scale,
      },
      container: {
        borderColor: colorScheme.gray,
        borderRadius: 8 * scale,
        borderWidth: 1 * scale,
        flexDirection: 'row',
        flexWrap: 'wrap',
        marginBottom: 14 * scale,
        overflow: 'hidden',
      },
      features: { alignItems: 'flex-start', rowGap: 2 * scale, width: '100%' },
      generalInfo: {
        flexBasis: 180 * scale,
        flexGrow: 100,
        flexShrink: 1,
        justifyContent: 'center',
        padding: 12 * scale,
        rowGap: 8 * scale,
      },
      /** Below the picture, which would leave large text too little room for its words. */
      generalInfoBelow: { flexBasis: '100%' },
      generalInfoIcon: { color: colorScheme.midDarkGray, marginTop: 2 * scale, ...square(18) },
      generalInfoItem: { columnGap: 8 * scale, flexDirection: 'row' },
      generalInfoText: { flex: 1 },
      pcpDrawerContent: { rowGap: 10 * scale },
      placeIcon: { color: colorScheme.primary, ...square(64) },
      specialNetworkStatus: { color: colorScheme.error },
    }),
    providerName: StyleSheet.create({
      additionalTitleCount: { color: colorScheme.primary, fontWeight: '600' },
      providerName: { marginBottom: 0 },
      providerTitlesDescription: { marginBottom: 20 * scale },
      providerTitlesDrawer: { minHeight: 200 * scale },
    }),
  };
}
