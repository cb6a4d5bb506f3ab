import { exchange } from './exchange';
import { MultipartForm } from './MultipartForm';
import type { HttpFetch } from './types';

/** React Native's form takes descriptions of parts, which the browser typings of FormData do not know. */
interface NativeForm {
  append(name: string, part: unknown): void;
}

function toFormData({ parts }: MultipartForm): FormData {
  const form = new FormData();
  const nativeForm: NativeForm = form;
  for (const part of parts) {
    if ('uri' in part) nativeForm.append(part.name, { uri: part.uri, name: part.fileName, type: part.type });
    else nativeForm.append(part.name, part.type ? { string: part.value, type: part.type } : part.value);
  }
  return form;
}

export const httpFetch: HttpFetch = (url, request = {}) => {
  // The phone's client has a cache on disk that a logout cannot empty.
  const headers = { 'cache-control': 'no-store', ...request.headers };
  const body = request.body instanceof MultipartForm ? toFormData(request.body) : request.body;
  return exchange(url, { ...request, headers }, body);
};
