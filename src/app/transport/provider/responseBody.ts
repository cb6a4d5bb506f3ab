import { isErrorResponse } from '@core/errors';
import { omitDeepNull } from '@core/utils';
import type { HttpResponse } from '@platform/http';

const JSON_TYPE = 'application/json';

const BLOB_TYPES = new Set([
  'application/pdf',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'image/png',
]);

/** Policy headers that say nothing to the app and would only swell its log. */
const STRIPPED_HEADERS = new Set([
  'access-control-allow-origin',
  'content-security-policy',
  'referrer-policy',
  'server',
  'server-timing',
  'strict-transport-security',
  'surrogate-control',
  'vary',
  'x-content-type-options',
  'x-dns-prefetch-control',
  'x-download-options',
  'x-frame-options',
  'x-xss-protection',
]);

/**
 * Back ends leave out a field without a value, or send `null` for it. What reads the answer meets only the first: a
 * default value stands in for an absent field alone.
 */
export function withoutNulls(response: HttpResponse, keptFields?: readonly string[]): HttpResponse {
  const read = async () => omitDeepNull(await response.json(), keptFields) ?? undefined;
  let body: ReturnType<typeof read> | undefined;
  return { ...response, json: () => (body ??= read()) };
}

function getMediaType({ headers }: HttpResponse): string {
  const [mediaType = ''] = (headers.get('content-type') ?? '').split(';');
  return mediaType;
}

/**
 * Some refusals are called a success: an error body, or a page of what stands before the back end, as a login or
 * "Request rejected".
 */
async function isRefusal(response: HttpResponse, method: string): Promise<boolean> {
  const mediaType = getMediaType(response);
  // Some frameworks send a bare "OK" by this type.
  if (mediaType === 'text/html') return /^\s*<(!doctype|html)\b/i.test(await response.text());
  // What is only read may have a code of its own.
  if (method === 'GET' || mediaType !== JSON_TYPE) return false;
  return isErrorResponse(await response.json().catch(() => undefined));
}

/** The answer with an `ok` that can be relied on. */
export const judged = async (response: HttpResponse, method: string): Promise<HttpResponse> => ({
  ...response,
  ok: response.ok && !(await isRefusal(response, method)),
});

export async function getResponseBody(response: HttpResponse): Promise<unknown> {
  if (response.status === 204 || response.headers.get('content-length') === '0') return undefined;
  const mediaType = getMediaType(response);
  if (BLOB_TYPES.has(mediaType)) return response.blob();
  return mediaType === JSON_TYPE ? response.json() : undefined;
}

/** The response's headers as a record, without the stripped ones. */
export function normalizeHeaders({ headers }: HttpResponse): Record<string, string> {
  return Object.fromEntries(Array.from(headers.entries()).filter(([name]) => !STRIPPED_HEADERS.has(name)));
}

/** Stands for the answer to a request that was not sent. */
export const cannedResponse = (url: string, body?: unknown): HttpResponse => ({
  ok: true,
  status: body === undefined ? 204 : 200,
  url,
  headers: new Headers(),
  setCookies: [],
  text: async () => JSON.stringify(body) ?? '',
  json: async () => body,
  blob: async () => new Blob([]),
});
