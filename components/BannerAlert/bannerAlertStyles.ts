/*
 * Default look of the banner: a white, rounded dialog near the bottom of a transparent layer that
 * fills the screen. The colour scheme sets only the text and icon colours.
 */
import { StyleSheet } from 'react-native';

import type { ColorScheme } from '../theming/colors';
import { FontFamily, FontWeight } from '../theming/fonts';
import { shadowDownRight } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

/**
 * The component replaces the bottom of `containerView` with the safe area's inset, and the dialog
 * keeps 20 from there: an inset of 34 puts it 54 above the screen's edge. Of `container` it reads
 * only the background, as the backdrop's colour.
 */
export const defaultBannerAlertStyle = ({
  typography,
}: ColorScheme): Views<'container' | 'containerView' | 'dialog' | 'titleContainer'> &
  Texts<'bodyText' | 'titleIcon' | 'titleText' | 'tooltipHeader'> => ({
  bodyText: { color: typography.bodyCopy, fontSize: 16, lineHeight: 20 },
  container: { ...StyleSheet.absoluteFill, backgroundColor: '#00000000' },
  containerView: StyleSheet.absoluteFill,
  dialog: {
    ...shadowDownRight(0.3),
    backgroundColor: 'white',
    borderRadius: 20,
    bottom: 20,
    gap: 8,
    left: 20,
    padding: 20,
    position: 'absolute',
    right: 20,
  },
  titleContainer: { alignItems: 'center', flexDirection: 'row' },
  titleIcon: { color: typography.headerEmphasized, fontSize: 20 },
  titleText: {
    color: typography.headerEmphasized,
    flexShrink: 1,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 18,
    marginLeft: 7,
  },
  tooltipHeader: {
    color: typography.headerEmphasized,
    fontSize: 15,
    fontWeight: FontWeight.Bold,
    lineHeight: 20,
  },
});
