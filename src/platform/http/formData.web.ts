/*
 * Builds a browser's form, for which a local file must first be read into a Blob. Parts are
 * awaited one after another, so they keep their order.
 */
import { readFile } from '../browser/fileStore';
import { encodeFileName, type MultipartForm } from './MultipartForm';

export async function toFormData({ parts }: MultipartForm): Promise<FormData> {
  const form = new FormData();
  for (const part of parts) {
    if ('uri' in part) {
      const file = new Blob([await readFile(part.uri)], { type: part.type });
      // Encoded by hand, so that the server gets the same name as from a phone.
      form.append(part.name, file, encodeFileName(part.fileName));
    } else {
      form.append(part.name, part.value);
    }
  }
  return form;
}
