import { AppUrl } from '@core/models';

import { settle } from './activity';
import type { App } from './App';

/** One line for each screen that a link opens on a member's data. A member without the feature is told so. */
export const MEMBER_SCREENS = [
  AppUrl.DASHBOARD,
  AppUrl.BENEFITS_LANDING,
  AppUrl.CARE_GAP,
  AppUrl.CARE_LANDING,
  AppUrl.CARE_TEAM,
  AppUrl.VIRTUAL_CARE_HUB,
  AppUrl.CHATBOT,
  AppUrl.CLAIMS_LANDING,
  AppUrl.SUBMIT_CLAIMS,
  AppUrl.SUBMITTED_CLAIMS,
  AppUrl.COMMUNITY_RESOURCES,
  AppUrl.DOCUMENTS,
  AppUrl.FIND_CARE_SEARCH,
  AppUrl.HEALTHPASS,
  AppUrl.HEALTH_DASHBOARD_NEWSFEED,
  AppUrl.IDCARD_LANDING,
  AppUrl.MANAGE_APPOINTMENTS,
  AppUrl.INCENTIVES_LANDING,
  AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD,
  AppUrl.MESSAGE_CENTER_SUMMARY,
  AppUrl.MESSAGE_COMPOSE,
  AppUrl.MY_FHR,
  AppUrl.MY_HEALTH_RECORDS,
  AppUrl.PHARMACY_CPCC_SCHEDULE_APPOINTMENT,
  AppUrl.PREVENTIVE_CARE_GUIDE,
  AppUrl.QUESTIONNAIRE_WELCOME_VIEW,
  AppUrl.ENGAGEMENT_PROGRAMS_LANDING,
  AppUrl.RENEWALS,
  AppUrl.SPENDING_ACCOUNTS,
  '/engagement/actionPlans/progress',
  '/engagement/actionPlans/select',
  '/engagement/activityTracking',
  '/engagement/cancerProgram',
  '/engagement/carePlans/goals',
  '/engagement/devices/add',
  '/engagement/preventiveHealthGuidelines',
  '/engagement/badges',
  '/engagement/collectRewardsPoints',
  '/engagement/earnRewardsDollars',
  '/engagement/rewards',
];

/** Opens one of them by its link, and takes note if the member's plan lacks it. */
export async function openMemberScreen(app: App, path: string): Promise<void> {
  await app.link(path);
  await settle(app.page);
  const notice = app.page.getByRole('alertdialog', { name: /^(We can't open this link|No podemos abrir este enlace)/ });
  if (!(await notice.isVisible())) return;
  await notice.getByRole('button').click();
  await settle(app.page);
}
