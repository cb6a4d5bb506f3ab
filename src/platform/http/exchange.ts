import { parseHeaders, presentHeaders, splitSetCookie } from './headers';
import { HttpError } from './HttpError';
import { parseJson } from './parseJson';
import type { HttpRequest, HttpResponse } from './types';

function readText(blob: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => {
      // Of a text with one byte that isn't UTF-8 an iPhone reads nothing.
      if (blob.size > 0 && !reader.result) reject(new SyntaxError('The answer is no text'));
      else resolve(typeof reader.result === 'string' ? reader.result : '');
    };
    reader.onerror = () => reject(new HttpError('network'));
    reader.readAsText(blob);
  });
}

function toResponse(xhr: XMLHttpRequest, requestUrl: string): HttpResponse {
  const body: Blob | null = xhr.response;
  const headers = parseHeaders(xhr.getAllResponseHeaders());
  const text = async () => (body ? readText(body) : '');
  return {
    ok: xhr.status >= 200 && xhr.status < 300,
    status: xhr.status,
    url: xhr.responseURL || requestUrl,
    headers,
    setCookies: splitSetCookie(headers.get('set-cookie')),
    text,
    json: async () => parseJson(await text()),
    blob: async () => body ?? new Blob([]),
  };
}

/** XMLHttpRequest rather than fetch: it reports upload progress, and on a phone it runs on the pinned client. */
export function exchange(url: string, request: HttpRequest, body?: string | FormData): Promise<HttpResponse> {
  const { method = 'GET', timeoutMs = 0, signal, onUploadProgress, withCookieStore = false } = request;
  if (signal?.aborted) return Promise.reject(new HttpError('aborted'));

  const xhr = new XMLHttpRequest();
  const abort = () => xhr.abort();
  signal?.addEventListener('abort', abort);

  const isUpload = typeof body === 'object';
  // A slow connection may need longer for a file than any answer should take to begin: the time starts anew for as long as
  // data moves. The system's own limit, which Android counts from the start, is left out.
  let timer: ReturnType<typeof setTimeout> | undefined;

  return new Promise<HttpResponse>((resolve, reject) => {
    xhr.open(method, url);
    xhr.responseType = 'blob';
    xhr.timeout = 0;
    xhr.withCredentials = withCookieStore;
    for (const [name, value] of presentHeaders(request.headers)) {
      // A caller's content type would lack the boundary.
      if (name !== 'content-type' || !isUpload) xhr.setRequestHeader(name, value);
    }
    function expectMore() {
      clearTimeout(timer);
      if (!timeoutMs) return;
      timer = setTimeout(() => {
        reject(new HttpError('timeout'));
        xhr.abort();
      }, timeoutMs);
    }
    expectMore();
    xhr.onprogress = expectMore;
    if (isUpload || onUploadProgress) {
      xhr.upload.onprogress = ({ loaded, total }) => {
        expectMore();
        onUploadProgress?.({ loaded, total });
      };
    }
    xhr.onload = () => resolve(toResponse(xhr, url));
    xhr.onerror = () => reject(new HttpError('network'));
    xhr.ontimeout = () => reject(new HttpError('timeout'));
    xhr.onabort = () => reject(new HttpError('aborted'));
    xhr.send(body);
  }).finally(() => {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  });
}
