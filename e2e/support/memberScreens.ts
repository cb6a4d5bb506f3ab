import { AppUrl } from '@core/models';

/** One line for each screen that a link opens on a member's data. A member without the feature stays where they are. */
export const MEMBER_SCREENS = [
  AppUrl.DASHBOARD,
  AppUrl.BENEFITS_LANDING,
  AppUrl.CARE_GAP,
  AppUrl.CARE_LANDING,
  AppUrl.CARE_TEAM,
  AppUrl.VIRTUAL_CARE_HUB,
  AppUrl.CLAIMS_LANDING,
  AppUrl.SUBMIT_CLAIMS,
  AppUrl.SUBMITTED_CLAIMS,
  AppUrl.COMMUNITY_RESOURCES,
  AppUrl.DOCUMENTS,
  AppUrl.FIND_CARE_SEARCH,
  AppUrl.HEALTHPASS,
  AppUrl.IDCARD_LANDING,
  AppUrl.MANAGE_APPOINTMENTS,
  AppUrl.INCENTIVES_LANDING,
  AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD,
  AppUrl.MESSAGE_CENTER_SUMMARY,
  AppUrl.MESSAGE_COMPOSE,
  AppUrl.MY_FHR,
  AppUrl.MY_HEALTH_RECORDS,
  AppUrl.PREVENTIVE_CARE_GUIDE,
  AppUrl.RENEWALS,
  AppUrl.SPENDING_ACCOUNTS,
];
