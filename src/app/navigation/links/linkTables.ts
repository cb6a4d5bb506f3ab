import { AppUrl } from '@core/models';

// The app's configuration reads this file when the native projects are generated, so it imports nothing else.

/** A link that the back end translates. */
export const SHORT_LINK = '/short/sm';

/** Links that are made for the app. */
export const UNIVERSAL_LINKS = new Map([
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

export const MEMBER_SITE = '/member/';

/** The pages of the member web site that the app has a screen for. */
export const WEB_PAGES = new Map([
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

/** The way in for someone who has no password yet, or none any more. Our e-mails link to these. */
const FIRST_STEPS = [AppUrl.ACCOUNT_RECOVERY, AppUrl.REGISTER];

/** Nobody who is signed in has these. */
export const SIGN_IN_PAGES: readonly string[] = [AppUrl.LOGIN, AppUrl.LOGIN_STATE_SELECTION, ...FIRST_STEPS];

/** What the system hands to the app of all that is on our hosts. Any other page there belongs to the browser. */
export const claimedPaths = [
  SHORT_LINK,
  ...FIRST_STEPS,
  ...UNIVERSAL_LINKS.keys(),
  ...[...WEB_PAGES.keys()].map((page) => MEMBER_SITE + page),
  // The system compares them whole, and some links have a slash before their question mark.
].flatMap((path) => [path, `${path}/`]);
