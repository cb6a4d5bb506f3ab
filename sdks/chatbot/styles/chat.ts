/*
 * Holds the styles of the chat screen, its loading view and its navigator header, together with a
 * few numbers that other sheets build on. `generalComponentsStyles` has to run first, because its
 * result is part of the `Composite` that `chatStyles` and the block sheets receive. Everything is
 * derived from the theme alone, with no state kept between calls.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { centered, round, square } from '@ui';

import { lifted } from './shared';

/**
 * Of the three numbers, only `footerBaseBottom` already includes `scale`; the other two are raw,
 * and their users decide whether to scale them. The scroll button's container uses 'box-none', so
 * touches beside the button reach what lies beneath.
 */
export const generalComponentsStyles = ({ colorScheme, scale }: Theme) => ({
  generalStyles: { chatMessagePadding: 35, expandButtonSize: 25, footerBaseBottom: 25 * scale },
  scrollToTop: {
    stylesheet: StyleSheet.create({
      background: {
        ...round(40),
        ...centered,
        backgroundColor: colorScheme.chatbot.generalComponents.scrollToTop.iconBackground,
      },
      container: { pointerEvents: 'box-none', position: 'absolute', right: 12 * scale, top: 12 * scale },
      icon: { ...square(16), color: colorScheme.white },
    }),
  },
  swiperDots: {
    styles: StyleSheet.create({
      swiperDot: { ...round(8), marginHorizontal: 2.5 * scale },
      swiperDotContainer: { ...centered, flexDirection: 'row', paddingVertical: 8 * scale, width: '100%' },
    }),
  },
});

/** What the sheets that build on the shared numbers receive. */
export interface Composite {
  /**
   * Derived from the builder, so a number added there is available here without a second
   * declaration.
   */
  extendedStyles: { generalComponents: ReturnType<typeof generalComponentsStyles> };
  theme: Theme;
}

export const chatStyles = ({ extendedStyles, theme }: Composite) => {
  const { colorScheme, scale } = theme;
  // Already scaled, so it is added to the padding as it stands: 25 * scale + 64 * scale, which is
  // 89 at scale 1 and 178 at scale 2. Multiplying the sum by `scale` would count it twice.
  const { footerBaseBottom } = extendedStyles.generalComponents.generalStyles;
  // The gradient falls back to two palette colours only when the theme gives none. `opening`
  // covers the whole screen but ignores touches, and `openingList` hides by opacity, so the list
  // is still laid out and measured while it cannot be seen.
  return {
    agentChatBackgroundColor: colorScheme.utility5,
    // White texts stand on it, and are to be legible all over.
    backgroundGradient: colorScheme.chatbot.chat.backgroundGradient ?? [colorScheme.secondary, colorScheme.primary],
    inputField: {
      container: { backgroundColor: colorScheme.white, padding: 10 * scale },
      input: { container: { flex: 1 }, input: { borderBottomWidth: 0, marginBottom: 0 } },
      ...StyleSheet.create({
        inputIconContainer: { ...round(44), ...centered, backgroundColor: colorScheme.primary },
        inputWrapper: { alignItems: 'center', flexDirection: 'row' },
      }),
    },
    stylesheet: StyleSheet.create({
      animatedContainer: { marginBottom: 12 * scale },
      contentContainer: {
        paddingBottom: footerBaseBottom + 64 * scale,
        paddingHorizontal: 16 * scale,
        paddingTop: 20 * scale,
      },
      loadingDots: { ...centered, bottom: 0, flexDirection: 'row', left: 0, position: 'absolute', right: 0 },
      logoWrapper: {
        ...centered,
        ...round(60),
        ...lifted,
        backgroundColor: colorScheme.chatbot.chat.buttonFill,
      },
      opening: { ...StyleSheet.absoluteFill, ...centered, pointerEvents: 'none' },
      openingList: { opacity: 0 },
      screen: { flex: 1 },
      tavrinLogo: square(42),
      tavrinLogoContainer: { position: 'absolute', right: 14 * scale },
    }),
  };
};

/**
 * Uses the second colour of the default gradient, so a theme's gradient needs at least two
 * entries.
 */
export const chatLoadStyles = ({ colorScheme }: Theme) => ({
  stylesheet: StyleSheet.create({
    container: { ...centered, ...StyleSheet.absoluteFill, backgroundColor: colorScheme.gradients.default[1] },
  }),
});

/**
 * The shadow's colour is written into the `boxShadow` string, so it has to be a colour that can
 * stand in such a string. The `zIndex` keeps the back button above its neighbours.
 */
export const chatbotNavigatorStyles = ({ colorScheme, scale }: Theme) => ({
  stylesheet: StyleSheet.create({
    headerBackButton: { width: 80 * scale },
    headerBackContainer: { boxShadow: `0.5px 0.5px 3px ${colorScheme.primary}`, width: '15%', zIndex: 1 },
    headerBackIcon: { color: colorScheme.white, height: 30 * scale, width: 20 * scale },
    headerBackTitle: {
      textShadowColor: colorScheme.primary,
      textShadowOffset: { height: 0.5, width: 0.5 },
      textShadowRadius: 3,
    },
    headerLeftContainerStyle: { width: 75 * scale },
  }),
});
