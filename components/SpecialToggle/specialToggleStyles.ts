/*
 * Builds the default style sheet of a toggle row from two groups of the colour scheme:
 * `radioButton` gives the borders and the round mark, `specialToggle` the row's background and its
 * text. Selected and unselected looks are separate entries, meant to lie over the shared ones. So
 * `rootContainer` sets a border width but no border colour, which the two background entries
 * supply.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import { centered, circle, square } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

type SpecialToggleSheet = Views<
  | 'iconToggle'
  | 'rootContainer'
  | 'selectedIconOuterStyles'
  | 'specialIconToggleFiller'
  | 'specialIconToggleShape'
  | 'specialToggleBackgroundSelected'
  | 'specialToggleBackgroundUnSelected'
  | 'specialToggleContentContainer'
> &
  Texts<'specialToggleSelectedContent' | 'specialToggleUnSelectedContent'>;

/**
 * The two text entries differ in colour and font alone: the equal size and line height keep a line
 * of text as high in one state as in the other. `flex: 1` gives the content the width that the
 * mark leaves over.
 */
export const defaultStyles = ({ radioButton, specialToggle }: ColorScheme): SpecialToggleSheet => ({
  iconToggle: square(14),
  rootContainer: {
    alignItems: 'center',
    borderRadius: 10,
    borderWidth: 1,
    flexDirection: 'row',
    minHeight: 56,
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
  selectedIconOuterStyles: { borderColor: radioButton.borderSelected },
  specialIconToggleFiller: { ...centered, ...circle(24), backgroundColor: radioButton.backgroundSelected },
  specialIconToggleShape: {
    ...centered,
    ...circle(24),
    backgroundColor: radioButton.backgroundUnselected,
    borderColor: radioButton.borderUnselected,
    borderWidth: 2,
  },
  specialToggleBackgroundSelected: {
    backgroundColor: specialToggle.backgroundSelected,
    borderColor: radioButton.borderSelected,
  },
  specialToggleBackgroundUnSelected: {
    backgroundColor: specialToggle.backgroundUnselected,
    borderColor: radioButton.borderUnselected,
  },
  specialToggleContentContainer: { flex: 1, paddingLeft: 12 },
  specialToggleSelectedContent: {
    color: specialToggle.selectedText,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 16,
    lineHeight: 22,
  },
  specialToggleUnSelectedContent: {
    color: specialToggle.unselectedText,
    fontFamily: FontFamily.SFProTextRegular,
    fontSize: 16,
    lineHeight: 22,
  },
});
