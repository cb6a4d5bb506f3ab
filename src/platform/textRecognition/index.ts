import { extractTextFromImage, isSupported } from 'expo-text-extractor';

import type { RecognizeText } from './types';

export const recognizeText: RecognizeText = async (imageUri) => (isSupported ? extractTextFromImage(imageUri) : []);
