/*
 * Turns the theme into the styles of the banners and alerts, one entry for each. The link colors
 * and the page alert's look are built once and shared, so the alerts that use them stay alike.
 * Flat entries go through StyleSheet.create, while those that hold styles for a child's parts stay
 * plain nested objects.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export function bannerSheets({ colorScheme, scale }: Theme) {
  const { genAi } = colorScheme.dashboard;
  // The usual link color is too faint on an alert's tint.
  const link = { icon: { color: colorScheme.info }, label: { color: colorScheme.info } };
  // Shared by the brand change and the allowances alerts, so a change here reaches both.
  const alert = {
    backgroundColor: colorScheme.utility5,
    borderBottomColor: colorScheme.utility4,
    borderBottomWidth: 1,
    // Each ends in a link, whose touch target holds the rest of the space.
    paddingBottom: 8 * scale,
  };

  return {
    brandChangeAlert: { link, pageAlertContainer: alert },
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
    medicareOnboardingGuideAlert: {
      inlineAlert: {
        container: { borderRadius: 12 * scale, marginBottom: 20 * scale },
        contentContainer: { paddingBottom: 6 * scale },
      },
      link,
      title: { marginBottom: 5 * scale },
    },
    nationsBenefitsBanner: {
      // Reversed, so that the text opens above its toggle.
      accordion: {
        container: { flexDirection: 'column-reverse' },
        singleLine: {
          contentContainer: { backgroundColor: 'transparent', paddingBottom: 0, paddingTop: 4 * scale },
          link,
        },
      } as const,
      link,
      pageAlertContainer: alert,
    },
    switcherMessage: StyleSheet.create({ button: { marginBottom: 4 * scale } }),
  };
}
