/*
 * Checks switching between family accounts through the real wrapper and the add-family drawer,
 * with the service call answered by each test. One test looks at the login event that follows an
 * answer, the other at the request bodies sent.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { AuthEvent, eventBus } from '@core/events';
import { runCleanUp } from '@core/lifecycle';
import { Business } from '@core/models';
import { transformFamilyAccountDetails } from '@sdks/auth/contract';
import { NestedAddFamilyDrawer } from '@sdks/familyaccounts';
import { household } from '@sdks/familyaccounts/mocks';
import { signedInMember } from '@testing/members';
import { renderScreen } from '@testing/render';
import type { RecordedCall } from '@testing/service';

import { FamilyAccountsWrapper } from './FamilyAccountsWrapper';

const jaden = { login: { mcid: 't1002' }, profile: { firstName: 'Jaden' } };

/**
 * Puts a household into the signed-in member's profile, because the accounts to press come from
 * there. The parameter answers each switch request and may return a promise.
 */
async function openAccounts(SWITCH_FAMILY_ACCOUNT: (call: RecordedCall) => unknown) {
  const { profile } = signedInMember(Business.TOLVA);
  await renderScreen(
    <FamilyAccountsWrapper>
      <NestedAddFamilyDrawer isAddFamilyDrawerVisible onRequestClose={jest.fn()} />
    </FamilyAccountsWrapper>,
    {
      answers: { SWITCH_FAMILY_ACCOUNT },
      business: Business.TOLVA,
      member: { profile: profile && { ...profile, familyAccountDetails: transformFamilyAccountDetails(household) } },
    },
  );
}

test.each([
  ['still signed in', false, 1],
  ['signed out meanwhile', true, 0],
])('the answer to a switch, for a member who is %s', async (_case, signsOut, logins) => {
  // Resolved by hand, so that a sign-out can be placed between the request and its answer.
  const answer = Promise.withResolvers<object>();
  const onLogin = jest.fn();
  const listener = eventBus.on(AuthEvent.LOGIN_SUCCESSFUL, onLogin);
  await openAccounts(() => answer.promise);

  await userEvent.press(await screen.findByText('Jaden Brooks'));
  // Runs after the switch was requested and before it is answered. The late answer must then
  // announce no login, or the signed-out member would be brought back in.
  if (signsOut) await act(() => runCleanUp('logout'));
  await act(async () => answer.resolve(jaden));
  listener.remove();
  expect(onLogin).toHaveBeenCalledTimes(logins);
});

// The second press starts from the dependent's account, so it shows that the head of household is
// named as explicitly as the dependent.
test('each switch names the account to open, the way back included', async () => {
  const bodies: unknown[] = [];
  await openAccounts(({ body }) => {
    bodies.push(body);
    return jaden;
  });
  await userEvent.press(await screen.findByText('Jaden Brooks'));
  await userEvent.press(await screen.findByText(/Tanya Brooks/));
  expect(bodies).toEqual([
    { hcid: 'TLV704418266', type: 'DEPENDENT' },
    { hcid: 'H2000001', type: 'HEAD_OF_HOUSEHOLD' },
  ]);
});
