import { normalizePathname, parseUrl, withQuery } from './appPath';
import { MEMBER_SITE, WEB_PAGES } from './linkTables';

export function isWebDeepLink(link: string): boolean {
  return parseUrl(link).pathname.toLowerCase().startsWith(MEMBER_SITE);
}

export function getAppUrlFromWebDeepLink(link: string): string | undefined {
  const appUrl = WEB_PAGES.get(normalizePathname(link).toLowerCase().slice(MEMBER_SITE.length));
  return appUrl && withQuery(appUrl, parseUrl(link).query);
}
