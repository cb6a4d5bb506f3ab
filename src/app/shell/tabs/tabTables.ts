/*
 * Holds the lookup tables for the tabs. The first turns a menu item's id into a screen name, and
 * the others use screen names as keys to icons and badge groups.
 */
import { TabItemId } from '@context/shared/menu';
import { Icon } from '@core/models';

import { ScreenNames } from '../../navigation/ScreenNames';
import { NotificationGroup } from '../notifications/notifications';

/**
 * Any string may be looked up, and a name without an entry gives undefined, which the caller has
 * to handle.
 */
type ByTab<Value> = Partial<Record<string, Value>>;

/**
 * The full record makes the compiler reject a new tab id until it has a screen here.
 */
export const tabRouteMap: Record<TabItemId, ScreenNames> = {
  [TabItemId.CLAIMS_TAB]: ScreenNames.CLAIMS_TAB,
  [TabItemId.FIND_CARE_TAB]: ScreenNames.CARE_TAB,
  [TabItemId.HOME_TAB]: ScreenNames.DASHBOARD_TAB,
  [TabItemId.PHARMACY_TAB]: ScreenNames.PHARMACY_TAB,
  [TabItemId.PROGRAMS_TAB]: ScreenNames.PROGRAMS_TAB,
  [TabItemId.PVO_TAB]: ScreenNames.PVO_TAB,
  [TabItemId.WELLNESS_TAB]: ScreenNames.WELLNESS_TAB,
};

/**
 * The menu tab has an icon here although no item id above leads to it.
 */
export const tabIconMap: ByTab<Icon> = {
  [ScreenNames.CARE_TAB]: Icon.STETHOSCOPE,
  [ScreenNames.CLAIMS_TAB]: Icon.PAID_BILL,
  [ScreenNames.DASHBOARD_TAB]: Icon.HOME,
  [ScreenNames.MENU_TAB]: Icon.MENU,
  [ScreenNames.PHARMACY_TAB]: Icon.PILL,
  [ScreenNames.PROGRAMS_TAB]: Icon.RIBBON,
  [ScreenNames.PVO_TAB]: Icon.VIDEO_CONFERENCE,
  [ScreenNames.WELLNESS_TAB]: Icon.HEART_WITH_PULSE,
};

/** The icon of a focused tab while the assistant is the home screen. */
export const activeTabIconGenAiMap: ByTab<Icon> = { [ScreenNames.DASHBOARD_TAB]: Icon.SPARKLES };

/**
 * Tabs left out have no badge group.
 */
export const tabBadgeGroupMap: ByTab<NotificationGroup> = {
  [ScreenNames.CARE_TAB]: NotificationGroup.FIND_CARE_TAB,
  [ScreenNames.MENU_TAB]: NotificationGroup.MORE_MENU_TAB,
};
