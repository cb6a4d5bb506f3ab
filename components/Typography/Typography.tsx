/*
 * Provides the text components of the type scale. Each selects its sheet, lets `useStyles` apply
 * the caller's overrides, and hands the entry to `KitText` as `look`. Most come from `createText`;
 * `BodyCopy` is written out, and `FootNote` draws through it.
 */
import type { TextProps, TextStyle } from 'react-native';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from './KitText';

/**
 * Each name is both a sheet under `typography` and the entry inside that sheet, so it has to match
 * the keys in the style builder.
 */
type Level = 'caption' | 'displayText2' | 'footNote' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';

export interface KitTextPartProps<Entry extends string> extends TextProps {
  styleOverrides?: Partial<Record<Entry, TextStyle>>;
}

interface Traits extends TextProps {
  /** Elsewhere only `styleOverrides` restyles the text. */
  acceptsStyle?: boolean;
}

/** A text whose look is the entry `level` of the sheet of that name. */
function createText<Name extends Level>(level: Name, { acceptsStyle, ...defaults }: Traits) {
  const selectSheet = ({ typography }: StyleTree): Partial<Record<Level, TextStyle>> => typography[level];

  // The defaults come before the caller's props, so `accessibilityRole="none"` makes an `H5` no
  // header. `style` is taken out first and dropped unless the level accepts it: a red `H3` keeps
  // the colour of its sheet.
  return function Text({ style, styleOverrides, ...props }: KitTextPartProps<Name>) {
    const sheet = useStyles(selectSheet, styleOverrides);
    return <KitText {...defaults} {...props} look={sheet[level]} style={acceptsStyle ? style : undefined} />;
  };
}

const heading = { accessibilityRole: 'header' } as const;

// Any larger, and a long word of a heading no longer fits a line of a small phone.
export const H1 = createText('h1', { ...heading, maxFontSizeMultiplier: 1.5 });
export const H2 = createText('h2', { ...heading, maxFontSizeMultiplier: 1.7 });
export const H3 = createText('h3', { ...heading, adjustsFontSizeToFit: true, maxFontSizeMultiplier: 2.4 });
export const H4 = createText('h4', { ...heading, acceptsStyle: true });
export const H5 = createText('h5', { ...heading, acceptsStyle: true });
export const H6 = createText('h6', heading);
export const Caption = createText('caption', { testID: 'caption' });
export const DisplayText2 = createText('displayText2', {
  accessibilityRole: 'text',
  maxFontSizeMultiplier: 1.5,
  testID: 'text2',
});

const selectBodyCopy = ({ typography }: StyleTree) => typography.bodyCopy;

/**
 * `style` stays in `props` here, so it reaches `KitText` and lies over the look.
 */
export function BodyCopy({ styleOverrides, ...props }: KitTextPartProps<'bodyCopy'>) {
  return <KitText {...props} look={useStyles(selectBodyCopy, styleOverrides).bodyCopy} />;
}

const selectFootNote = ({ typography }: StyleTree) => typography.footNote;

/**
 * The footnote's look travels as an override of the `bodyCopy` entry, since that is the only entry
 * `BodyCopy` reads.
 */
export function FootNote({ styleOverrides, ...props }: KitTextPartProps<'footNote'>) {
  return <BodyCopy {...props} styleOverrides={{ bodyCopy: useStyles(selectFootNote, styleOverrides).footNote }} />;
}
