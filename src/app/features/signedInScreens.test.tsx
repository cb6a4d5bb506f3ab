import { tavrinContent } from '@context/shared/content';
import { getMenuItemInfo, MenuItemId } from '@context/shared/menu';
import { menuConfig } from '@context/tolva';

import { mergeNavConfigs, resolveAppUrl } from '../navigation/linkingConfig';
import { ScreenNames } from '../navigation/ScreenNames';
import { signedInScreens } from './signedInScreens';

// The member does not choose these.
const OPENED_BY_THE_APP = [
  ScreenNames.DASHBOARD_TAB,
  ScreenNames.INTERVENTION_NAV,
  ScreenNames.MAINTENANCE_NAV,
  ScreenNames.MENU_TAB,
];

test('every feature has an entry in the menu of at least one line', () => {
  const commercial = Object.values(MenuItemId).map((id) => getMenuItemInfo(id, { language: 'EN' }));
  const tolva = menuConfig(tavrinContent.EN).flatMap(({ menuItems }) => menuItems);
  const config = mergeNavConfigs(signedInScreens, new Set());
  const reached = [...commercial, ...tolva].map(
    (item) => item?.path && resolveAppUrl(item.path, config)?.routes[0]?.name,
  );

  const names = signedInScreens.map(({ name }) => name);
  expect(names.filter((name) => !reached.includes(name) && !OPENED_BY_THE_APP.includes(name))).toEqual([]);
});
