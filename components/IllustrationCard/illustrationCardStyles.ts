/*
 * Builds the sheets of four illustration cards from a colour scheme. They share one ground with
 * shadow and rounded corners, and three of them put a clipped picture on it. The card heights are
 * minimums, so a card grows with longer or enlarged text instead of cutting it off. The text
 * colour comes from the scheme's `illustrationCard` part throughout, to match the ground and the
 * overlay.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import { centered, softShadow } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

/**
 * Used by the three large cards; the small one has a tighter 12 of its own.
 */
const PADDING = 20;

/** The ground shows until the picture is there, and keeps the white texts legible without one. */
const card = ({ illustrationCard, shadow }: ColorScheme) => ({
  ...softShadow(shadow, 0.5, 2),
  backgroundColor: illustrationCard.background,
  borderRadius: 10,
  elevation: 3,
});

/**
 * The radius repeats the card's 10, so the picture's corners meet those of the ground behind it.
 * The clip sits on the picture and not on the card, which leaves the card's shadow outside it.
 * `flexGrow` stretches the picture to the card's minimum height when the texts are short.
 */
const clipped = { borderRadius: 10, flexGrow: 1, overflow: 'hidden' } as const;

/**
 * The overlay grows to the full picture and centres its content vertically, so the tint covers the
 * whole card and not just the area behind the texts.
 */
export const largeHorizontal = (
  colors: ColorScheme,
): Views<'buttonSize' | 'contentContainer' | 'imageBackground' | 'imageOverlay' | 'rootContainer'> &
  Texts<'content' | 'title'> => ({
  buttonSize: { minWidth: 150 },
  content: { color: colors.illustrationCard.text },
  contentContainer: { alignItems: 'flex-start', gap: 12, padding: PADDING },
  imageBackground: clipped,
  imageOverlay: { backgroundColor: colors.illustrationCard.overlay, flexGrow: 1, justifyContent: 'center' },
  rootContainer: { ...card(colors), minHeight: 200 },
  title: { color: colors.illustrationCard.text },
});

/**
 * There is no picture style here, so the root clips its own children to the round corners.
 * `space-between` pushes the first and the last child to the edges when they need less than the
 * 200 of minimum height.
 */
export const largeHorizontal2 = (
  colors: ColorScheme,
): Views<'contentContainer' | 'iconWrapper' | 'rootContainer' | 'topWrapper'> &
  Texts<'description' | 'headerText' | 'title'> => ({
  contentContainer: { alignItems: 'center', paddingHorizontal: PADDING },
  description: {
    color: colors.illustrationCard.text,
    fontFamily: FontFamily.SFProTextRegular,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  headerText: { color: colors.illustrationCard.text },
  iconWrapper: { ...centered, minHeight: 44, paddingBottom: 10 },
  rootContainer: { ...card(colors), justifyContent: 'space-between', minHeight: 200, overflow: 'hidden' },
  title: { color: colors.illustrationCard.text, fontSize: 22, lineHeight: 28 },
  topWrapper: { paddingTop: 15 },
});

/**
 * `flex-end` moves what lies in the picture to its lower edge, and the horizontal padding keeps
 * the texts 20 away from the sides.
 */
export const largeHorizontalCenter = (
  colors: ColorScheme,
): Views<'buttonContainer' | 'contentContainer' | 'imageBackground' | 'rootContainer' | 'topWrapper'> &
  Texts<'content' | 'text' | 'title'> => {
  // Spread first into `content` and `title`, which then add their fonts. Without `as const` the
  // alignment would widen to a plain string, which the text style type does not accept.
  const text = { color: colors.illustrationCard.text, textAlign: 'center' } as const;
  return {
    buttonContainer: { alignItems: 'center', padding: PADDING },
    content: { ...text, fontFamily: FontFamily.SFProTextRegular, fontSize: 16, lineHeight: 22 },
    contentContainer: { gap: 10, paddingHorizontal: PADDING },
    imageBackground: { ...clipped, justifyContent: 'flex-end' },
    rootContainer: { ...card(colors), minHeight: 260 },
    text,
    title: { ...text, fontFamily: FontFamily.SFProTextSemibold, fontSize: 20, lineHeight: 26 },
    topWrapper: { alignItems: 'center', paddingTop: PADDING },
  };
};

/**
 * The width is fixed and the height is not. With 12 of padding on both sides, 150 leaves 126 for a
 * line of text. The overlay colours just the panel behind the texts, so the rest of the picture
 * stays untinted.
 */
export const smallVertical = (
  colors: ColorScheme,
): Views<'imageBackground' | 'internalImageContainer' | 'rootContainer'> & Texts<'content' | 'title'> => ({
  content: { color: colors.illustrationCard.text, fontSize: 14, lineHeight: 18 },
  imageBackground: { ...clipped, justifyContent: 'flex-end' },
  internalImageContainer: { backgroundColor: colors.illustrationCard.overlay, gap: 4, padding: 12 },
  rootContainer: { ...card(colors), minHeight: 190, width: 150 },
  title: { color: colors.illustrationCard.text, fontSize: 16, lineHeight: 20 },
});
