import { simulatedDevice } from '../browser/simulatedDevice';
import type { RecognizeText } from './types';

export const recognizeText: RecognizeText = async () => simulatedDevice().recognizedText;
