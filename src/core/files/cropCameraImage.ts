import { images } from '@platform/images';

/** The share of the photo's height or width to cut off at each edge. */
export type CropMargins = Record<'bottom' | 'left' | 'right' | 'top', number>;

const CROP_QUALITY = 0.9;

/** Gives the address of a copy that holds only what the member framed. */
export function cropCameraImage(
  { bottom, left, right, top }: CropMargins,
  { height, uri, width }: { height: number; uri: string; width: number },
): Promise<string> {
  const [x, y] = [Math.round(width * left), Math.round(height * top)];
  const frame = { x, y, width: Math.round(width * (1 - right)) - x, height: Math.round(height * (1 - bottom)) - y };
  return images.crop(uri, frame, CROP_QUALITY);
}
