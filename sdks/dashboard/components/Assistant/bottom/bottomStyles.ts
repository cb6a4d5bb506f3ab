/*
 * Builds the style sheets for the bottom row, its buttons and the programs drawer, keyed like
 * those in assistantSheets. The drawer entry reuses darkDrawer to match the assistant's dark
 * background.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { darkDrawer } from '../assistantStyles';

/**
 * Two buttons share a row through flexBasis and flexGrow. At scale 1 in a 320 wide space they
 * start at 144 each, and with the gap of 15 make 303, so they fit and grow to 152.5. The
 * wideButton basis of 100% forces a wrap. The navigationLink entry is nested and carries
 * numberOfLines, a text prop rather than a style, so it stays a plain object.
 */
export function bottomSheets(theme: Theme) {
  const { colorScheme, layout, scale } = theme;
  const { genAi } = colorScheme.dashboard;

  return {
    genAiBottomWidget: StyleSheet.create({
      container: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        gap: 15 * scale,
        marginTop: 'auto',
        paddingHorizontal: layout.paddingHorizontal,
        paddingVertical: 24 * scale,
      },
    }),
    genAiButton: StyleSheet.create({
      button: {
        alignItems: 'center',
        backgroundColor: genAi.primary,
        borderColor: genAi.secondaryLighter,
        borderRadius: 12 * scale,
        borderWidth: 1,
        columnGap: 12 * scale,
        flexBasis: '45%',
        flexDirection: 'row',
        flexGrow: 1,
        minHeight: 60 * scale,
        paddingHorizontal: 14 * scale,
        paddingVertical: 10 * scale,
      },
      wideButton: { flexBasis: '100%' },
      content: { flex: 1, rowGap: 7 * scale },
      title: { color: genAi.white },
      chevron: { color: genAi.white, height: 16 * scale, width: 16 * scale },
    }),
    genAiDashboardPrograms: {
      navigationLink: {
        container: {
          backgroundColor: genAi.secondary,
          borderRadius: 5 * scale,
          marginBottom: 10 * scale,
          paddingHorizontal: 14 * scale,
        },
        borderBottom: { borderBottomWidth: 0 },
        subtitleText: { numberOfLines: 3 },
        inverted: { linkIcon: { color: genAi.blueDark } },
      },
      unavailable: { color: genAi.white, marginVertical: 24 * scale },
    },
    genAiDashboardProgramsDrawer: {
      closeButton: { transparent: { container: { borderColor: 'transparent' } } },
      drawer: darkDrawer(theme),
    },
    genAiPlanProgressButton: {
      progressBar: { container: { backgroundColor: genAi.secondary, marginBottom: 0 } },
      ...StyleSheet.create({
        texts: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row', flexWrap: 'wrap' },
        deductibleText: { color: genAi.white, flexShrink: 1 },
      }),
    },
  };
}
