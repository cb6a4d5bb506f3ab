import { AppUrl } from '@core/models';

import { normalizePathname, parseUrl, withQuery } from './appPath';

const MEMBER_SITE = '/member/';

/** The pages of the member web site that the app has a screen for. */
const WEB_PAGES = new Map([
  ['benefits', AppUrl.BENEFITS_LANDING],
  ['claims', AppUrl.CLAIMS_LANDING],
  ['claims/submit', AppUrl.SUBMIT_CLAIMS],
  ['contact-us', AppUrl.CONTACT_US],
  ['dashboard', AppUrl.DASHBOARD],
  ['documents', AppUrl.DOCUMENTS],
  ['find-care', AppUrl.FIND_CARE_SEARCH],
  ['id-cards', AppUrl.IDCARD_LANDING],
  ['messages', AppUrl.MESSAGE_CENTER_SUMMARY],
  ['messages/compose', AppUrl.MESSAGE_COMPOSE],
  ['pharmacy', AppUrl.PHARMACY_LANDING],
  ['prescriptions', AppUrl.PRESCRIPTIONS],
  ['profile', AppUrl.PROFILE],
  ['renewals', AppUrl.RENEWALS],
  ['rewards', AppUrl.INCENTIVES_LANDING],
  ['spending-accounts', AppUrl.SPENDING_ACCOUNTS],
]);

export function isWebDeepLink(link: string): boolean {
  return parseUrl(link).pathname.toLowerCase().startsWith(MEMBER_SITE);
}

export function getAppUrlFromWebDeepLink(link: string): string | undefined {
  const appUrl = WEB_PAGES.get(normalizePathname(link).toLowerCase().slice(MEMBER_SITE.length));
  return appUrl && withQuery(appUrl, parseUrl(link).query);
}
