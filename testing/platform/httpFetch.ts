/*
 * Carries the app's requests over Node's fetch and gives the answer the shape that the app's HTTP
 * layer works with. What goes wrong on the way becomes an `HttpError`, while an answer with an
 * error status is returned with `ok` false. Multipart forms get their file contents from the fake
 * device.
 */
import { toPath } from '@platform/files/paths';
import { presentHeaders } from '@platform/http/headers';
import { HttpError } from '@platform/http/HttpError';
import { encodeFileName, MultipartForm } from '@platform/http/MultipartForm';
import { parseJson } from '@platform/http/parseJson';
import type { HttpFetch } from '@platform/http/types';

import { fakeDevice } from './device';

export async function toFormData({ parts }: MultipartForm): Promise<FormData> {
  const form = new FormData();
  for (const part of parts) {
    if ('uri' in part) {
      // A file that the device doesn't have is sent as an empty part.
      const bytes = new Uint8Array(fakeDevice.files.get(toPath(part.uri)) ?? []);
      form.append(part.name, new Blob([bytes], { type: part.type }), encodeFileName(part.fileName));
    } else {
      form.append(part.name, part.value);
    }
  }
  return form;
}

/** Real HTTP, on Node's fetch. It stays on this machine. */
export const nodeHttpFetch: HttpFetch = async (url, request = {}) => {
  const { method, timeoutMs, signal, onUploadProgress } = request;
  // Zero, like a missing value, means no timeout.
  const timeout = timeoutMs ? AbortSignal.timeout(timeoutMs) : undefined;
  try {
    if (!['127.0.0.1', 'localhost'].includes(new URL(url).hostname)) throw new Error(`${url} is out of a test's reach`);
    const response = await fetch(url, {
      method,
      headers: presentHeaders(request.headers),
      body: request.body instanceof MultipartForm ? await toFormData(request.body) : request.body,
      signal: AbortSignal.any([signal, timeout].filter((each) => each !== undefined)),
    });
    onUploadProgress?.({ loaded: 1, total: 1 });
    // Reading the whole body inside the `try` lets a timeout halfway through it end as an
    // `HttpError`, too. It also allows `text`, `json` and `blob` to be called repeatedly.
    const blob = await response.blob();
    return {
      ok: response.ok,
      status: response.status,
      url: response.url || url,
      headers: new Headers(response.headers),
      setCookies: response.headers.getSetCookie(),
      text: () => blob.text(),
      json: async () => parseJson(await blob.text()),
      blob: async () => blob,
    };
  } catch {
    // Checked first, so the caller's own abort wins over a timeout that has also passed.
    if (signal?.aborted) throw new HttpError('aborted');
    throw new HttpError(timeout?.aborted ? 'timeout' : 'network');
  }
};
