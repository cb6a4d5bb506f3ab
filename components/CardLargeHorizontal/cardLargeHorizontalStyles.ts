/*
 * Builds the default sheets of two horizontal cards from one shared container and one shared body
 * text. They differ in their shadow and in their height, which is a minimum in the first and fixed
 * in the second.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import { centered, shadowDownRight, softShadow } from '../theming/shapes';
import type { Images, Texts, Views } from '../theming/types';

/**
 * The image follows it: 0.59 of 90 is 53.1.
 */
const HEIGHT = 90;

/**
 * Without as const, values such as 'row' would widen to string, and the sheets that spread this
 * would no longer fit the style types.
 */
const container = {
  alignItems: 'center',
  backgroundColor: 'white',
  borderRadius: 10,
  flexDirection: 'row',
  gap: 15,
  justifyContent: 'flex-start',
  paddingHorizontal: 15,
} as const;

const body = ({ typography }: ColorScheme) => ({
  color: typography.bodyCopy,
  fontFamily: FontFamily.SFProTextRegular,
  fontSize: 14,
  lineHeight: 20,
});

export const defaultCardLargeHorizontalStyles = (
  colors: ColorScheme,
): Views<'container' | 'textContainer'> & Texts<'body' | 'h5'> & Images<'image'> => ({
  body: body(colors),
  // With large text the card grows.
  container: { ...container, ...softShadow('#ccc', 0.25, 4), elevation: 3, minHeight: HEIGHT, paddingVertical: 10 },
  h5: {},
  image: { height: 0.59 * HEIGHT, resizeMode: 'contain', width: '15%' },
  textContainer: { flex: 1 },
});

/**
 * The empty entries are needed, since the return type asks for each name.
 */
export const defaultCardLargeHorizontal2Styles = (
  colors: ColorScheme,
): Views<'container' | 'contentContainer' | 'textContainer'> & Texts<'body' | 'description' | 'h5'> => ({
  body: body(colors),
  container: { ...container, ...shadowDownRight(0.3), height: 120 },
  contentContainer: centered,
  description: {},
  h5: {},
  textContainer: { flex: 1 },
});
