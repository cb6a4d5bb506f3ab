/*
 * Holds the look of each kind of markdown block and phrase. The heading names serve twice: they
 * type the sheet, and the renderer picks a heading's preset from them.
 */
import type { ImageStyle, ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing } from '../../theming/metrics';
import type { TextPart } from '../../theming/types';

/**
 * The order matters, as a heading's depth is turned into a position here.
 */
export const HEADING_PRESETS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const;

export type MarkdownSheet = Record<'blockquote' | 'container' | 'list' | 'rule', ViewStyle> & {
  image: ImageStyle;
} & Record<(typeof HEADING_PRESETS)[number] | 'emphasis' | 'link' | 'text', TextPart>;

/**
 * Adds to the container's rowGap above a heading only, which ties it to the text that follows.
 */
const heading = { marginBottom: 0, marginTop: spacing.u5 };

export const makeMarkdownStyles = ({ link, navigationLink }: ComponentsColors): { markdown: MarkdownSheet } => ({
  markdown: {
    blockquote: {
      borderLeftColor: navigationLink.base.borderColor,
      borderLeftWidth: 3,
      paddingLeft: spacing.u10,
      rowGap: spacing.u10,
    },
    container: { rowGap: scaled(12) },
    emphasis: { fontStyle: 'italic' },
    h1: heading,
    h2: heading,
    h3: heading,
    h4: heading,
    h5: heading,
    h6: heading,
    image: { aspectRatio: 16 / 9, width: '100%' },
    link: { color: link.baseLabel, textDecorationLine: 'underline' },
    list: { rowGap: scaled(6) },
    rule: { borderBottomColor: navigationLink.base.borderColor, borderBottomWidth: 1 },
    text: {},
  },
});
