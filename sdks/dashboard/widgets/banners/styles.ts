/*
 * Makes the style sheets of the dashboard's banners and alerts from the theme's colours and scale,
 * keyed by the name of the banner they belong to.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Spacing and picture sizes grow with `scale`: at 1.5, a padding of 16 becomes 24. The corner
 * radius of 8 stays fixed. The accordion's reversed column draws its first child at the bottom.
 */
export function bannerSheets({ colorScheme, scale }: Theme) {
  const { genAi } = colorScheme.dashboard;
  return {
    brandChangeAlert: StyleSheet.create({ pageAlertContainer: { backgroundColor: colorScheme.utility5 } }),
    genAiBanner: StyleSheet.create({
      container: { marginBottom: 20 * scale },
      body: {
        alignItems: 'center',
        backgroundColor: genAi.secondary,
        borderRadius: 8,
        columnGap: 16 * scale,
        flexDirection: 'row',
        padding: 16 * scale,
      },
      popRockBound: { height: 50 * scale, width: 50 * scale },
      texts: { alignItems: 'flex-start', flex: 1, rowGap: 5 * scale },
      betaTag: { backgroundColor: colorScheme.dataVis6 },
      text: { color: genAi.white },
    }),
    medicareOnboardingGuideAlert: StyleSheet.create({ inlineAlert: { marginBottom: 20 * scale, marginTop: 0 } }),
    nationsBenefitsBanner: StyleSheet.create({
      accordion: { flexDirection: 'column-reverse' },
      more: { marginTop: 8 * scale },
    }),
    switcherMessage: StyleSheet.create({ button: { marginBottom: 4 * scale } }),
  };
}
