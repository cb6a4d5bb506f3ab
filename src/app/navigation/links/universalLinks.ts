import { AppUrl } from '@core/models';

import { normalizePathname, parseUrl, withQuery } from './appPath';

const UNIVERSAL_LINKS = new Map([
  ['/app/wbc', AppUrl.WELL_BEING_COACH_DIRECTOR],
  ['/arvellemo/register', AppUrl.REGISTER],
  ['/ca/register', AppUrl.REGISTER],
  ['/short/arr', AppUrl.AUTOMATIC_REFILL_RENEW],
  ['/short/cg', AppUrl.CARE_GAP],
  ['/short/cl', AppUrl.CLAIMS_HISTORY],
  ['/short/cs', AppUrl.SUBMIT_CLAIMS],
  ['/short/cu', AppUrl.CONTACT_US],
  ['/short/dq', AppUrl.QUESTIONNAIRE_WELCOME_VIEW],
  ['/short/fam', AppUrl.MANAGE_APPOINTMENTS],
  ['/short/fc', AppUrl.FIND_CARE_SEARCH],
  ['/short/intv', AppUrl.INTERVENTION_LANDING],
  ['/short/kc', AppUrl.VIRTUAL_CARE_HUB],
  ['/short/ob', AppUrl.OUTSTANDING_BALANCE],
  ['/short/od', AppUrl.REVIEW_ORDER],
  ['/short/op', AppUrl.PRESCRIPTION_ORDER_PROCESSING],
  ['/short/os', AppUrl.PRESCRIPTION_ORDER_STATUS],
  ['/short/pam', AppUrl.PRICE_A_MEDICATION],
  ['/short/ph', AppUrl.PHARMACY_PAYMENT_HISTORY],
  ['/short/rr', AppUrl.REFILL_RENEW],
  ['/short/ru', AppUrl.PRIOR_AUTHORIZATION],
  ['/short/rx', AppUrl.PHARMACY_LANDING],
  ['/short/sl', AppUrl.PHARMACY_CPCC_SCHEDULE_APPOINTMENT],
  ['/short/tk', AppUrl.COVID_HOME_TEST_KIT],
  ['/short/vp', AppUrl.PRESCRIPTIONS],
]);

export function getAppUrlFromUniversalDeepLink(url: string): string | undefined {
  const appUrl = UNIVERSAL_LINKS.get(normalizePathname(url));
  return appUrl && withQuery(appUrl, parseUrl(url).query);
}
