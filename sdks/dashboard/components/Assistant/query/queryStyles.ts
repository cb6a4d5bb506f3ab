/*
 * Builds the styles for the question area from the theme: the input, suggestions, recent
 * conversations and history drawer. The function returns one sheet per part, under the name its
 * component passes to useAssistant. Flat styles go through StyleSheet.create, while styles nested
 * by inner part, which shared components such as Drawer and Link take, are plain objects beside
 * them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { system } from '@platform/system';
import { centered, square } from '@ui';

import { darkDrawer } from '../assistantStyles';

export function querySheets(theme: Theme) {
  const { colorScheme, layout, scale, typography } = theme;
  const { genAi } = colorScheme.dashboard;
  // The rows subtract from this padding what their items add around themselves, so that the first
  // item lines up with the text above. With a padding of 20 and a scale of 1, the chip row starts
  // at 15 and the chip's margin of 5 brings it to 20; the recent row starts at 16 and its item's
  // padding adds 4. Changing one number of a pair breaks the alignment.
  const { paddingHorizontal } = layout;

  // The input's heights of 44 and the send button's width of 48 are unscaled minimums, so the
  // touch areas hold at a small scale. In the text field, minWidth 0 together with flex 1 lets it
  // shrink beside the button instead of pushing it out. The redesigned header's negative bottom
  // margin pulls up what follows it.
  return {
    genAiHistoryDrawer: {
      drawer: darkDrawer(theme),
      navigationLink: { inverted: { borderBottom: { borderBottomColor: genAi.secondaryLighter } } },
      ...StyleSheet.create({
        month: { marginTop: 14 * scale },
        monthName: { color: genAi.blueDark, textTransform: 'uppercase' },
      }),
    },
    genAiMostRecent: {
      link: { iconEnd: { icon: { color: genAi.blueDark } }, label: { color: genAi.blueDark } },
      ...StyleSheet.create({
        header: {
          alignItems: 'center',
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'space-between',
          marginTop: 22 * scale,
          paddingHorizontal,
        },
        headerRedesigned: { justifyContent: 'center', marginBottom: -16 * scale, marginTop: 6 * scale },
        title: { color: genAi.white },
        row: { paddingHorizontal: paddingHorizontal - 4 * scale },
      }),
    },
    genAiMostRecentItem: StyleSheet.create({
      container: { maxWidth: 242 * scale, padding: 4 * scale },
      pill: {
        alignItems: 'center',
        backgroundColor: genAi.primary,
        borderRadius: 20 * scale,
        columnGap: 8 * scale,
        flexDirection: 'row',
        minHeight: 38 * scale,
        paddingLeft: 14 * scale,
        paddingRight: 9 * scale,
        paddingVertical: 6 * scale,
      },
      text: { color: genAi.white, flexShrink: 1 },
      arrowHolder: { ...centered, ...square(20), backgroundColor: genAi.blueDark, borderRadius: 10 * scale },
      arrow: { ...square(13), color: genAi.secondary },
    }),
    genAiQuery: StyleSheet.create({
      container: { marginTop: 28 * scale },
      containerRedesigned: { marginBottom: 24 * scale, marginTop: 20 * scale },
    }),
    genAiSuggestions: StyleSheet.create({
      container: { marginTop: 20 * scale },
      caption: { color: genAi.white, marginBottom: 10 * scale, paddingHorizontal },
      // Keeps the chips' place while they load.
      row: { minHeight: 80 * scale, paddingHorizontal: paddingHorizontal - 5 * scale },
      chip: {
        backgroundColor: genAi.secondaryLight,
        borderRadius: 12 * scale,
        marginHorizontal: 5 * scale,
        padding: 12 * scale,
      },
      chipText: { color: genAi.white, lineHeight: 19 * scale },
    }),
    genAiTextInput: {
      popRock: { container: { width: system.isIOS ? 30 * scale : undefined } },
      ...StyleSheet.create({
        container: { paddingHorizontal },
        inputArea: { alignItems: 'center', flexDirection: 'row', minHeight: 52 * scale, paddingLeft: 12 * scale },
        popRockBound: square(25),
        textInput: {
          color: genAi.white,
          flex: 1,
          fontFamily: typography.body.fontFamily,
          fontSize: 16 * scale,
          includeFontPadding: false,
          minHeight: 44,
          minWidth: 0,
          paddingHorizontal: 10 * scale,
        },
        sendButton: { ...centered, minHeight: 44, minWidth: 48 },
        sendButtonDisabled: { opacity: 0.5 },
        enterIconArrow: { ...square(20), color: genAi.blueDark },
        enterIconArrowRedesigned: { ...square(24), color: genAi.blueDark },
      }),
    },
  };
}
