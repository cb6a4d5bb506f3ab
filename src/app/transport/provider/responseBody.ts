import { omitDeepNull } from '@core/utils';
import type { HttpResponse } from '@platform/http';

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
export const withoutNulls = (response: HttpResponse, keptFields?: readonly string[]): HttpResponse => ({
  ...response,
  json: async () => omitDeepNull(await response.json(), keptFields) ?? undefined,
});

export async function getResponseBody(response: HttpResponse): Promise<unknown> {
  if (response.status === 204 || response.headers.get('content-length') === '0') return undefined;
  const [mediaType = ''] = (response.headers.get('content-type') ?? '').split(';');
  if (BLOB_TYPES.has(mediaType)) return response.blob();
  return mediaType === 'application/json' ? response.json() : undefined;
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
