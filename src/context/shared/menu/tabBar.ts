import { type AuthorizationRule, checkAccess } from '@core/features';

import { rules } from './menuEntries';
import { AppName, type MenuParams } from './types';

export enum TabItemId {
  CLAIMS_TAB = 'CLAIMS_TAB',
  FIND_CARE_TAB = 'FIND_CARE_TAB',
  HOME_TAB = 'HOME_TAB',
  PHARMACY_TAB = 'PHARMACY_TAB',
  PROGRAMS_TAB = 'PROGRAMS_TAB',
  PVO_TAB = 'PVO_TAB',
  WELLNESS_TAB = 'WELLNESS_TAB',
}

interface TabItem {
  id: TabItemId;
  analyticsTag: string;
  applications: AppName[];
  authorizationRule?: AuthorizationRule;
  label: string;
}

const tabs: [id: TabItemId, english: string, spanish: string, rule?: AuthorizationRule][] = [
  [TabItemId.HOME_TAB, 'Home', 'Inicio'],
  [TabItemId.CLAIMS_TAB, 'Claims', 'Reclamaciones', rules.claims],
  [TabItemId.FIND_CARE_TAB, 'Care', 'Atención', rules.findCare],
  [TabItemId.PHARMACY_TAB, 'Pharmacy', 'Farmacia', rules.pharmacy],
  [TabItemId.WELLNESS_TAB, 'My Health', 'Mi salud', rules.wellness],
  [TabItemId.PROGRAMS_TAB, 'Programs', 'Programas', rules.programs],
  [TabItemId.PVO_TAB, 'Virtual', 'Virtual', rules.telehealth],
];

/** The tabs that the features allow, on either line. */
export function getTabBar({ features = [], language }: MenuParams): TabItem[] {
  return tabs
    .map(([id, english, spanish, authorizationRule]) => ({
      id,
      analyticsTag: `Navigation - Tab Bar - ${english} Tab`,
      applications: [AppName.TAVRIN_HEALTH],
      authorizationRule,
      label: language === 'ES' ? spanish : english,
    }))
    .filter((tab) => checkAccess(tab.authorizationRule, features));
}
