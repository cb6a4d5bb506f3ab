/*
 * Builds two walks over pages that the app shows in its web view. The first turns a table of names
 * and links into its stops, each of which opens its link and waits for the web view to be visible;
 * the second opens a single page as another member. No stop builds on what the one before it left
 * on the screen.
 */
import { AppUrl } from '@core/models';

import type { TourWalk } from './types';

/**
 * The key names the stop and the value is the link it opens, and the walk follows the order of the
 * entries. Passes file what they read under the stop's name, so names must differ within a walk.
 */
const PAGES = {
  'Contact us': AppUrl.CONTACT_US,
  'Find care': AppUrl.FIND_CARE_EXTERNAL,
  'Primary doctor': AppUrl.PRIMARY_CARE_PROVIDER,
  'Prior authorization': AppUrl.PRIOR_AUTHORIZATION,
  'Spending accounts': AppUrl.SPENDING_ACCOUNTS,
  'Grievance form': AppUrl.GRIEVANCE_APPEAL_FORM,
  Profile: AppUrl.PROFILE,
  'Other insurance': AppUrl.ADDITIONAL_INSURANCE_POLICIES,
  'Manage access': AppUrl.MANAGE_ACCESS,
  'Plan notifications': AppUrl.PLAN_NOTIFICATIONS,
  'COVID resources': AppUrl.COVID_RESOURCES,
  'Home test kit': AppUrl.COVID_HOME_TEST_KIT,
  Prescriptions: AppUrl.PRESCRIPTIONS,
  'Refill and renew': AppUrl.REFILL_RENEW,
  'Automatic refills': AppUrl.AUTOMATIC_REFILL_RENEW,
  'Review an order': AppUrl.REVIEW_ORDER,
  'Order in progress': AppUrl.PRESCRIPTION_ORDER_PROCESSING,
  'Order status': AppUrl.PRESCRIPTION_ORDER_STATUS,
  'Price a medication': AppUrl.PRICE_A_MEDICATION,
  'Find a pharmacy': AppUrl.FIND_PHARMACY,
  'Specialty pharmacy': AppUrl.PHARMACY_SPECIALTY_INFORMATION,
  'Outstanding balance': AppUrl.OUTSTANDING_BALANCE,
  'Payment history': AppUrl.PHARMACY_PAYMENT_HISTORY,
};

export const portalPages: TourWalk[] = [
  {
    name: 'portal pages',
    member: 'maria.alvarez',
    flags: { LUMENO_SPENDING_ACCOUNTS: false },
    stops: Object.entries(PAGES).map(([screen, url]) => ({
      screen,
      async go(app) {
        await app.link(url);
        await app.byId('commonui.webview').waitFor();
      },
    })),
  },
  {
    name: 'portal pages, without My Health',
    member: 'devon.pike',
    stops: [
      {
        screen: 'Specialist call',
        async go(app) {
          await app.link(AppUrl.PHARMACY_CPCC_SCHEDULE_APPOINTMENT);
          await app.byId('commonui.webview').waitFor();
        },
      },
    ],
  },
];
