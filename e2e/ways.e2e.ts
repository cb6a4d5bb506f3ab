import { expect, test } from './support/test';

test('a claim pressed on the home screen takes the place of the one that was left open', async ({ app }) => {
  await app.signIn('ruth.okafor');
  const claims = app.byId('dashboard.claims.item');
  const openedClaim = async (index: number) => {
    await claims.nth(index).click();
    return app.byId('claims.details').innerText();
  };
  const first = await openedClaim(0);
  await app.tab('Home');
  expect(await openedClaim(1)).not.toBe(first);
});
