/*
 * Follows a member through the spending accounts: choosing one, reading its summary and details,
 * listing transactions, opening a claim and visiting the vendor's site. Small helpers build the
 * shared test ids and find accounts and transaction cards. The failure tests keep to one pattern:
 * the sandbox fails one operation, the message is checked, the sandbox is healed and the same
 * action has to succeed. Checks made in between show that a failure leaves the rest of the screen
 * as it was.
 */
import type { App } from './support/App';
import { expect, test } from './support/test';

const SUMMARY = 'spendingAccounts.v1.accountsSummary';
const DETAILS = 'spendingAccounts.v1.transactionDetails';
const HISTORY = 'spendingAccounts.v1.transactionHistory';

/**
 * Adds the shared prefix, so id('accountDetails-timeline') becomes
 * "spending-accounts-accountDetails-timeline".
 */
const id = (name: string) => `spending-accounts-${name}`;
const openAccount = (app: App, account: string) => app.pressId(id(`accountSelection-account-${account}`));
const cards = (app: App) => app.byId(id('transactionCard-card'));
/**
 * A text may occur on several cards, so the first is taken to keep actions on it from failing as
 * ambiguous.
 */
const cardWith = (app: App, text: string | RegExp) => cards(app).filter({ hasText: text }).first();
/**
 * Matches the web view and the frame inside it. Matches come in document order, so last() gives
 * the frame when there is one and the web view otherwise.
 */
const vendorPage = (app: App) => app.byId('commonui.webview').locator('iframe').or(app.byId('commonui.webview')).last();

test('a member looks at her accounts, current and past, each shown by what is known of it', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.menu('Spending Accounts');
  await app.press(/^Flexible Spending Account, dated .* Available balance \$[\d,.]+\. Opens this account\.$/);
  await app.sees('Flexible Spending Account (FSA)');
  await app.sees('Account Summary');
  await expect(app.byId(id('accountSummary-content'))).toContainText(/Available.*Total Spent YTD/);

  await app.press('Account details');
  await expect(app.byId(id('accountDetails-depositItem-annualElectionAmount'))).toContainText('$2,750.00');
  // The list fixes the order of the timeline as well as its entries, with today between the start
  // of the plan year and the last day to spend.
  await expect(app.byId(id('accountDetails-timeline')).getByRole('listitem')).toHaveText([
    /Plan year starts/,
    /Today/,
    /Last day to spend/,
    /Grace period ends/,
    /Last day to submit claims/,
  ]);
  await app.press('What do these terms mean?');
  await app.sees('The money that you can still spend.');
  await app.press('Close');

  await app.back();
  await openAccount(app, 'hra');
  // Label and amount are separate elements, and their text is joined without a space.
  await expect(app.byId(id('accountSummary-content'))).toContainText('Available balance$600.00');
  await app.back();
  await openAccount(app, 'fsa-next');
  await app.sees(/will become available once your account effective date begins/);
  await app.back();
  await openAccount(app, 'commuter');
  await app.sees('Managing Your Account');
  await app.sees('Need Help?');

  await app.back();
  await app.tab('Past');
  await openAccount(app, 'fsa-last');
  await expect(app.byId(id('accountSummary-content'))).toContainText(/Total Spent.*trusted partner/);
});

test('the vendor’s site opens on the page that was asked for', async ({ app }) => {
  await app.signIn('maria.alvarez', '/spendingaccounts');
  await openAccount(app, 'dcfsa');
  await app.press('Manage My Account');
  // A space in a query string may be written as "+" or "%20", and both are accepted.
  await expect(app.page.locator('iframe').last()).toHaveAttribute('src', /destination=Manage(\+|%20)My(\+|%20)Account/);
  // The count is taken while the vendor's site is still open, so anything above it must be a
  // summary requested on or after the return.
  const before = (await app.sandbox.requests(SUMMARY)).length;
  await app.back();
  // The member may have spent something there.
  await expect.poll(async () => (await app.sandbox.requests(SUMMARY)).length).toBeGreaterThan(before);
  await app.back();
  await openAccount(app, 'fsa');
  await app.press('Upload receipt');
  await expect(vendorPage(app)).toBeVisible();
  await expect(app.page.locator('iframe').last()).toHaveAttribute('src', /destination=Submit/);
});

test('transactions are listed, exported after a failure, and go further back on request', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', '/spendingaccounts');
  await openAccount(app, 'fsa');
  await expect(cardWith(app, 'Returned crutches')).toContainText('You get back: $40.00');
  await expect(cardWith(app, 'Receipt needed')).toContainText('Please upload a receipt');
  await expect(app.byId(id('transactionAlerts-badgeMobile'))).toHaveText('2');
  await app.sees('Document delivery');

  await sandbox.fail({ kind: 'status', operation: 'spendingAccounts.v1.transactionDownload', status: 500 });
  await app.press('Export');
  await app.sees('Unable to export transactions. Please try again.');
  await sandbox.heal();
  await app.press('Export');
  await app.closeDocument('transactions.csv');
  // The successful export also has to clear the earlier error message.
  await app.doesNotSee('Unable to export transactions. Please try again.');

  // This count is the baseline for both attempts: the failed one must leave the list unchanged,
  // and the successful one must make it longer.
  const count = await cards(app).count();
  await sandbox.fail({ kind: 'status', operation: HISTORY, status: 500 });
  await app.press('Load More Transactions');
  await app.sees('Unable to load more transactions. Please try again.');
  await expect(cards(app)).toHaveCount(count);
  await sandbox.heal();
  await app.press('Load More Transactions');
  await expect.poll(() => cards(app).count()).toBeGreaterThan(count);
});

