import { Comfortaa_400Regular } from '@expo-google-fonts/comfortaa/400Regular';
import { Comfortaa_600SemiBold } from '@expo-google-fonts/comfortaa/600SemiBold';
import { Comfortaa_700Bold } from '@expo-google-fonts/comfortaa/700Bold';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_400Regular_Italic } from '@expo-google-fonts/roboto/400Regular_Italic';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_600SemiBold } from '@expo-google-fonts/roboto/600SemiBold';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';

export const FACES = {
  displayRegular: Comfortaa_400Regular,
  displaySemiBold: Comfortaa_600SemiBold,
  displayBold: Comfortaa_700Bold,
  textRegular: Roboto_400Regular,
  textItalic: Roboto_400Regular_Italic,
  textMedium: Roboto_500Medium,
  textSemiBold: Roboto_600SemiBold,
  textBold: Roboto_700Bold,
};

export type FontFace = keyof typeof FACES;

/**
 * Registers a face under each font name, and resolves once at least the `first` names can be drawn. A failure leaves
 * the system font, and is no error.
 */
export type LoadFontFaces = (facesByName: Record<string, FontFace>, first: readonly string[]) => Promise<void>;
