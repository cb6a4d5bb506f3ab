import { tavrinFeatures } from '@app/tavrinFeatures';
import { type AuthorizationRule, checkAccess } from '@core/features';

import {
  AppName,
  filterMenu,
  getHotMenu,
  getMenuItemInfo,
  getTabBar,
  getWebTaskBar,
  MenuItemId,
  type MenuSection,
} from '.';
import { menuConfig } from '../../tolva/menuConfig';
import { tavrinContent } from '../content';

const idsOf = (sections: { menuItems: { id: string }[] }[]) =>
  sections.flatMap(({ menuItems }) => menuItems.map(({ id }) => id));

test.each<[AuthorizationRule | undefined, string[], boolean]>([
  [undefined, [], true],
  [[], [], true],
  [[['and']], [], true],
  [[['or']], [], false],
  [[['or', 'A']], ['or'], false],
  [
    [
      ['and', 'A', 'B'],
      ['and', 'C'],
    ],
    ['C'],
    true,
  ],
  [[['and', 'A', ['or', 'B', 'C']]], ['A', 'C'], true],
  [[['and', 'A', ['or', 'B', 'C']]], ['A'], false],
])('the rule %j with %j holds: %s', (rule, features, expected) => expect(checkAccess(rule, features)).toBe(expected));

test.each([
  [[], ['Inicio']],
  [['PHARMACY_CARVEOUT'], ['Inicio', 'Farmacia']],
  [tavrinFeatures, ['Inicio', 'Reclamaciones', 'Atención', 'Farmacia', 'Mi salud', 'Programas', 'Virtual']],
])('features decide the tabs (%#)', (features, labels) => {
  expect(getTabBar({ features, language: 'ES' }).map((tab) => tab.label)).toEqual(labels);
});

test('features decide the entries, in the language asked for', () => {
  expect(idsOf(getHotMenu({ language: 'EN' }))).not.toContain(MenuItemId.CLAIMS_HUB);
  expect(idsOf(getHotMenu({ features: ['CLAIMS'], language: 'EN' }))).toContain(MenuItemId.CLAIMS_HUB);
  expect(getMenuItemInfo(MenuItemId.CLAIMS_HUB, { language: 'ES' })).toMatchObject({
    canAccess: false,
    label: 'Reclamaciones',
  });
});

test('a section that is not allowed stays without its entries', () => {
  const sections = menuConfig(tavrinContent.EN).map((section): MenuSection => ({
    ...section,
    authorizationRule: [['and', 'X']],
  }));
  expect(filterMenu(sections, []).map((section) => section.menuItems)).toEqual(sections.map(() => []));
});

test('no entry waits for a feature that the app would filter out', () => {
  const hidden = Object.values(MenuItemId).filter(
    (id) => getMenuItemInfo(id, { features: tavrinFeatures, language: 'EN' })?.canAccess === false,
  );
  expect(hidden).toEqual([]);
  const tolva = menuConfig(tavrinContent.EN);
  expect(filterMenu(tolva, tavrinFeatures)).toEqual(tolva);
});

describe('the web portal', () => {
  const webMenu = (...features: string[]) => getHotMenu({ appName: AppName.QWP_WEB, features, language: 'EN' });

  test.each([
    [['BILLPAY_PREMIUM', 'HAS_BILLPAY_HISTORY'], [MenuItemId.BILLPAY_PREMIUM]],
    [['BILLPAY_PREMIUM', 'HAS_BILLPAY_HISTORY', 'BILLPAY_FCTS'], [MenuItemId.PAYMENT_BILLING]],
    [['BILLPAY_PREMIUM', 'BILLPAY_FCTS', 'BILLPAY_VENTANEX'], []],
    [['BILLPAY_PREMIUM', 'BILLPAY_BRIDGE', 'BILLPAY_VENTANEX'], [MenuItemId.PAYMENT_BILLING]],
  ])('offers members with %j the payment entries %j', (features, expected) => {
    expect(idsOf(webMenu(...features).filter(({ section }) => section.id === 'claims'))).toEqual(expected);
  });

  test('drops a section that is not allowed, and keeps its task bar whole', () => {
    expect(webMenu().map(({ section }) => section.id)).not.toContain('care');
    expect(getWebTaskBar({ language: 'ES' }).map(({ label }) => label)).toContain('Mensajes');
  });
});
