/** A `path` that is a full address stays as it is. No slash is removed. */
export function urlJoin(base: string, path: string): string {
  if (/^https?:\/\//.test(path)) return path;
  return base.endsWith('/') ? base + path : `${base}/${path}`;
}

/** Leaves a parameter of the same name in place, and adds the new one after it. */
export function urlAddingParams(address: string, params: Record<string, string>): string {
  const url = new URL(address);
  for (const [name, value] of Object.entries(params)) url.searchParams.append(name, value);
  return url.toString();
}

export const urlWithRedirect = (address: string, redirectUri: string): string =>
  urlAddingParams(address, { redirect_uri: redirectUri });
