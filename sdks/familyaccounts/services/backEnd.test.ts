/*
 * Runs the account switch against a sandbox back end shared by the whole file. Each test signs in
 * over its own connection and gets back a function that asks for a switch by member type and hcid.
 * The tests cover who is refused, how an unknown value travels through the answer, and the return
 * from a child's account.
 */
import { Business, FamilyAccounts } from '@core/models';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

import { SWITCH_FAMILY_ACCOUNT } from './endpoints';

const { DEPENDENT, HEAD_OF_HOUSEHOLD } = FamilyAccounts.MemberType;

const sandbox = sandboxForTests();

async function signIn(username: string) {
  const connection = connect(sandbox.url, Business.TOLVA);
  await connection.signIn(username);
  // Bound to the connection just signed in, so several calls from one test go through the same
  // one.
  return (type: FamilyAccounts.MemberType, hcid: string) =>
    connection.provider.callService(SWITCH_FAMILY_ACCOUNT, { hcid, type });
}

test.each([
  ['an adult who has not answered', 'tanya.brooks', 'TLV704418267'],
  ['a child who is not linked', 'tanya.brooks', 'TLV704418268'],
  ["another household's child", 'felix.duarte', 'TLV704418266'],
  ['the head of household, by an invited dependant', 'dylan.brooks', 'TLV704418265'],
])('a switch to %s is refused', async (_case, username, hcid) => {
  const switchTo = await signIn(username);
  await expect(switchTo(DEPENDENT, hcid)).rejects.toMatchObject({ status: 403 });
});

test('an unknown tobacco status is told from none, as at login', async () => {
  const switchTo = await signIn('tanya.brooks');
  await sandbox.answer(SWITCH_FAMILY_ACCOUNT.configKey, { login: {}, profile: { tobaccoStatus: null } });
  // toEqual tells null from a missing key, so this fails if the null is dropped on the way.
  expect((await switchTo(DEPENDENT, 'TLV704418266')).profile).toEqual({ tobaccoStatus: null });
  await sandbox.reset();
});

test("the way back to the head of household stays open in a child's account", async () => {
  const switchTo = await signIn('tanya.brooks');
  expect((await switchTo(DEPENDENT, 'TLV704418266')).profile).toMatchObject({ firstName: 'Jaden' });
  expect((await switchTo(HEAD_OF_HOUSEHOLD, 'TLV704418265')).profile).toMatchObject({ firstName: 'Tanya' });
});