/**
 * Reads the first dollar amount in a text as whole cents: "$1,234.50" loses its comma and becomes
 * 123450. Rounding is needed because 19.99 * 100 gives slightly less than 1999, and sums of cents
 * then compare exactly. A text without an amount gives NaN.
 */
const cents = (text: string | null) => Math.round(Number(/\$([\d,.]+)/.exec(text ?? '')?.[1]?.replace(',', '')) * 100);

test('a claim’s costs add up, its codes explain themselves, and its document opens after a failure', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', '/spendingaccounts');
  await openAccount(app, 'fsa');
  await sandbox.fail({ kind: 'status', operation: DETAILS, status: 500 });
  const claim = cardWith(app, 'Alder Family Medicine');
  await claim.getByRole('button', { name: /^Show details/ }).click();
  await app.sees('Error loading transactions');
  await expect(app.control(/^View detailed information for each transaction, claim/)).toBeVisible();
  // The failure belongs to one claim, so the other cards have to stay in the list.
  await expect(cardWith(app, 'Returned crutches')).toBeVisible();
  await sandbox.heal();
  await claim.getByRole('button', { name: 'Try again' }).click();

  const lines = claim.getByTestId(/transactionAccordionItem-card-content-\d+-header$/);
  await lines.first().click();
  // allTextContents does not wait for elements, but the click above has already waited for the
  // first line to be there.
  const shares = await lines.allTextContents();
  const total = await claim.getByTestId(id('transactionTotalsSection-totals-section')).textContent();
  // Adds the amount in each line's header, starting from 0, and expects the claim's total to the
  // cent.
  expect(shares.reduce((sum, text) => sum + cents(text), 0)).toBe(cents(total));
  await expect(claim.getByTestId(id('transactionStatusSection-statusContent'))).toContainText(/\$[\d.]+/);

  await claim.getByRole('link', { name: /^Code D10/ }).click();
  await app.sees('Your provider charges more than the price agreed with your plan.');
  await app.press('Close');
  await app.press('Billing terms');
  await app.sees('What your plan paid to your provider or to you.');
  await app.press('Close');

  const document = claim.getByRole('button', { name: 'Explanation of Benefits' });
  await sandbox.fail({ kind: 'status', operation: 'spendingAccounts.v1.transactionDocument', status: 500 });
  await document.click();
  await app.sees('We couldn’t save your document');
  await sandbox.heal();
  await document.click();
  await app.closeDocument(/\.pdf$/);
});

test('a wide window keeps the list beside the account, and a tablet reaches every account', async ({ app, page }) => {
  await app.signIn('maria.alvarez', '/spendingaccounts');
  // At this width the list and the account share the screen, so the accounts below are switched
  // without going back.
  await page.setViewportSize({ width: 1280, height: 900 });
  const list = app.byId(id('spendingAccountsLayout-side-nav-container'));
  const title = app.byId(id('accountOverview-title'));
  await expect(title).toHaveText('Flexible Spending Account (FSA)');
  await openAccount(app, 'hra');
  await expect(title).toHaveText('Health Reimbursement Arrangement (HRA)');
  await expect(list).toContainText('Commuter');
  await openAccount(app, 'fsa');
  await app.press(/^Show details/);
  await expect(app.page.getByRole('table').first()).toContainText(/Total/);

  // In the narrower window an opened account replaces the list, so its title sits in another
  // element and going back is needed to reach the next account.
  await page.setViewportSize({ width: 820, height: 900 });
  await openAccount(app, 'hra');
  await expect(app.byId(id('accountSelectionMobile-title'))).toHaveText('Health Reimbursement Arrangement (HRA)');
  await expect(list).toHaveCount(0);
  await app.back();
  await openAccount(app, 'commuter');
  await app.sees('Metro Pass Partners Commuter account (CMT)');
});

test('no accounts, an outage and maintenance each have a screen of their own', async ({ app, sandbox }) => {
  await sandbox.fail({ kind: 'status', operation: SUMMARY, status: 503 });
  await app.signIn('owen.castell', '/spendingaccounts');
  await app.sees(/something went wrong|couldn’t/i);
  await sandbox.heal();
  await app.press('Try again');
  // Healing turns the outage into a real answer with no accounts, which has to read differently
  // from the error before it.
  await app.sees('You have no spending accounts');
  await app.press('Contact Us');
  await expect(app.byId('commonui.webview')).toBeVisible();
  await app.back();

  // The flag is set while the feature is open, so the test leaves it and comes in again by link to
  // meet the maintenance screen.
  await sandbox.setFlags('owen.castell', { 'spending-accounts.maintenance': true });
  await app.back();
  await app.link('/spendingaccounts');
  await app.sees(/maintenance/i);
});
