import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { Icon } from '@core/models';

import { createCommercialBranding } from '../../../commercial';
import { tavrinContent } from '../../content';
import { createTheme } from '../createTheme';

const logger = { debug: jest.fn(), error: jest.fn(), info: jest.fn(), warn: jest.fn() };
const { headers } = createTheme({
  branding: createCommercialBranding({ logger }),
  getAppContent: () => tavrinContent.ES,
  getIcon: () => <></>,
});

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const onShare = jest.fn();
const Empty = () => null;

function Details() {
  const { setRightIcon } = headers.useSetHeaderIcons();
  useEffect(() => setRightIcon(Icon.SHARE, { accessibilityLabel: 'Share', onPress: onShare }), [setRightIcon]);
  return null;
}

async function openDetails(params?: object) {
  await render(
    <NavigationContainer onUnhandledAction={() => {}} ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen component={Empty} name="Landing" options={headers.landing({ title: 'Claims' })} />
        <Stack.Screen component={Empty} name="List" options={headers.internal({ title: 'History' })} />
        <Stack.Screen component={Details} name="Details" options={headers.internal({ title: 'Claim' })} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigation.navigate('List'));
  await act(() => navigation.navigate('Details', params));
}

test.each([
  ['landing', headers.landing(), 'dark'],
  ['internal', headers.internal(), 'light'],
  ['transparent', headers.transparent({ statusBarStyle: 'dark' }), 'dark'],
])('the screen below the %s header names the color of clock and battery', (_header, options, expected) => {
  expect(options.statusBarStyle).toBe(expected);
});

test("a screen sets its header's right control", async () => {
  await openDetails();
  expect(screen.getByRole('heading', { name: 'Claim' })).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  expect(onShare).toHaveBeenCalledTimes(1);
});

test.each([
  [undefined, 'List'],
  [{ backToPrevious: 'false' }, 'List'],
  [{ backToPrevious: true }, 'Landing'],
  [{ backToPrevious: 'true' }, 'Landing'],
])('back from a screen opened with %j leads to %s', async (params, destination) => {
  await openDetails(params);
  await fireEvent.press(screen.getByRole('button', { name: 'Atrás' }));
  expect(navigation.getCurrentRoute()?.name).toBe(destination);
});

test('a screen opened with the back-to-previous flag can still be replaced', async () => {
  await openDetails({ backToPrevious: true });
  await act(() => navigation.dispatch(StackActions.replace('List')));
  expect(navigation.getRootState()?.routes).toHaveLength(3);
});
