import type { TextStyle } from 'react-native';

import { FontFamily, FontWeight } from '../../theming/typography';

const HEAVY_FACES: Record<string, string | undefined> = {
  'SFProText-Bold': 'SFProText-Bold',
  'SFProText-SemiBold': 'SFProText-SemiBold',
  [FontFamily.ComfortaaBold]: FontFamily.ComfortaaBold,
  [FontFamily.ComfortaaRegular]: FontFamily.ComfortaaBold,
  [FontFamily.ComfortaaSemibold]: FontFamily.ComfortaaSemibold,
  [FontFamily.SFProDisplayLight]: FontFamily.SFProDisplaySemibold,
  [FontFamily.SFProDisplayRegular]: FontFamily.SFProDisplaySemibold,
  [FontFamily.SFProDisplaySemibold]: FontFamily.SFProDisplaySemibold,
  [FontFamily.SFProTextLight]: FontFamily.SFProTextSemibold,
  [FontFamily.SFProTextMedium]: FontFamily.SFProTextMedium,
  [FontFamily.SFProTextRegular]: FontFamily.SFProTextSemibold,
  [FontFamily.SFProTextSemibold]: FontFamily.SFProTextSemibold,
};

/**
 * Each of our font names is a single face. Asked for a weight on top, Android falls back to the system font and
 * browsers smear the letters, so a heavy weight is turned into the name of the heavy face.
 */
export function fontFace({ fontWeight, fontFamily }: TextStyle, inheritedFamily?: string): TextStyle | undefined {
  const isHeavy = fontWeight === FontWeight.Bold || Number(fontWeight) >= 500;
  const heavyFace = HEAVY_FACES[fontFamily ?? inheritedFamily ?? ''];
  return isHeavy && heavyFace ? { fontFamily: heavyFace, fontWeight: FontWeight.Normal } : undefined;
}
