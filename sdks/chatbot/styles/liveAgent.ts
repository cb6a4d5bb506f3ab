/*
 * Builds the styles for the live agent's footer: avatar, name plate, unread counter and cancel
 * button. `liveAgentFooterStyles` joins the parts, while the icon and name plate builders are also
 * exported, so that the modals can reuse the same look. The agent's avatar is the one part sized
 * on demand, through a function instead of a finished sheet.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { centered, round, square } from '@ui';

import { circle, touchTarget } from './shared';

/**
 * Measures of the avatar at its base size. Only their ratios to `outer` matter once another size
 * is asked for.
 */
const AVATAR = { fontSize: 24, inner: 47, lineHeight: 32, outer: 56 };

export const liveAgentNamePlateStyles = ({ colorScheme, scale, typography }: Theme) => ({
  agentTextColor: colorScheme.secondary,
  styleSheet: StyleSheet.create({
    conversationTopicText: { ...typography.bodySmall, color: colorScheme.darkerGray },
    textContainer: { flex: 1, gap: 2 * scale, justifyContent: 'center', paddingHorizontal: 12 * scale },
    waitingText: { ...typography.h5, color: colorScheme.darkerGray },
  }),
});

/**
 * `minWidth` equals the height and the radius is half of it, so a single digit sits in a circle,
 * while a longer number stretches the badge into a pill. The negative offsets let it overlap the
 * corner of its parent.
 */
const unreadMessageCounterStyles = ({ colorScheme, scale, typography }: Theme) => ({
  styleSheet: StyleSheet.create({
    unreadMessagesContainer: {
      ...centered,
      backgroundColor: colorScheme.error,
      borderRadius: 11 * scale,
      height: 22 * scale,
      minWidth: 22 * scale,
      paddingHorizontal: 4 * scale,
      position: 'absolute',
      right: -4 * scale,
      top: -scale,
      zIndex: 1,
    },
    unreadMessagesText: { ...typography.caption, color: colorScheme.white },
  }),
});

export const liveAgentIconStyles = (theme: Theme) => {
  const { colorScheme, scale, typography } = theme;
  return {
    /** Without a size the avatar has that of the footer. All else keeps its proportions to it. */
    agentStyleSheet: (size?: number) => {
      const outer = size ?? AVATAR.outer * scale;
      // Converts a base measure to the avatar's actual size. For a size of 28, half of 56, the
      // font becomes 28 * 24 / 56 = 12 and the line height 16; the inner circle follows the same
      // ratio and gets 23.5.
      const part = (units: number) => ((size || AVATAR.outer * scale) * units) / AVATAR.outer;
      // Runs anew on every call, so a component that renders often does well to keep the result
      // for a given size.
      return StyleSheet.create({
        initialText: {
          ...typography.dataNormal,
          color: colorScheme.white,
          fontSize: part(AVATAR.fontSize),
          lineHeight: part(AVATAR.lineHeight),
        },
        inner: { ...circle((outer * AVATAR.inner) / AVATAR.outer), ...centered, backgroundColor: colorScheme.utility1 },
        loadingDotsOverride: {
          ...centered,
          elevation: 1,
          flexDirection: 'row',
          paddingHorizontal: 25 * scale,
          paddingVertical: 20 * scale,
        },
        outer: { ...circle(outer), ...centered, backgroundColor: colorScheme.midLightGray },
      });
    },
    botStyleSheet: StyleSheet.create({
      inner: { ...round(56), ...centered, backgroundColor: colorScheme.midLightGray },
      spinner: { ...round(47), ...centered, backgroundColor: colorScheme.utility1 },
    }),
    unreadMessageStyleSheet: unreadMessageCounterStyles(theme),
  };
};

const liveAgentCancelStyles = ({ colorScheme }: Theme) => ({
  styleSheet: StyleSheet.create({
    closeContainer: { ...touchTarget },
    closeImage: { ...square(26), color: colorScheme.primary },
  }),
});

export const liveAgentFooterStyles = (theme: Theme) => {
  const { colorScheme, scale } = theme;
  // `transparentBackground` only clears the background and shadow of `displayContainer`, so it has
  // to come after it in a style array. The container spans the full width with 'box-none', which
  // leaves the conversation beside the footer open to touch.
  return {
    cancel: liveAgentCancelStyles(theme),
    icon: liveAgentIconStyles(theme),
    namePlate: liveAgentNamePlateStyles(theme),
    styleSheet: StyleSheet.create({
      container: { paddingHorizontal: 12 * scale, pointerEvents: 'box-none', position: 'absolute', width: '100%' },
      contentContainer: { alignItems: 'center', flex: 1, flexDirection: 'row' },
      displayContainer: {
        alignItems: 'center',
        backgroundColor: colorScheme.white,
        borderRadius: 40 * scale,
        boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
        flexDirection: 'row',
        padding: 8 * scale,
      },
      reverseAlignment: { justifyContent: 'flex-end' },
      transparentBackground: { backgroundColor: 'transparent', boxShadow: 'none' },
    }),
  };
};
