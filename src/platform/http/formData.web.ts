import { readFile } from '../browser/fileStore';
import type { MultipartForm } from './MultipartForm';

export async function toFormData({ parts }: MultipartForm): Promise<FormData> {
  const form = new FormData();
  for (const part of parts) {
    if ('uri' in part) form.append(part.name, new Blob([await readFile(part.uri)], { type: part.type }), part.fileName);
    else form.append(part.name, part.value);
  }
  return form;
}
