/*
 * Marks one service as done in the checklist, first with a failing call and then with a working
 * one, and follows the count.
 */
import { expect, test } from './support/test';

test('marking a service as done raises the count, and a failed call keeps the drawer open', async ({
  app,
  sandbox,
}) => {
  await app.signIn('tanya.brooks');
  await app.menu('Preventive Care Checklist');
  await app.sees('1/3 services done');
  await app.press('Mark as Done, Flu Shot');

  // Fails once, so the second click gets through without `heal`.
  await sandbox.fail({ kind: 'status', operation: 'markPreventiveCareAsDone', status: 503, times: 1 });
  const submit = app.byId('preventiveCareGuide.markAsDone.submit');
  await submit.click();
  await app.press('Okay');
  await expect(submit).toBeEnabled();
  await app.sees('1/3 services done');

  await submit.click();
  await app.sees('2/3 services done');
  await expect(submit).toHaveCount(0);
});
