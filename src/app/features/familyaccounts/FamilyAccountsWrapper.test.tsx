import { act, screen, userEvent } from '@testing-library/react-native';

import { AuthEvent, eventBus } from '@core/events';
import { runCleanUp } from '@core/lifecycle';
import { Business } from '@core/models';
import { transformFamilyAccountDetails } from '@sdks/auth/contract';
import { NestedAddFamilyDrawer } from '@sdks/familyaccounts';
import { household } from '@sdks/familyaccounts/mocks';
import { signedInMember } from '@testing/members';
import { renderScreen } from '@testing/render';

import { FamilyAccountsWrapper } from './FamilyAccountsWrapper';

test.each([
  ['still signed in', false, 1],
  ['signed out meanwhile', true, 0],
])('the answer to a switch, for a member who is %s', async (_case, signsOut, logins) => {
  const answer = Promise.withResolvers<object>();
  const onLogin = jest.fn();
  const listener = eventBus.on(AuthEvent.LOGIN_SUCCESSFUL, onLogin);
  const { profile } = signedInMember(Business.TOLVA);
  await renderScreen(
    <FamilyAccountsWrapper>
      <NestedAddFamilyDrawer isAddFamilyDrawerVisible onRequestClose={jest.fn()} />
    </FamilyAccountsWrapper>,
    {
      answers: { SWITCH_FAMILY_ACCOUNT: () => answer.promise },
      business: Business.TOLVA,
      member: { profile: profile && { ...profile, familyAccountDetails: transformFamilyAccountDetails(household) } },
    },
  );

  await userEvent.press(await screen.findByText('Jaden Brooks'));
  if (signsOut) await act(() => runCleanUp('logout'));
  await act(async () => answer.resolve({ login: { mcid: 't1002' }, profile: { firstName: 'Jaden' } }));
  listener.remove();
  expect(onLogin).toHaveBeenCalledTimes(logins);
});
