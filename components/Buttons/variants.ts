/*
 * Maps each button type to a function from the colour scheme to container and text styles. A
 * variant joins two independent choices, a size and a look, where the look picks the three
 * colours. A new type therefore needs an enum member and an entry in the table at the end. Whether
 * a type is disabled is read from the spelling of its value.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';

/** Each value names the variant that draws the type. */
export enum ButtonType {
  LARGE_PRIMARY_ACTIVE = 'LargePrimaryActive',
  LARGE_PRIMARY_INACTIVE = 'LargePrimaryInactive',
  LARGE_PRIMARY_WHITE = 'LargePrimaryWhite',
  LARGE_SECONDARY_ACTIVE = 'LargeSecondaryActive',
  LARGE_SECONDARY_INACTIVE = 'LargeSecondaryInactive',
  LARGE_SECONDARY_WHITE = 'LargeSecondaryWhite',
  /**
   * The small size has no primary white type, so sizes and looks do not combine freely.
   */
  SMALL_PRIMARY_ACTIVE = 'SmallPrimaryActive',
  SMALL_PRIMARY_INACTIVE = 'SmallPrimaryInactive',
  SMALL_SECONDARY_ACTIVE = 'SmallSecondaryActive',
  SMALL_SECONDARY_INACTIVE = 'SmallSecondaryInactive',
  SMALL_SECONDARY_WHITE = 'SmallSecondaryWhite',
}

/**
 * Each radius is half the minimum height, which makes the ends round. At normal text size the
 * minimum decides the height: a large button needs 22 for the line, 18 for padding and 2 for the
 * border, 42 in all, and is raised to 44.
 */
const sizes = {
  large: {
    container: { borderRadius: 22, minHeight: 44, paddingHorizontal: 24, paddingVertical: 9 },
    text: { fontFamily: FontFamily.SFProTextSemibold, fontSize: 16, lineHeight: 22 },
  },
  small: {
    container: { borderRadius: 18, minHeight: 36, paddingHorizontal: 18, paddingVertical: 6 },
    text: { fontFamily: FontFamily.SFProTextSemibold, fontSize: 14, lineHeight: 18 },
  },
};

/**
 * A border colour is required, because the button draws a border for every type. Looks without a
 * visible outline repeat the background.
 */
type Look = (colors: ColorScheme['button']) => { background: string; border: string; text: string };

// The white looks stand on dark grounds and on pictures.
const primaryActive: Look = ({ background, text }) => ({ background, border: background, text });
const primaryInactive: Look = ({ inactiveBackground, inactiveText }) => ({
  background: inactiveBackground,
  border: inactiveBackground,
  text: inactiveText,
});
const primaryWhite: Look = ({ emphasis, white }) => ({ background: white, border: white, text: emphasis });
const secondaryActive: Look = ({ emphasis, white }) => ({ background: white, border: emphasis, text: emphasis });
const secondaryInactive: Look = ({ inactiveBorder, inactiveText, white }) => ({
  background: white,
  border: inactiveBorder,
  text: inactiveText,
});
/**
 * The ground behind shows through, and just the border and the text are painted.
 */
const secondaryWhite: Look = ({ white }) => ({ background: 'transparent', border: white, text: white });

/**
 * Works in two steps: size and look are fixed when the module loads, the colours follow at render.
 * The small size with secondaryWhite gives a transparent container at least 36 high, with border
 * and text in the scheme's white.
 */
const variant = (size: keyof typeof sizes, getLook: Look) => (colors: ColorScheme) => {
  const { background, border, text } = getLook(colors.button);
  return {
    container: { ...sizes[size].container, backgroundColor: background, borderColor: border },
    text: { ...sizes[size].text, color: text },
  };
};

export const variants = {
  [ButtonType.LARGE_PRIMARY_ACTIVE]: variant('large', primaryActive),
  [ButtonType.LARGE_PRIMARY_INACTIVE]: variant('large', primaryInactive),
  [ButtonType.LARGE_PRIMARY_WHITE]: variant('large', primaryWhite),
  [ButtonType.LARGE_SECONDARY_ACTIVE]: variant('large', secondaryActive),
  [ButtonType.LARGE_SECONDARY_INACTIVE]: variant('large', secondaryInactive),
  [ButtonType.LARGE_SECONDARY_WHITE]: variant('large', secondaryWhite),
  [ButtonType.SMALL_PRIMARY_ACTIVE]: variant('small', primaryActive),
  [ButtonType.SMALL_PRIMARY_INACTIVE]: variant('small', primaryInactive),
  [ButtonType.SMALL_SECONDARY_ACTIVE]: variant('small', secondaryActive),
  [ButtonType.SMALL_SECONDARY_INACTIVE]: variant('small', secondaryInactive),
  [ButtonType.SMALL_SECONDARY_WHITE]: variant('small', secondaryWhite),
};

/**
 * Depends on the enum values, not on the member names: a disabled type must end in exactly this
 * word. LargePrimaryInactive matches, LargePrimaryActive does not.
 */
export const isInactive = (type: ButtonType) => type.endsWith('Inactive');
