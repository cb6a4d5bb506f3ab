import type { HttpRequest } from './types';

export function presentHeaders(headers: HttpRequest['headers'] = {}): [name: string, value: string][] {
  return Object.entries(headers).flatMap(([name, value]) => (value === undefined ? [] : [[name.toLowerCase(), value]]));
}

export function parseHeaders(raw: string): Headers {
  const headers = new Headers();
  for (const line of raw.split(/\r?\n/)) {
    const colon = line.indexOf(':');
    if (colon > 0) headers.append(line.slice(0, colon).trim(), line.slice(colon + 1).trim());
  }
  return headers;
}

/** The phone joins repeated headers with commas; the comma of an expiry date is not followed by `name=`. */
export function splitSetCookie(joined: string | null): string[] {
  return joined ? joined.split(/,\s*(?=[^\s;,=]+=)/) : [];
}
