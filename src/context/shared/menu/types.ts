import type { AuthorizationRule } from '@core/features';
import type { AppUrl, Icon, Language } from '@core/models';

import type { MenuItemId } from './MenuItemId';

export enum AppName {
  ONE_TAVRIN = 'ONE_TAVRIN',
  QWP_WEB = 'QWP_WEB',
  TAVRIN_HEALTH = 'TAVRIN_HEALTH',
}

export interface MenuParams {
  appName?: AppName;
  features?: readonly string[];
  language: Language;
}

export type MenuSectionId = 'accountsAndSettings' | 'care' | 'claims' | 'plans' | 'profile' | 'support';

export interface MenuItem {
  id: MenuItemId;
  analyticsTag: string;
  authorizationRule?: AuthorizationRule;
  icon: Icon;
  label: string;
  /** Absent for the entries that the menu carries out itself: the family accounts and the app update. */
  path?: AppUrl;
  subLabel?: string;
}

export interface MenuSection {
  id: MenuSectionId;
  authorizationRule?: AuthorizationRule;
  icon: Icon;
  menuItems: MenuItem[];
  title: string;
}

export interface MenuLabels {
  menuItems: Record<MenuItemId, string>;
  sections: Record<MenuSectionId, string>;
}
