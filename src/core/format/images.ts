import { tidyBase64 } from '@platform/crypto/tidyBase64';

const BASE_64_PREFIX = 'data:image/png;base64,';

/** The back ends send a picture as base64, sometimes with this prefix and sometimes without. */
export function toImageDataUrl(image: string): string {
  return BASE_64_PREFIX + tidyBase64(image.startsWith(BASE_64_PREFIX) ? image.slice(BASE_64_PREFIX.length) : image);
}
