import { type FontFace, loadFontFaces } from '@platform/fonts';
import type { FontFamily } from '@ui';

/** Names that only the wellness area uses. */
type WellnessFont = 'SFProText-Bold' | 'SFProText-RegularItalic' | 'SFProText-SemiBold';

// By name, so that the fonts can start loading before the kit has.
const faces: Record<`${FontFamily}` | WellnessFont, FontFace> = {
  'Comfortaa-Bold': 'displayBold',
  'Comfortaa-Regular': 'displayRegular',
  'Comfortaa-SemiBold': 'displaySemiBold',
  'SFProDisplay-Light': 'textRegular',
  'SFProDisplay-Regular': 'textRegular',
  'SFProDisplay-Semibold': 'textSemiBold',
  'SFProText-Bold': 'textBold',
  'SFProText-Light': 'textRegular',
  'SFProText-Medium': 'textMedium',
  'SFProText-Regular': 'textRegular',
  'SFProText-RegularItalic': 'textItalic',
  'SFProText-SemiBold': 'textSemiBold',
  'SFProText-Semibold': 'textSemiBold',
};

const LOGIN_SCREEN_FONTS: `${FontFamily}`[] = ['Comfortaa-Bold', 'SFProText-Regular', 'SFProText-Semibold'];

let loading: Promise<void> | undefined;

/** Registers an open face under each of the app's font names, once. Resolves when the login screen can be drawn. */
export function loadAppFonts(): Promise<void> {
  return (loading ??= loadFontFaces(faces, LOGIN_SCREEN_FONTS));
}
