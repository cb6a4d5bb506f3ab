/*
 * Builds the input's style sheet from the theme colors. The same paint function colors the base
 * look and the inverted layer, while sizes, fonts and positions are written once in the base.
 * Input picks the parts by state and lays them over each other.
 */
import type { TextInputProps, TextStyle, ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered } from '../../theming/types';
import { FontFamily } from '../../theming/typography';

export const textInputVariants = ['inverted'] as const;

/**
 * Two native props sit among the text styles so that a theme can set them; Input separates them
 * again.
 */
export type InputPart = TextStyle & Pick<TextInputProps, 'maxFontSizeMultiplier' | 'placeholderTextColor'>;

export type InputSheet = Layered<
  {
    container: ViewStyle;
    accessoryStartContainer: ViewStyle;
    accessoryEndContainer: ViewStyle;
    accessoryIcon: IconStyle;
    input: InputPart;
    multiline: TextStyle;
    focused: TextStyle;
    error: TextStyle;
    disabled: TextStyle;
  },
  (typeof textInputVariants)[number]
>;

/**
 * Shared by the input and its accessories, so both keep the same vertical inset.
 */
const PADDING_VERTICAL = scaled(9);

/**
 * The bottom offset equals the input's own bottom margin, so the accessory spans the input's box
 * and not the gap below it.
 */
const accessoryContainer = {
  alignItems: 'center',
  bottom: spacing.u5,
  flexDirection: 'row',
  paddingVertical: PADDING_VERTICAL,
  position: 'absolute',
  top: 0,
} as const;

/** Switches off the browser's focus ring, for a field whose own border shows the focus. */
export const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/**
 * Holds nothing but what differs between the two color sets, apart from the icon size and the
 * focused border, which grows from 1 to 2.
 */
const paint = (colors: ComponentsColors['textInput']['base']) => ({
  accessoryIcon: { ...square(20), color: colors.icon },
  input: { borderColor: colors.inputBorder, color: colors.input, placeholderTextColor: colors.placeholderText },
  focused: { borderBottomWidth: 2, borderColor: colors.inputFocusedBorder },
  error: { borderColor: colors.inputErrorBorder },
  disabled: { color: colors.inputDisabledBorder },
});

export const makeTextInputStyles = ({ textInput }: ComponentsColors): { input: InputSheet } => {
  const base = paint(textInput.base);

  // The painted input part is spread again inside `input`, because that key replaces the one from
  // `...base`. The start accessory is rendered before the input and needs a zIndex to lie above
  // it; the end accessory is rendered after it and needs none.
  return {
    input: {
      ...base,
      container: { justifyContent: 'center' },
      accessoryStartContainer: { ...accessoryContainer, left: scaled(8), zIndex: 1 },
      accessoryEndContainer: { ...accessoryContainer, right: spacing.u10 },
      input: {
        ...base.input,
        ...noOutline,
        borderBottomWidth: 1,
        fontFamily: FontFamily.SFProTextRegular,
        fontSize: scaled(16),
        fontWeight: 'normal',
        marginBottom: spacing.u5,
        maxFontSizeMultiplier: 2,
        minHeight: scaled(MIN_TOUCH_TARGET),
        paddingHorizontal: spacing.u10,
        paddingVertical: PADDING_VERTICAL,
      },
      multiline: { textAlignVertical: 'top' },
      inverted: paint(textInput.inverted),
    },
  };
};
