import type { AppContent } from '@context/shared/content';
import { AppUrl, VendorURLConfig, WebviewURLConfig as Url } from '@core/models';
import { CareURLConfig } from '@sdks/care/contract';

import { ScreenNames as Screen } from '../navigation/ScreenNames';

type Titles = AppContent['webViewHeaderTitle'];

type WebviewPage = [screenName: Screen, path: AppUrl, url: string, title: (titles: Titles) => string];

/** The pages of the member portal that are screens of the app. */
export const webviewPages: WebviewPage[] = [
  [Screen.CONTACT_US_SSO, AppUrl.CONTACT_US, Url.CONTACT_US_OVERVIEW, (t) => t.contactus],
  [Screen.GRIEVANCE_APPEAL_FORM_SSO, AppUrl.GRIEVANCE_APPEAL_FORM, Url.GRIEVANCE_APPEAL_FORM, (t) => t.grievanceAppeal],
  [Screen.FIND_CARE_SSO, AppUrl.FIND_CARE_EXTERNAL, CareURLConfig.FIND_CARE, (t) => t.care.findCare],
  [
    Screen.LOCAL_PROVIDER_COST_TOOLS_SSO,
    AppUrl.LOCAL_PROVIDER_COST_TOOLS,
    VendorURLConfig.KNOW_YOUR_COST,
    (t) => t.treatmentCostCalculator,
  ],
  // The sign-on key in its query is all that this page needs.
  [Screen.VIRTUAL_CARE_SSO, AppUrl.VIRTUAL_CARE_SSO, CareURLConfig.VIRTUAL_CARE_SSO_REDIRECT, (t) => t.virtualCare],
  [
    Screen.PRIMARY_CARE_PROVIDER_SSO,
    AppUrl.PRIMARY_CARE_PROVIDER,
    Url.PRIMARY_CARE_PROVIDER,
    (t) => t.primaryCareProvider,
  ],
  [
    Screen.PRIOR_AUTHORIZATION_SSO,
    AppUrl.PRIOR_AUTHORIZATION,
    Url.AUTHORIZATIONS_AND_REFERRALS,
    (t) => t.priorAuthorization,
  ],
  [Screen.SPENDING_ACCOUNTS_SSO, AppUrl.SPENDING_ACCOUNTS, Url.SPENDING_ACCOUNTS, (t) => t.spendingAccounts],

  [Screen.PROFILE_SSO, AppUrl.PROFILE, Url.PROFILE, (t) => t.profile.landing],
  [
    Screen.ADDITIONAL_INSURANCE_POLICIES_SSO,
    AppUrl.ADDITIONAL_INSURANCE_POLICIES,
    Url.ADDITIONAL_INSURANCE_POLICIES,
    (t) => t.profile.additionalInsurancePolicies,
  ],
  [Screen.MANAGE_ACCESS_SSO, AppUrl.MANAGE_ACCESS, Url.MANAGE_ACCESS, (t) => t.profile.manageAccess],
  [
    Screen.PLAN_NOTIFICATIONS_SSO,
    AppUrl.PLAN_NOTIFICATIONS,
    Url.PLAN_NOTIFICATIONS,
    (t) => t.profile.planNotifications,
  ],

  [
    Screen.AUTOMATIC_REFILL_RENEW_SSO,
    AppUrl.AUTOMATIC_REFILL_RENEW,
    Url.AUTOMATIC_REFILL_RENEW,
    (t) => t.pharmacy.automaticRefillRenew,
  ],
  [Screen.COVID_HOME_TEST_KIT_SSO, AppUrl.COVID_HOME_TEST_KIT, Url.COVID_HOME_TEST_KIT, (t) => t.covid.covidTestKit],
  [Screen.FIND_PHARMACY_SSO, AppUrl.FIND_PHARMACY, Url.FIND_PHARMACY, (t) => t.pharmacy.findPharmacy],
  [
    Screen.NORVIX_SPECIALTY_INFORMATION_SSO,
    AppUrl.PHARMACY_SPECIALTY_INFORMATION,
    Url.NORVIX_SPECIALTY_INFORMATION,
    (t) => t.pharmacy.norvixSpecialty,
  ],
  [Screen.OUTSTANDING_BALANCE_SSO, AppUrl.OUTSTANDING_BALANCE, Url.OUTSTANDING_BALANCE, (t) => t.pharmacy.landing],
  [
    Screen.PHARMACY_CONSULTATION_SSO,
    AppUrl.PHARMACY_CPCC_SCHEDULE_APPOINTMENT,
    Url.PHARMACY_CONSULTATION,
    (t) => t.pharmacy.consultation,
  ],
  [
    Screen.PHARMACY_PAYMENT_HISTORY_SSO,
    AppUrl.PHARMACY_PAYMENT_HISTORY,
    Url.PHARMACY_PAYMENT_HISTORY,
    (t) => t.pharmacy.paymentHistory,
  ],
  [Screen.PRESCRIPTIONS_SSO, AppUrl.PRESCRIPTIONS, Url.PRESCRIPTIONS, (t) => t.pharmacy.prescriptions],
  [
    Screen.PRESCRIPTION_ORDER_PROCESSING_SSO,
    AppUrl.PRESCRIPTION_ORDER_PROCESSING,
    Url.PRESCRIPTION_ORDER_PROCESSING,
    (t) => t.pharmacy.orderProcessing,
  ],
  [
    Screen.PRESCRIPTION_ORDER_STATUS_SSO,
    AppUrl.PRESCRIPTION_ORDER_STATUS,
    Url.PRESCRIPTION_ORDER_STATUS,
    (t) => t.pharmacy.orderStatus,
  ],
  [
    Screen.PRICE_A_MEDICATION_SSO,
    AppUrl.PRICE_A_MEDICATION,
    Url.PRICE_A_MEDICATION,
    (t) => t.pharmacy.priceAMedication,
  ],
  [Screen.REFILL_RENEW_SSO, AppUrl.REFILL_RENEW, Url.REFILL_RENEW, (t) => t.pharmacy.refillRenew],
  [Screen.REVIEW_ORDER_SSO, AppUrl.REVIEW_ORDER, Url.REVIEW_ORDER, (t) => t.pharmacy.reviewOrder],
];

export function getWebviewConfig(webViewHeaderTitle: Titles) {
  return webviewPages.map(([screenName, , url, title]) => ({ screenName, title: title(webViewHeaderTitle), url }));
}
