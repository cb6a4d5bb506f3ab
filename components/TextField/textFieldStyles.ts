/*
 * Builds the default sheet of a text field and its error line from the `textInput` colours. The
 * look of the input is written once and spread into the focused and unfocused entries, so these
 * differ only in the colour of the bottom border and nothing moves when focus changes.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily, FontWeight } from '../theming/fonts';
import { square } from '../theming/shapes';
import type { Images, Texts, Views } from '../theming/types';

type TextFieldSheet = Views<'alertImage' | 'body' | 'errorContainer' | 'iconContainer' | 'rootContainer'> &
  Texts<'errorText' | 'focusText' | 'nonFocusText' | 'textFieldTitle'> &
  Images<'icon' | 'iconStyles'>;

export function defaultStyles({ textInput }: ColorScheme): TextFieldSheet {
  const input = {
    borderBottomWidth: 1,
    color: textInput.color,
    flex: 1,
    fontFamily: FontFamily.SFProTextRegular,
    fontSize: 16,
    minHeight: 50,
  };

  // A drawn icon gets `icon` alone, an image gets `iconStyles` over it. `flexShrink` on
  // `errorText` makes a long message wrap beside its icon instead of running out of the row.
  return {
    alertImage: square(18),
    body: { flexDirection: 'row' },
    errorContainer: { alignItems: 'center', flexDirection: 'row', gap: 6, marginTop: 6 },
    errorText: {
      color: textInput.errorBorderBottomColor,
      flexShrink: 1,
      fontFamily: FontFamily.SFProTextRegular,
      fontSize: 13,
      fontStyle: 'normal',
      fontWeight: FontWeight.Normal,
      lineHeight: 18,
      textTransform: 'none',
    },
    focusText: { ...input, borderBottomColor: textInput.focusBorderBottomColor },
    icon: { ...square(20), marginLeft: -20, marginTop: 20 },
    iconContainer: {},
    iconStyles: { marginLeft: -20 },
    nonFocusText: { ...input, borderBottomColor: textInput.borderBottomColor },
    rootContainer: { marginTop: 20 },
    textFieldTitle: { color: textInput.text, fontFamily: 'SFProText-Bold', fontSize: 16, lineHeight: 20 },
  };
}
