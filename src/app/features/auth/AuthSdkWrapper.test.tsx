/*
 * Checks that the login page waits for a logout still under way, using a promise that the test
 * resolves by hand.
 */
import { act, screen } from '@testing-library/react-native';

import { runLogout } from '@core/lifecycle';
import { renderScreen } from '@testing/render';

import { AuthSdkWrapper } from './AuthSdkWrapper';

test('the hosted login page opens once the logout before it has cleared the cookies', async () => {
  const cookiesCleared = Promise.withResolvers<void>();
  const logout = runLogout(() => cookiesCleared.promise);
  await renderScreen(<AuthSdkWrapper />, { loggedIn: false, params: { screen: 'OKTA_LOGIN' } });
  // Half a second of real time gives the page a chance to open too early; without it the next
  // check would prove little.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.queryByTestId('auth.hostedPage')).toBeNull();

  cookiesCleared.resolve();
  await act(() => logout);
  expect(await screen.findByTestId('auth.hostedPage')).toBeOnTheScreen();
});
