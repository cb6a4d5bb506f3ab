import type { CropRectangle, ImageSize } from '../images';

/** The middle of a picture that a preview shows, which fills its view and so cuts off what is too wide or too high. */
export function visiblePart(picture: ImageSize, view: ImageSize): CropRectangle {
  const scale = Math.min(picture.width / view.width, picture.height / view.height);
  const width = Math.floor(view.width * scale);
  const height = Math.floor(view.height * scale);
  return { height, width, x: Math.floor((picture.width - width) / 2), y: Math.floor((picture.height - height) / 2) };
}
