import { MultipartForm, toFormData } from '@platform/http';

import type { PickedDocument } from '../context/handlers';

/** The input of a procedure that takes files together with a record. */
export function createUpload(data: object, documents: readonly PickedDocument[]): Promise<FormData> {
  const files = documents.map(({ name, type, uri }) => ({ name: 'file', fileName: name, type, uri }));
  return toFormData(new MultipartForm([{ name: 'data', value: JSON.stringify(data) }, ...files]));
}
