/*
 * Drives the list of claims, the details of a claim and the documents behind it, and checks what
 * the member sees against the requests recorded by `sandbox`. Most paths run from signing in to
 * the list and on to one claim, with small helpers reading rows, months and amounts from the page.
 * Failures are set up before the press or the sign-in that should meet them, and stay in force
 * until their `times` are used up or `heal` is called.
 */
import type { Locator } from '@playwright/test';

import type { App } from './support/App';
import { openClaim, openClaimsList, searchClaims } from './support/claims';
import { leaveWhileWaitingFor } from './support/lateAnswer';
import { expect, test } from './support/test';

const rowsOf = (app: App) => app.byId('claims.summary.claim');
const monthsOf = (app: App) => app.page.getByTestId(/^claims\.summary\.header\.month/);
/**
 * Keeps digits and minus signs, so "$76.30" becomes 7630. Whole cents can be added and compared
 * exactly, but the text must show two decimals: "$76" would become 76.
 */
const toCents = (text: string) => Number(text.replace(/[^\d-]/g, ''));
/**
 * `allTextContents` does not wait, so the amounts must be on the page before this is called.
 */
const centsOf = async (amounts: Locator) => (await amounts.allTextContents()).map(toCents);

/**
 * Choices add to those of earlier calls until "Reset Selections" is pressed. Waiting for the panel
 * to close keeps the next check from running while it is still open.
 */
async function refine(app: App, ...choices: string[]) {
  await app.press('Filter and sort');
  for (const choice of choices) await app.press(choice);
  await app.press('Apply Selections');
  await app.doesNotSee('Filter Claims');
}

test('the list is grouped by month, and changed by filters, sorting and a search by number', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await openClaimsList(app);
  await app.sees('Showing 14 of 14');
  await expect(rowsOf(app).first()).toContainText('2600410001');
  await expect(rowsOf(app).filter({ hasText: '2600410005' })).toHaveAccessibleName(/Provider Patient View Only,/);
  // The list is drawn in parts.
  await monthsOf(app).nth(2).waitFor();
  // A month's title becomes a date that can be compared once a day is put before it.
  const months = (await monthsOf(app).allTextContents()).map((title) => Date.parse(`1 ${title}`));
  // The set removes repeats and the sort puts the newest first, so the check fails both on a wrong
  // order and on a month that has two headings.
  expect(months).toEqual([...new Set(months)].sort((a, b) => b - a));

  await app.press('Filter and sort');
  await app.sees('Filter Claims');
  // The system's back closes the panel alone: the member stays on the list, and nothing is
  // filtered.
  await app.systemBack();
  await app.doesNotSee('Filter Claims');
  await app.sees('Showing 14 of 14');

  await refine(app, 'Oldest');
  await expect(rowsOf(app).first()).toContainText('2600410013');
  await refine(app, 'Last 30 days', 'Pending');
  // Pressing "Pending" leaves the denied and the approved claim. "Oldest" from the call before
  // still holds, and the array fixes the number of rows as well as their order.
  await expect(rowsOf(app)).toHaveText([/Denied.*2600410003/, /Approved.*2600410002/]);

  await refine(app, 'Reset Selections');
  await app.sees('Showing 14 of 14');
  await searchClaims(app, '410007');
  await expect(rowsOf(app)).toHaveText([/Marcus Bell/]);
  await searchClaims(app, '999');
  await app.sees('We found no claim with that number');
  await app.sees('Not seeing your claim?');
});

test('of a thousand claims only those near the screen are drawn', async ({ app }) => {
  await app.signIn('devon.pike');
  await openClaimsList(app);
  await app.sees('Showing 1000 of 1000');

  // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
  await rowsOf(app).first().hover();
  // Scrolls again and again until a claim from further down is drawn. The short timeout and the
  // interval of 0 make a failed try lead straight to the next turn of the wheel.
  await expect(async () => {
    await app.page.mouse.wheel(0, 5000);
    await expect(app.text(/26004101\d\d/).first()).toBeAttached({ timeout: 300 });
  }).toPass({ intervals: [0] });
  // Rows that were scrolled past must be taken out again, or their number would grow with the
  // distance.
  expect(await rowsOf(app).count()).toBeLessThanOrEqual(60);
});

