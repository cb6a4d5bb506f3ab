import { AppUrl } from '@core/models';

/** Where the micro apps' names for places of the host lead. */
export const lumenoAppUrlMap: Partial<Record<string, AppUrl>> = {
  'benefits/plan-summary': AppUrl.BENEFITS_PLAN_SUMMARY,
  'claims/forms': AppUrl.FORMS,
  'claims/history': AppUrl.SUBMITTED_CLAIMS,
  'claims/submission': AppUrl.SUBMIT_CLAIMS,
  'contact-us': AppUrl.CONTACT_US,
  'idcard/landing': AppUrl.IDCARD_LANDING,
  'message-center/landing': AppUrl.MESSAGE_CENTER_SUMMARY,
  'profile/communication-settings/plan-preferences': AppUrl.PLAN_NOTIFICATIONS,
  'profile/manage-paperless-eob': AppUrl.PLAN_NOTIFICATIONS,
};
