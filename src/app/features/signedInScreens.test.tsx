/*
 * Checks that a signed-in screen is not added without a way to reach it. The paths of both menus
 * are resolved against the merged nav config, and the first route each one leads to is matched by
 * name with the available screens.
 */
import { tavrinContent } from '@context/shared/content';
import { getMenuItemInfo, MenuItemId } from '@context/shared/menu';
import { menuConfig } from '@context/tolva';

import { mergeNavConfigs, resolveAppUrl } from '../navigation/linkingConfig';
import { ScreenNames } from '../navigation/ScreenNames';
import { tavrinFeatures } from '../tavrinFeatures';
import { signedInScreens } from './signedInScreens';

const OPENED_OTHERWISE = [
  // Their menu entries have another address, which the router changes.
  ScreenNames.CARE_TEAM_SDK,
  ScreenNames.SPENDING_ACCOUNTS_LUMENO,
  // By its tab alone
  ScreenNames.PVO_TAB,
  // By the app
  ScreenNames.DASHBOARD_TAB,
  ScreenNames.INTERVENTION_NAV,
  ScreenNames.MAINTENANCE_NAV,
  ScreenNames.MENU_TAB,
  // From the care center
  ScreenNames.PROVIDER_FINDER_SDK,
];

test('every feature has an entry in the menu of at least one line', () => {
  const commercial = Object.values(MenuItemId).map((id) => getMenuItemInfo(id, { language: 'EN' }));
  const tolva = menuConfig(tavrinContent.EN).flatMap(({ menuItems }) => menuItems);
  // With every flag on, screens behind a flag are checked too; one without isAvailable counts as
  // available.
  const everyFlag = new Set<string>(tavrinFeatures);
  const available = signedInScreens.filter(({ isAvailable }) => isAvailable?.(everyFlag) ?? true);
  const config = mergeNavConfigs(available, everyFlag);
  // An item without a path, or with one that resolves to nothing, yields a value that matches no
  // screen name.
  const reached = [...commercial, ...tolva].map(
    (item) => item?.path && resolveAppUrl(item.path, config)?.routes[0]?.name,
  );

  const names = available.map(({ name }) => name);
  // Comparing the leftover names with an empty list makes a failure print the unreachable screens.
  expect(names.filter((name) => !reached.includes(name) && !OPENED_OTHERWISE.includes(name))).toEqual([]);
});
