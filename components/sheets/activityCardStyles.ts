/*
 * Turns a color scheme into the sheet of the activity card. `createStyles` calls it with the
 * current colors, so a color override reaches the texts, the link and the card's ground, while
 * sizes and spacing are fixed here.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import { shadowStyles } from '../theming/shadowStyles';
import { centered } from '../theming/shapes';
import type { Images, Texts, Views } from '../theming/types';

/**
 * `shadowStyles` is spread first in `rootContainer`, so the keys written after it win over it.
 * `centered` centers the link's icon and text on both axes of the row.
 */
export const defaultStyles = (
  colors: ColorScheme,
): Views<'keyActivityContainer' | 'link' | 'rootContainer'> &
  Texts<'currentValue' | 'goalValue' | 'linkIcon' | 'linkText' | 'metric'> &
  Images<'icon'> => ({
  currentValue: {
    color: colors.activityCard.currentValue,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 50,
    letterSpacing: -3.13,
  },
  goalValue: {
    color: colors.activityCard.goalValue,
    fontFamily: 'SFProText-Light',
    fontSize: 50,
    letterSpacing: 0.2,
  },
  icon: { height: 90, width: 105 },
  keyActivityContainer: { backgroundColor: 'white', flexDirection: 'row' },
  link: { ...centered, flexDirection: 'row' },
  linkIcon: { color: colors.links.bodyLink.icon, fontSize: 20 },
  linkText: { color: colors.links.bodyLink.text },
  metric: { color: colors.activityCard.metric, textAlign: 'center' },
  rootContainer: {
    ...shadowStyles(colors),
    alignItems: 'center',
    backgroundColor: colors.activityCard.background,
    borderRadius: 10,
    padding: 20,
  },
});
