import { fromBase64 } from '@platform/crypto';
import { tidyBase64 } from '@platform/crypto/tidyBase64';

/** Of the base64 in whose bytes a viewer looks for the mark of a PDF. */
const HEAD_LENGTH = 1368;

/** Some back ends send an error page in the place of a document, and call it a success. */
export function assertPdf(base64: string): void {
  const head = tidyBase64(base64.slice(0, 2 * HEAD_LENGTH)).slice(0, HEAD_LENGTH);
  if (!String.fromCharCode(...fromBase64(head)).includes('%PDF-')) throw new Error('The answer holds no PDF');
}
