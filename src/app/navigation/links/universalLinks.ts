import { normalizePathname, parseUrl, withQuery } from './appPath';
import { UNIVERSAL_LINKS } from './linkTables';

export function getAppUrlFromUniversalDeepLink(url: string): string | undefined {
  const appUrl = UNIVERSAL_LINKS.get(normalizePathname(url));
  return appUrl && withQuery(appUrl, parseUrl(url).query);
}
