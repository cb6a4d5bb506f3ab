/*
 * Defines the text presets as plain style objects, with sizes given in design units and scaled
 * once, when the module loads.
 */
import type { TextStyle } from 'react-native';

import { scaled } from './metrics';

/**
 * React Native looks fonts up by these values, so they must match the bundled fonts to the letter;
 * note `SemiBold` in Comfortaa but `Semibold` in SF Pro.
 */
export enum FontFamily {
  ComfortaaBold = 'Comfortaa-Bold',
  ComfortaaRegular = 'Comfortaa-Regular',
  ComfortaaSemibold = 'Comfortaa-SemiBold',
  SFProDisplayLight = 'SFProDisplay-Light',
  SFProDisplayRegular = 'SFProDisplay-Regular',
  SFProDisplaySemibold = 'SFProDisplay-Semibold',
  SFProTextLight = 'SFProText-Light',
  SFProTextMedium = 'SFProText-Medium',
  SFProTextRegular = 'SFProText-Regular',
  SFProTextSemibold = 'SFProText-Semibold',
}

export const FontWeight = { Bold: 'bold', Normal: 'normal', SemiBold: '600' } as const;

/**
 * Size and line height grow by the same factor, which keeps their ratio. On a window whose shorter
 * side is 540 the factor is √(540 / 375) = 1.2, so 48 over 56 becomes 57.6 over 67.2.
 */
const font = (fontFamily: FontFamily, fontWeight: TextStyle['fontWeight'], size: number, lineHeight: number) => ({
  fontFamily,
  fontWeight,
  fontSize: scaled(size),
  lineHeight: scaled(lineHeight),
});

/**
 * The `letterSpacing` of `h6` is added outside `font`, so it stays 1.4 at any scale.
 */
export const typography = {
  dataHuge: font(FontFamily.SFProDisplayLight, FontWeight.Normal, 48, 56),
  dataLarge: font(FontFamily.SFProDisplayRegular, FontWeight.Normal, 34, 44),
  dataNormal: font(FontFamily.SFProDisplayRegular, FontWeight.Normal, 24, 32),
  h1: font(FontFamily.ComfortaaRegular, FontWeight.Normal, 26, 29),
  h2: font(FontFamily.ComfortaaRegular, FontWeight.Normal, 22, 25),
  h3: font(FontFamily.SFProTextSemibold, FontWeight.SemiBold, 18, 21),
  h4: font(FontFamily.ComfortaaBold, FontWeight.SemiBold, 16, 18),
  h5: font(FontFamily.SFProTextSemibold, FontWeight.SemiBold, 15, 18),
  h6: { ...font(FontFamily.SFProTextSemibold, FontWeight.SemiBold, 13, 16), letterSpacing: 1.4 },
  body: font(FontFamily.SFProTextRegular, FontWeight.Normal, 16, 19),
  bodySmall: font(FontFamily.SFProTextRegular, '400', 14, 17),
  caption: font(FontFamily.SFProTextRegular, FontWeight.Normal, 13, 16),
  caption2: font(FontFamily.SFProTextRegular, FontWeight.SemiBold, 12, 14),
  navigation: font(FontFamily.SFProTextRegular, '500', 10, 12),
};
