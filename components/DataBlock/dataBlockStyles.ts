/*
 * Builds the styles of a label and value row. The `flex: 1` in the shared `cell` gives equal
 * widths: with two values, the label and each value take a third.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily, FontWeight } from '../theming/fonts';
import type { Texts, Views } from '../theming/types';

export function defaultDataBlockStyles({ typography }: ColorScheme): Views<'container'> & Texts<'label' | 'value'> {
  // `as const` keeps `'left'` a literal, as the text style type demands.
  const cell = {
    backgroundColor: '#eeeeee',
    color: typography.bodyCopy,
    flex: 1,
    fontFamily: FontFamily.SFProTextRegular,
    lineHeight: 42,
    paddingHorizontal: 10,
    textAlign: 'left',
  } as const;

  return {
    container: { alignItems: 'stretch', flexDirection: 'row', minHeight: 42 },
    label: { ...cell, fontSize: 15, fontWeight: FontWeight.SemiBold },
    value: { ...cell, fontSize: 16 },
  };
}
