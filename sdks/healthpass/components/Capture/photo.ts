import { Dimensions } from 'react-native';

import type { CropMargins } from '@core/files';
import { images } from '@platform/images';
import { recognizeText } from '@platform/textRecognition';

import { similarity } from './similarity';

const CROP_QUALITY = 0.8;
/** Printed at the top of the card, in English whatever the member's language. */
const CARD_HEADING = 'COVID-19 Vaccination Record Card';
const MIN_SIMILARITY = 0.6;

/** A value above 1 is a distance on the screen. */
function convertOffsetValuesToPercentage({ bottom, left, right, top }: CropMargins): CropMargins {
  const { height, width } = Dimensions.get('window');
  const shareOf = (size: number, offset: number) => (offset > 1 ? offset / size : offset);
  return {
    bottom: shareOf(height, bottom),
    left: shareOf(width, left),
    right: shareOf(width, right),
    top: shareOf(height, top),
  };
}

export async function cropHealthPassImage(offsets: CropMargins, { uri }: { uri: string }): Promise<string> {
  const { height, width } = await images.getSize(uri);
  const { bottom, left, right, top } = convertOffsetValuesToPercentage(offsets);
  const frame = {
    height: Math.floor(height * (1 - (top + bottom))),
    width: Math.floor(width * (1 - (left + right))),
    x: Math.floor(width * left),
    y: Math.floor(height * top),
  };
  return images.crop(uri, frame, CROP_QUALITY);
}

/** The text is read on the device and goes nowhere else. */
export async function looksLikeVaccinationCard(imageUri: string): Promise<boolean> {
  const lines = (await recognizeText(imageUri)).flatMap((block) => block.split('\n'));
  return lines.some((line) => similarity(line.trim(), CARD_HEADING) >= MIN_SIMILARITY);
}
