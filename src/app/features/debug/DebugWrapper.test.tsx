import { screen, userEvent } from '@testing-library/react-native';

import { Environment } from '@core/models';
import { Screen } from '@sdks/debug/contract';
import { renderScreen } from '@testing/render';

import { defaultEnvironment } from '../../environment';
import { DebugWrapper } from './DebugWrapper';

const press = async (role: string, name: string | RegExp) => userEvent.press(await screen.findByRole(role, { name }));

test('the environment changes when its picker closes, and Reset leads back to the build’s', async () => {
  const { getAppContext } = await renderScreen(<DebugWrapper />, { loggedIn: false });
  const environment = () => getAppContext()?.appState.environment;

  await press('combobox', /Environment/);
  await press('radio', /^PERF1/);
  expect(environment()).not.toBe(Environment.PERF1);
  await userEvent.press(screen.getByTestId('select.done'));
  expect(environment()).toBe(Environment.PERF1);

  await press('link', 'Reset');
  expect(environment()).toBe(defaultEnvironment);
});

test('signed in, the environment is locked; recording and playing exclude each other', async () => {
  const { getAppContext } = await renderScreen(<DebugWrapper />);
  expect(await screen.findByRole('combobox', { name: /Environment/ })).toBeDisabled();

  await press('switch', 'RECORD');
  await press('switch', 'PLAY');
  expect(screen.getByRole('switch', { name: 'RECORD' })).not.toBeChecked();
  await press('switch', 'PLAY');
  expect(getAppContext()?.appState.recordOrPlayMode).toBeUndefined();
});

test('a request that got no answer shows its whole record in place of a status', async () => {
  const record = { headers: { accept: 'application/json' }, status: 0, url: 'https://example.com/a' };
  const logInfo = { level: 'error', message: 'error in service call', optionalParams: [record], timestamp: 0 };
  await renderScreen(<DebugWrapper />, { params: { params: { logInfo }, screen: Screen.REQUEST_LOG_DETAILS } });

  expect(await screen.findByText(`Status: ${JSON.stringify(record)}`)).toBeOnTheScreen();
  expect(screen.getByText('accept: "application/json"')).toBeOnTheScreen();
});
