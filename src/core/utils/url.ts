export type QueryValue = string | number | boolean | null | undefined;

/** Adds percent-encoded query parameters to a URL or an app path. Absent values are left out. */
export function injectQueryParams<T extends { [K in keyof T]: QueryValue }>(url: string, params: T): string {
  return appendQuery(url, Object.entries<QueryValue>(params));
}

export function appendQuery(url: string, params: Iterable<readonly [string, QueryValue]>): string {
  const query = [...params]
    .flatMap(([name, value]) => (value == null ? [] : `${encodeURIComponent(name)}=${encodeURIComponent(value)}`))
    .join('&');
  if (!query) return url;

  const fragmentStart = url.includes('#') ? url.indexOf('#') : url.length;
  const address = url.slice(0, fragmentStart);
  const separator = /[?&]$/.test(address) ? '' : address.includes('?') ? '&' : '?';
  return address + separator + query + url.slice(fragmentStart);
}
