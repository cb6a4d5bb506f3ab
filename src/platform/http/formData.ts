import type { MultipartForm } from './MultipartForm';

/** React Native's form takes descriptions of parts, which the browser typings of FormData do not know. */
interface NativeForm {
  append(name: string, part: unknown): void;
}

export async function toFormData({ parts }: MultipartForm): Promise<FormData> {
  const form = new FormData();
  const nativeForm: NativeForm = form;
  for (const part of parts) {
    if ('uri' in part) nativeForm.append(part.name, { uri: part.uri, name: part.fileName, type: part.type });
    else nativeForm.append(part.name, part.type ? { string: part.value, type: part.type } : part.value);
  }
  return form;
}
