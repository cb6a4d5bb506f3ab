/*
 * Builds the sheets for the body link, for paragraphs with links and for the navigation row. The
 * first and the last share one icon style, so a change to it shows in both.
 */
import type { TextStyle } from 'react-native';

import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import { centered } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

/**
 * The margin separates the icon from the text before it.
 */
const linkIcon = ({ links }: ColorScheme): TextStyle => ({
  color: links.bodyLink.icon,
  fontFamily: FontFamily.SFProTextSemibold,
  fontSize: 20,
  lineHeight: 22,
  marginLeft: 6,
});

/** The body link's sheet. */
export const defaultStyles = (colors: ColorScheme): Views<'rootContainer'> & Texts<'bodyLink' | 'linkIcon'> => ({
  bodyLink: {
    color: colors.links.bodyLink.text,
    flexShrink: 1,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 16,
    lineHeight: 22,
  },
  linkIcon: linkIcon(colors),
  rootContainer: { alignItems: 'center', flexDirection: 'row' },
});

/**
 * `bodyCopy` is empty but present, so that callers have a name to override.
 */
export const defaultBodyCopyWithLinksStyles = ({ links }: ColorScheme): Texts<'bodyCopy' | 'bodyLink'> => ({
  bodyCopy: {},
  bodyLink: { color: links.bodyLink.icon, textDecorationLine: 'underline' },
});

type NavigationLinkSheet = Views<
  'buttonContainer' | 'contentContainer' | 'iconContainer' | 'linkContainer' | 'rootContainer'
> &
  Texts<'description' | 'linkIcon' | 'title'>;

/**
 * The columns of 15% and 5% leave 80% for the content, whose width the component sets. The zero
 * margin must follow the spread to undo the 6 of the shared icon style, which would push the icon
 * off the centre of its column. The 16 above the title and the 16 below the container frame the
 * texts with or without a description.
 */
export const defaultNavigationLinkStyles = (colors: ColorScheme): NavigationLinkSheet => ({
  buttonContainer: {},
  contentContainer: { paddingBottom: 16 },
  description: {},
  iconContainer: { ...centered, width: '15%' },
  linkContainer: { ...centered, width: '5%' },
  linkIcon: { ...linkIcon(colors), marginLeft: 0 },
  rootContainer: { flexDirection: 'row' },
  title: { paddingTop: 16 },
});
