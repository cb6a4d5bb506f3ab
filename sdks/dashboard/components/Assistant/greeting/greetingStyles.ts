/*
 * Turns the theme into the styles of the assistant's greeting and of its welcome drawer. One
 * function reads the palette, the page padding and the scale, and returns a sheet for each of the
 * two parts. The outer keys are the part names that useGenAiGreeting.ts passes to useAssistant, so
 * renaming one here means renaming it there.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { darkDrawer } from '../assistantStyles';

export function greetingSheets(theme: Theme) {
  // Font sizes and line heights are both multiplied by scale, which keeps their ratio: at 1.5 the
  // greeting's 36 over 44 becomes 54 over 66. The link's minimum height of 44 is left unscaled, so
  // a small scale cannot shrink the touch area.
  const { colorScheme, layout, scale } = theme;
  const { genAi } = colorScheme.dashboard;
  const { paddingHorizontal } = layout;

  // Entries with styles nested by inner part, such as popRock, stay outside StyleSheet.create,
  // which takes flat styles. The iconHolder is round because its radius is half its side, 22 of
  // 44.
  return {
    genAiGreeting: StyleSheet.create({
      container: { paddingHorizontal, paddingTop: 32 * scale },
      containerRedesigned: { paddingHorizontal },
      greeting: { fontSize: 36 * scale, lineHeight: 44 * scale, marginBottom: 6 * scale },
      greetingRedesigned: { fontSize: 26 * scale, lineHeight: 32 * scale, marginBottom: 8 * scale },
      header: { color: genAi.white, fontSize: 20 * scale, lineHeight: 27 * scale, marginBottom: 0 },
      link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
      linkText: { color: genAi.blueDark, textDecorationLine: 'underline' },
      betaContainer: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 8 * scale },
      earlyAccess: { color: genAi.white, flexShrink: 1 },
    }),
    genAiWelcomeDrawer: {
      drawer: darkDrawer(theme),
      popRock: { container: { marginBottom: 10 * scale } },
      ...StyleSheet.create({
        hero: { alignItems: 'center', marginBottom: 28 * scale, rowGap: 6 * scale },
        popRockBound: { height: 75 * scale, width: 60 * scale },
        virtualText: { color: genAi.white, fontSize: 36 * scale, lineHeight: 40 * scale, textAlign: 'center' },
        journeysText: { fontSize: 60 * scale, lineHeight: 66 * scale, textAlign: 'center' },
        betaPill: {
          backgroundColor: genAi.blueDark,
          borderRadius: 10 * scale,
          paddingHorizontal: 9 * scale,
          paddingVertical: 3 * scale,
        },
        betaText: { color: colorScheme.black, textTransform: 'uppercase' },
        item: { alignItems: 'center', columnGap: 14 * scale, flexDirection: 'row', marginBottom: 18 * scale },
        iconHolder: {
          alignItems: 'center',
          backgroundColor: genAi.secondary,
          borderRadius: 22 * scale,
          height: 44 * scale,
          justifyContent: 'center',
          width: 44 * scale,
        },
        icon: { color: genAi.blueDark, height: 22 * scale, width: 22 * scale },
        itemTexts: { flex: 1, rowGap: 3 * scale },
        itemText: { color: genAi.white },
      }),
    },
  };
}
