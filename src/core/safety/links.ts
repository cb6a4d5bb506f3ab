const ALLOWED_SCHEMES = new Set(['http', 'https', 'tel', 'telprompt', 'mailto', 'sms', 'geo', 'maps']);

/** Whether a link from content, the back end or a web page may be handed to the system. */
export function isAllowedLink(url: string): boolean {
  const scheme = /^([a-z]+):/i.exec(url)?.[1];
  return scheme !== undefined && ALLOWED_SCHEMES.has(scheme.toLowerCase());
}
