import { type FontFace, loadFontFaces } from '@platform/fonts';
import { FontFamily } from '@ui';

const faces: Record<FontFamily, FontFace> = {
  [FontFamily.ComfortaaBold]: 'displayBold',
  [FontFamily.ComfortaaRegular]: 'displayRegular',
  [FontFamily.ComfortaaSemibold]: 'displaySemiBold',
  [FontFamily.SFProDisplayLight]: 'textRegular',
  [FontFamily.SFProDisplayRegular]: 'textRegular',
  [FontFamily.SFProDisplaySemibold]: 'textSemiBold',
  [FontFamily.SFProTextLight]: 'textRegular',
  [FontFamily.SFProTextMedium]: 'textMedium',
  [FontFamily.SFProTextRegular]: 'textRegular',
  [FontFamily.SFProTextSemibold]: 'textSemiBold',
};

let loading: Promise<void> | undefined;

/** Registers an open face under each of the app's font names, once. Resolves when text can be drawn. */
export function loadAppFonts(): Promise<void> {
  return (loading ??= loadFontFaces(faces));
}
