const BASE_64_PREFIX = 'data:image/png;base64,';

/** The back ends send a picture as base64, sometimes with this prefix and sometimes without. */
export function toImageDataUrl(image: string): string {
  return image.startsWith(BASE_64_PREFIX) ? image : BASE_64_PREFIX + image;
}
