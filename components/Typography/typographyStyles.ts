/*
 * Builds the default text sheets from the `typography` colours of the scheme. The looks are first
 * listed in one flat scale, then each is wrapped in a sheet of its own under its own name, the
 * shape in which the text components look them up. Body copy has a separate builder, as its sheet
 * holds a second entry.
 */
import type { TextStyle } from 'react-native';

import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import type { Texts, Views } from '../theming/types';

const font = (fontFamily: string, fontSize: number, lineHeight: number): TextStyle => ({
  fontFamily,
  fontSize,
  lineHeight,
});

/** The type scale: a sheet for each text component, with one entry of the same name. */
export function defaultStyles({ typography: colors }: ColorScheme) {
  const { ComfortaaBold, ComfortaaRegular, SFProTextRegular, SFProTextSemibold } = FontFamily;
  // `satisfies` checks every entry as a text style yet keeps the exact keys, so a misspelt
  // `scale.h7` below fails to compile. `footNote` shares the colour of body copy.
  const scale = {
    h1: { ...font(ComfortaaRegular, 26, 32), color: colors.h1 },
    h2: { ...font(ComfortaaRegular, 22, 28), color: colors.h2 },
    h3: { ...font(SFProTextSemibold, 18, 24), color: colors.h3 },
    h4: { ...font(ComfortaaBold, 16, 22), color: colors.h4 },
    h5: { ...font(SFProTextSemibold, 15, 20), color: colors.h5 },
    h6: { ...font(SFProTextSemibold, 13, 18), color: colors.h6, letterSpacing: 1.4, textTransform: 'uppercase' },
    caption: { ...font(SFProTextRegular, 13, 14), color: colors.caption, letterSpacing: 0.6 },
    displayText2: { ...font(ComfortaaRegular, 34, 44), color: colors.displayText2 },
    footNote: { ...font(SFProTextRegular, 14, 18), color: colors.bodyCopy, flexGrow: 0, flexShrink: 1 },
  } satisfies Record<string, TextStyle>;

  return {
    h1: { h1: scale.h1 } as Texts<'h1'>,
    h2: { h2: scale.h2 } as Texts<'h2'>,
    h3: { h3: scale.h3 } as Texts<'h3'>,
    h4: { h4: scale.h4 } as Texts<'h4'>,
    h5: { h5: scale.h5 } as Texts<'h5'>,
    h6: { h6: scale.h6 } as Texts<'h6'>,
    caption: { caption: scale.caption } as Texts<'caption'>,
    displayText2: { displayText2: scale.displayText2 } as Texts<'displayText2'>,
    footNote: { footNote: scale.footNote } as Texts<'footNote'>,
  };
}

/**
 * Body copy may shrink but not grow, so in a row a long text wraps and a short one takes no spare
 * width.
 */
export const defaultBodyCopyStyles = ({
  typography: colors,
}: ColorScheme): Texts<'bodyCopy'> & Views<'accessibilityField'> => ({
  accessibilityField: { alignSelf: 'flex-end', height: 1, width: 1 },
  bodyCopy: { ...font(FontFamily.SFProTextRegular, 16, 22), color: colors.bodyCopy, flexGrow: 0, flexShrink: 1 },
});
