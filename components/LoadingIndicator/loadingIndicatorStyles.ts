/*
 * Styles the two loading indicators. The modal one has fixed colours, while the one within a page
 * takes its spinner and text colours from the scheme.
 */
import { StyleSheet } from 'react-native';

import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import { centered, softShadow } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

/**
 * Not a view or text style: the spinner takes its colour as a prop, so the components read it from
 * here.
 */
interface Indicator {
  indicator: { color: string };
}

/**
 * The last two digits of the overlay colour are its opacity: hex 80 is 128 of 255, about half.
 */
export const defaultModalLoadingIndicatorStyles = (): Views<'overlay' | 'rootContainer'> & Indicator => ({
  indicator: { color: '#008d9b' },
  overlay: { ...StyleSheet.absoluteFill, ...centered, backgroundColor: '#00000080' },
  rootContainer: { backgroundColor: '#ffffff', borderRadius: 10, padding: 30 },
});

/**
 * The text spans the full width, so a long one wraps within the box and `textAlign` centres its
 * lines.
 */
export const defaultComponentLoadingIndicatorStyles = ({
  loadingIndicator,
  typography,
}: ColorScheme): Views<'rootContainer'> & Texts<'indicatorText'> & Indicator => ({
  indicator: { color: loadingIndicator.color },
  indicatorText: {
    color: typography.bodyCopy,
    fontFamily: FontFamily.SFProTextRegular,
    fontSize: 16,
    marginTop: 10,
    textAlign: 'center',
    width: '100%',
  },
  rootContainer: {
    ...centered,
    ...softShadow('#cccccc', 0.26, 2),
    backgroundColor: '#fff',
    borderRadius: 5,
    padding: 20,
  },
});
