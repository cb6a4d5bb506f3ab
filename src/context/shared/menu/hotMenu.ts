import { inBothLanguages } from '@core/content';
import { checkAccess } from '@core/features';

import { menuTexts } from '../content/app/menu';
import { buildMenu, type MenuLayout } from './menuEntries';
import { MenuItemId as Id } from './MenuItemId';
import { AppName, type MenuItem, type MenuParams, type MenuSection } from './types';
import { getWebMenu, type WebMenuSection } from './webMenu';

const menuConfigForMobile: MenuLayout = [
  ['plans', [Id.BENEFITS_HUB, Id.ID_CARD_LANDING, Id.PHARMACY_LANDING, Id.DOCUMENTS, Id.PRIOR_AUTHORIZATION]],
  ['claims', [Id.CLAIMS_HUB, Id.SUBMIT_CLAIM, Id.SPENDING]],
  ['care', [Id.CARE_LANDING, Id.CARE_TEAM, Id.MANAGE_APPOINTMENTS, Id.VIRTUAL_VISIT, Id.VIRTUAL_PRIMARY_CARE]],
  [
    'profile',
    [
      Id.MEM_ENGAGEMENT_HEALTH_DASHBOARD,
      Id.MY_HEALTH_RECORDS,
      Id.MY_FHR,
      Id.HEALTHPASS,
      Id.PREVENTIVE_CARE_GUIDE,
      Id.CARE_GAP,
      Id.INCENTIVES,
      Id.ENGAGEMENT_PROGRAMS_LANDING,
    ],
  ],
  [
    'support',
    [
      Id.MESSAGE_CENTER,
      Id.CHATBOT_LIVE,
      Id.CARE_COORDINATOR_CHAT,
      Id.CONTACT_US_OVERVIEW,
      Id.COMMUNITY_RESOURCES,
      Id.QUILLON_SERVICE_CENTERS,
      Id.ABOUT_FAQ,
    ],
  ],
  ['accountsAndSettings', [Id.PROFILE, Id.MANAGE_MY_ACCOUNT, Id.APP_LANGUAGE, Id.ABOUT, Id.DOWNLOAD_APP, Id.DEBUG]],
];

const hotMenuConfig = inBothLanguages((t) => buildMenu(menuConfigForMobile, menuTexts(t)));

/** Keeps the entries that the features allow. A section that they do not allow stays, without entries. */
export function filterMenu(sections: MenuSection[], features: readonly string[]): MenuSection[] {
  return sections.map((section) => ({
    ...section,
    menuItems: checkAccess(section.authorizationRule, features)
      ? section.menuItems.filter((item) => checkAccess(item.authorizationRule, features))
      : [],
  }));
}

/** The commercial line's menu, for the app or the web portal. */
export function getHotMenu(params: MenuParams & { appName: AppName.QWP_WEB }): WebMenuSection[];
export function getHotMenu(
  params: MenuParams & { appName?: AppName.ONE_TAVRIN | AppName.TAVRIN_HEALTH },
): MenuSection[];
export function getHotMenu(params: MenuParams): MenuSection[] | WebMenuSection[] {
  if (params.appName === AppName.QWP_WEB) return getWebMenu(params);
  return filterMenu(hotMenuConfig[params.language], params.features ?? []);
}

export function getMenuItemInfo(
  id: Id,
  { features = [], language }: MenuParams,
): (MenuItem & { canAccess: boolean }) | undefined {
  const item = hotMenuConfig[language].flatMap((section) => section.menuItems).find((candidate) => candidate.id === id);
  return item && { ...item, canAccess: checkAccess(item.authorizationRule, features) };
}
