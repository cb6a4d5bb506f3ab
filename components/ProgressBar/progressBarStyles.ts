/*
 * Styles the bar as a rounded track that holds the fill, with the percentage in white beside it.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import { centered } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

/**
 * The track's own background is the unfilled colour, so progressBarUnfilled needs none. overflow
 * cuts the fill off at the track's rounded ends.
 */
export const defaultStyles = ({
  progressBar,
}: ColorScheme): Views<
  'large' | 'progessBarContainer' | 'progressBarFilled' | 'progressBarUnfilled' | 'rootContainer' | 'small'
> &
  Texts<'text'> => ({
  large: { height: 10 },
  progessBarContainer: {
    backgroundColor: progressBar.unfilled,
    borderRadius: 20,
    flexDirection: 'row',
    flexShrink: 1,
    overflow: 'hidden',
  },
  progressBarFilled: { borderRadius: 20 },
  progressBarUnfilled: {},
  rootContainer: { ...centered, flexDirection: 'row' },
  small: { height: 5 },
  text: {
    color: 'white',
    flexShrink: 0,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 20,
    letterSpacing: 0,
    paddingHorizontal: 10,
  },
});
