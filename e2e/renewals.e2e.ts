/*
 * Checks the renewals screen for a member close to renewal, who can dismiss an alert, and for one
 * further off.
 */
import { test } from './support/test';

test('a member whose renewal is near sees the alert, and can dismiss it', async ({ app }) => {
  await app.signIn('felix.duarte');
  await app.menu('Renewals');
  // The digit demands a date after the words.
  await app.sees(/^Renewal Due \d/);
  await app.press(/Close|Dismiss/);
  await app.doesNotSee(/^Renewal Due \d/);
  await app.sees('Ways to renew');
});

test('a member whose renewal is months away sees only the date', async ({ app }) => {
  await app.signIn('tanya.brooks', '/renewals');
  await app.sees(/^Renewal Date \d/);
  await app.doesNotSee(/^Renewal Due \d/);
});