test('details: totals agree with the lines, a denial is explained, and a price waits to be asked for', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez');
  await openClaimsList(app);
  await openClaim(app, '2600410002');
  const lines = app.byId('claims.details.serviceLine');
  await expect(lines).toHaveCount(3);
  // The costs of a line show once it is opened. `all()` does not wait, so the count of three is
  // checked first.
  for (const line of await lines.all()) await line.click();
  const blocks = app.byId('claims.details.costs');
  // Three blocks belong to the lines, and the fourth holds the totals of the claim.
  await expect(blocks).toHaveCount(4);
  const costs = await Promise.all(
    (await blocks.all()).map((block) => centsOf(block.getByTestId('claims.details.claimCostBreakDown.billAmount'))),
  );
  // Billed, discount, plan paid, what you pay.
  const sums = [0, 1, 2, 3].map((row) => costs.slice(0, 3).reduce((sum, line) => sum + (line[row] ?? 0), 0));
  // The totals also agree with each other: 330.50 - 139.20 - 115.00 = 76.30, the amount the member
  // pays.
  expect(sums).toEqual([33050, -13920, -11500, 7630]);
  expect(costs[3]?.slice(0, 4)).toEqual(sums);
  await expect(app.byId('claims.details.whatYouPay')).toHaveText('$76.30');

  await app.back();
  await openClaim(app, '2600410003');
  await app.press('View claim letters');
  await app.press('View letter');
  await app.closeDocument('Letter2600410003.pdf');
  await app.press('Reasons your claim was denied');
  await app.sees('*A17');
  await app.sees('*R04');
  await app.press('How to appeal');
  await app.sees('What to expect');

  await app.link('/claims/landing');
  await app.pressId('claims.landing.pharmacy');
  await openClaim(app, '2600410014');
  await app.sees('Last price paid');
  // Opening the claim shows the last price paid without asking the back end for a current one;
  // that request waits for "View price".
  expect(await sandbox.requests('GET_TRUE_PATIENT_RESPONSIBILITY')).toHaveLength(0);
  await app.press('View price');
  await expect(app.byId('claims.details.costBreakDown.truePatientResponsibility')).toHaveText('$8.50');
});

test('an EOB opens; a failing one is e-mailed instead, and a failing monthly one says so', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  await openClaimsList(app);
  await openClaim(app, '2600410002');
  await app.press('Explanation of benefits');
  await app.closeDocument('2600410002HCS.pdf');

  // The monthly statement and the explanation of benefits use the same operation, so each of the
  // two presses below takes one of the failures. The documents opened later get through.
  await sandbox.fail({ kind: 'status', operation: 'GET_CLAIMS_EOB', status: 500, times: 2 });
  await app.press('Monthly statement');
  await app.press('Open standard PDF');
  await app.sees('We couldn’t open your monthly statement');

  await app.press('Explanation of benefits');
  await app.sees('We couldn’t open your explanation of benefits');
  await app.fill('Email address', 'maria@example.com, daniel@example.com');
  await app.press('Send');
  await app.sees('We’ll email your explanation of benefits');
  const [email] = await sandbox.requests('EMAIL_PENDING_EOB');
  const toRecipients = [{ emailaddress: 'maria@example.com' }, { emailaddress: 'daniel@example.com' }];
  // The comma-separated addresses must arrive as two recipients, and `toEqual` allows nothing else
  // in the request.
  expect(email?.body).toEqual({ body: { message: { toRecipients } }, claimId: '2600410002' });

  await app.link('/claims/landing');
  await app.press('Explanation of Benefits Center');
  await app.press('View medical EOBs');
  await app.tab('Monthly');
  await app.press('View EOB');
  await app.press('Open accessible PDF');
  await app.closeDocument(/HCS\.pdf/);
  // Earlier requests are recorded too, so the last one is taken: the one for the accessible PDF.
  expect((await sandbox.requests('GET_CLAIMS_EOB')).at(-1)?.query.accessbltyInd).toBe('O');
});

test('an EOB that fails after the member has left its claim does not open the e-mail form', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez');
  await openClaimsList(app);
  await openClaim(app, '2600410002');
  await sandbox.fail({ kind: 'status', operation: 'GET_CLAIMS_EOB', status: 500 });
  // The failure arrives after the member has left the claim, and must not pull them from the list
  // to a form about it.
  await leaveWhileWaitingFor(app, 'claims/eobs/document*', () => app.press('Explanation of benefits'));
  await expect(rowsOf(app).first()).toBeVisible();
});

test('a summary that fails is an error, and one that is not found an empty list', async ({ app, sandbox }) => {
  // Set before signing in, so that it is in place whenever the summary is first asked for.
  await sandbox.fail({ kind: 'status', operation: 'GET_CLAIMS_SUMMARY_FED', status: 500 });
  await app.signIn('maria.alvarez');
  await app.pressId('app.tab.CLAIMS_TAB');
  const retry = app.byId('claims.landing').getByText('Try again', { exact: true });
  await expect(retry).toBeVisible();
  await app.doesNotSee('You have no claims yet');

  // Clears the 500, so that the retry meets the 404 alone. That answer counts as having no claims
  // and not as an error.
  await sandbox.heal();
  await sandbox.fail({ kind: 'status', operation: 'GET_CLAIMS_SUMMARY_FED', status: 404 });
  await retry.click();
  await app.sees('You have no claims yet');
});
