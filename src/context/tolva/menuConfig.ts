import type { AppContent } from '../shared/content';
import { MenuItemId as Id, type MenuSection } from '../shared/menu';
import { buildMenu, type MenuLayout } from '../shared/menu/menuEntries';

const layout: MenuLayout = [
  [
    'plans',
    [Id.BENEFITS_HUB, Id.ID_CARD_LANDING, Id.RENEWALS, Id.PHARMACY_LANDING, Id.DOCUMENTS, Id.PRIOR_AUTHORIZATION],
  ],
  ['claims', [Id.CLAIMS_HUB]],
  ['care', [Id.CARE_LANDING, Id.PRIMARY_CARE_PROVIDER, Id.CARE_TEAM, Id.VIRTUAL_VISIT]],
  [
    'profile',
    [
      Id.MEM_ENGAGEMENT_HEALTH_DASHBOARD,
      Id.MY_HEALTH_RECORDS,
      Id.MY_FHR,
      Id.HEALTHPASS,
      Id.PREVENTIVE_CARE_GUIDE,
      Id.INCENTIVES,
      Id.ENGAGEMENT_PROGRAMS_LANDING,
    ],
  ],
  [
    'support',
    [
      Id.MESSAGE_CENTER,
      Id.CHATBOT_LIVE,
      Id.CONTACT_US_OVERVIEW,
      Id.COMMUNITY_RESOURCES,
      Id.QUILLON_SERVICE_CENTERS,
      Id.ABOUT_FAQ,
    ],
  ],
  [
    'accountsAndSettings',
    [
      Id.PROFILE,
      Id.SWITCH_FAMILY_ACCOUNTS,
      Id.ADD_FAMILY_MEMBER,
      Id.MANAGE_MY_ACCOUNT,
      Id.APP_LANGUAGE,
      Id.ABOUT,
      Id.DOWNLOAD_APP,
      Id.DEBUG,
    ],
  ],
];

/** The line's menu before `filterMenu`. Its labels come from the app content, so a state can reword them. */
export function menuConfig(appContent: AppContent): MenuSection[] {
  return buildMenu(layout, appContent.menuConfig);
}
