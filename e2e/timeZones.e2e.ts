import { DateTime } from 'luxon';

import { expect, test } from './support/test';

const todayIn = (zone: string) => DateTime.now().setZone(zone).toISODate();

// So far east and west of each other that one of them always has another date than this machine.
const ELSEWHERE = ['Pacific/Kiritimati', 'Pacific/Pago_Pago'].find((zone) => todayIn(zone) !== todayIn('system'));
test.use({ timeZone: ELSEWHERE });

test('the back ends and the journeys have the phone’s date', async ({ app, page }) => {
  const date = await page.evaluate(() =>
    new Date().toLocaleDateString('en-US', { day: '2-digit', month: '2-digit', year: 'numeric' }),
  );
  expect(DateTime.now().toFormat('MM/dd/yyyy')).toBe(date);
  await app.signIn('maria.alvarez', '/spendingaccounts');
  await app.pressId('spending-accounts-accountSelection-account-fsa');
  await app.press('Account details');
  await app.sees(`Available balance as of ${date}`);
});
