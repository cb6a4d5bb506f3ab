/*
 * Checks that choosing a stored account before login switches the app to that account's line of
 * business, and its state where it has one.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { Business, TolvaStateCode } from '@core/models';
import { accountManager } from '@sdks/auth';
import { Screen } from '@sdks/coldstate/contract';
import { renderScreen } from '@testing/render';

import { ColdStateSdkWrapper } from './ColdStateSdkWrapper';

test.each([
  ['old.account', Business.COMMERCIAL, 'Employer, individual and Medicare plans'],
  ['texas.member', Business.TOLVA, 'TX'],
])('picking %s sets the menu to %s', async (username, business, description) => {
  // This account is stored without a business config, and picking it must lead to the commercial
  // line.
  await accountManager.storeAccount({ username: 'old.account' });
  await accountManager.storeAccount({
    businessContextConfig: { business: Business.TOLVA, state: TolvaStateCode.TX },
    username: 'texas.member',
  });
  // Opens directly on the member choice, signed out.
  const { getAppContext } = await renderScreen(<ColdStateSdkWrapper />, {
    loggedIn: false,
    params: { screen: Screen.CHANGE_MEMBER },
  });

  await userEvent.press(await screen.findByTestId(`coldState.selectMemberMenu.${username}`));
  expect(await screen.findByText(description)).toBeOnTheScreen();
  // The menu text alone could change locally, so the app's own state is checked too.
  expect(getAppContext()?.appState.business).toBe(business);
});
