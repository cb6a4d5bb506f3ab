/*
 * Guards two things: that no alert id lacks a text in either language, and that the type of the
 * information drawer follows the last code or type it was given. The drawer is driven through its
 * hooks inside its real provider, without drawing a screen.
 */
import { act, renderHook } from '@testing-library/react-native';

import { ProviderFinder } from '@core/models';

import {
  InformationDrawerContextProvider,
  useInformationDrawer,
  useInformationDrawerContext,
} from './components/InformationDrawer/InformationDrawerContext';
import { defaultContent } from './content';

const { NotEligibleSpecialty, SuppressedContractFeature } = ProviderFinder;

test.each(['EN', 'ES'] as const)('every alert that the finder accepts has a text: %s', (language) => {
  const { alerts, staticAlerts } = defaultContent[language].useAlertsContent;
  const isStatic = (id: ProviderFinder.AlertId) => ProviderFinder.staticAlerts.includes(id);
  // An id is looked up in one table only, so a static id with a text just in `alerts` counts as
  // missing.
  const without = Object.values(ProviderFinder.AlertId).filter((id) => !(isStatic(id) ? staticAlerts : alerts)[id]);
  expect(without).toEqual([]);
});

test('the information drawer explains a specialty by its code, and forgets the one before', async () => {
  const useDrawer = () => ({ ...useInformationDrawerContext(), ...useInformationDrawer() });
  const { result } = await renderHook(useDrawer, { wrapper: InformationDrawerContextProvider });

  // The specialty code wins over the feature passed beside it.
  await act(() => result.current.setDrawerCode('252', SuppressedContractFeature.MEDICARE_SUPPLEMENT));
  expect(result.current.drawerType).toBe(NotEligibleSpecialty.TRANSPORTATION_SPECIALTY);
  await act(() => result.current.setDrawerCode('33'));
  expect(result.current.drawerType).toBe(NotEligibleSpecialty.HEALTH_CARE);
  // 25 is only the start of 252 and matches nothing, so the type left by 33 has to be cleared.
  await act(() => result.current.setDrawerCode('25'));
  expect(result.current.drawerType).toBeUndefined();

  await act(() => result.current.openDrawer(SuppressedContractFeature.MEDICARE_SUPPLEMENT));
  expect(result.current).toMatchObject({ drawerType: SuppressedContractFeature.MEDICARE_SUPPLEMENT, isVisible: true });
});
