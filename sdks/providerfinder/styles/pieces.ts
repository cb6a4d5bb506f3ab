/*
 * Builds the style groups for provider cards, affiliations, plans, recognitions and tiers from one
 * theme. `resultsStyles` spreads the returned object, so each group here becomes a top-level key
 * of the finder's styles and needs a name that no other area uses.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { square } from '@ui';

import { providerCardStyles } from '../components/ProviderCard/providerCardStyles';

/** What cards, comparison and details draw providers with. */
export function pieceStyles(theme: Theme) {
  const { colorScheme, layout, scale } = theme;
  // Cancels a parent's horizontal padding of the same size: with a padding of 16 the margin is -16
  // on both sides, which lets the recognition divider reach the edges.
  const edgeToEdge = { marginHorizontal: -layout.paddingHorizontal };

  // The `disclaimerPopUp` styles are plain objects, so `as const` keeps '90%' and 'underline' as
  // literal types; widened to `string`, they would no longer fit React Native's style types. Where
  // a `linkContainer` precedes a spread sheet, an entry of that name in the sheet would replace
  // it.
  return {
    compareProviderAffiliations: StyleSheet.create({
      contentText: { color: colorScheme.darkerGray, marginBottom: 6 * scale },
      notAvailable: { textAlign: 'center' },
      rootContainer: { rowGap: 4 * scale },
    }),
    disclaimerPopUp: {
      consent: { width: '90%' } as const,
      privacyLink: { color: colorScheme.primary, textDecorationLine: 'underline' } as const,
    },
    noInfo: StyleSheet.create({
      container: {
        alignItems: 'center',
        paddingHorizontal: 50 * scale,
        paddingVertical: 30 * scale,
        rowGap: 12 * scale,
      },
      sadCloudIcon: { color: colorScheme.midDarkGray, ...square(63) },
      text: { textAlign: 'center' },
    }),
    providerCard: providerCardStyles(theme),
    providerPlans: StyleSheet.create({
      container: { marginBottom: 10 * scale, rowGap: 6 * scale },
      marginBottom: { marginBottom: 40 * scale },
    }),
    providerRecognitions: {
      linkContainer: { marginTop: 6 * scale },
      ...StyleSheet.create({
        divider: { backgroundColor: colorScheme.gray, height: 1 * scale, ...edgeToEdge },
        image: { marginTop: 10 * scale, ...square(45) },
        recognitionContent: { columnGap: 14 * scale, flexDirection: 'row', marginBottom: 14 * scale },
        reducedMarginTop: { marginTop: -25 * scale },
      }),
    },
    providerTierInfo: {
      linkContainer: { marginBottom: 0 },
      ...StyleSheet.create({
        container: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row' },
        layersIcon: { color: colorScheme.midDarkGray, ...square(18) },
        tierInfoText: { flexShrink: 1 },
      }),
    },
    recognitionDescription: StyleSheet.create({ description: { flexShrink: 1 } }),
  };
}
