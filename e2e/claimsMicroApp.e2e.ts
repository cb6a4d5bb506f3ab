/*
 * Drives the claims area of the app in a browser against a sandbox, from the landing and the list
 * of claims through letters, exports and EOBs to writing and sending a supplemental claim. A test
 * signs a member in, often straight at an address, acts through the app helper and checks what the
 * screen shows, while the short functions at the top turn names into test ids and locators. Where
 * a failure or an unusual answer matters, the sandbox is told before the step that sends the
 * request. The requests it has recorded then show what was really sent and how often.
 */
import { DateTime } from 'luxon';
import { z } from 'zod';

import { settle } from './support/activity';
import type { App } from './support/App';
import { finishForm, openSubmission, readBill, startClaim, submitClaim } from './support/claimSubmission';
import { switchTo } from './support/family';
import { pickFile } from './support/files';
import { leaveWhileWaitingFor } from './support/lateAnswer';
import { expect, test } from './support/test';

/**
 * Operation names as the sandbox knows them. They select which requests to fail, to answer or to
 * count, so they have to match what the app calls.
 */
const DETAIL = 'claims.v1.detail';
const SUBMIT = 'submission.v1.submitSupplementalClaim';
const SUMMARY = 'claims.v1.summary';

const id = (name: string) => `claims-${name}`;
/**
 * The pattern ends right after the digits, so ids that merely begin like a card's are not counted
 * as cards.
 */
const cards = (app: App) => app.byId(/^claims-claimItemSummary-card-\d+$/);
const card = (app: App, number: string) => app.byId(id(`claimItemSummary-card-${number}`));
/**
 * A chip and its close button share the same start of their ids. The lookbehind drops every id
 * that ends in close, otherwise each chip with such a button would count twice.
 */
const chips = (app: App) => app.byId(/^claims-appliedFilters-filter-chip-.*(?<!close)$/);

/**
 * Typing alone is not relied on here: the icon is pressed to run the search, also when the text is
 * empty and the whole list is wanted back.
 */
async function search(app: App, text: string) {
  await app.fill(/^Find a claim/, text);
  await app.pressId(id('searchBar-search-icon'));
}

async function choose(app: App, dropdown: string, option: string) {
  await app.pressId(id(`claimsFilter-${dropdown}`));
  await app.press(option);
}

/**
 * Takes the first dollar amount in a text as whole cents, so that sums can be compared exactly:
 * "$1,234.50" loses its comma and becomes 123450. Rounding is needed because 4.35 * 100 gives
 * 434.99999999999994. A text without an amount, or null, gives NaN.
 */
const cents = (text: string | null) => Math.round(Number(/\$([\d,.]+)/.exec(text ?? '')?.[1]?.replace(',', '')) * 100);

// The flag is set per member and before the test body, so it is in place by the time one of these
// four signs in. A test that signs in somebody else does so without it.
test.beforeEach(({ sandbox }) =>
  Promise.all(
    ['maria.alvarez', 'devon.pike', 'nora.lindqvist', 'tanya.brooks'].map((member) =>
      sandbox.setFlags(member, { LUMENO_CLAIMS: true }),
    ),
  ),
);

// Follows the filters from the one that the landing sets, through a reset, to a combination chosen
// by hand. The counts depend on the sandbox's 30 claims for this member, of which ten more are
// shown with each load.
test('a member goes from the landing to the claims of one type, and narrows them', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.press('Dental claims');
  await expect(chips(app)).toHaveText([/^Dental/]);
  await expect(cards(app)).toHaveCount(5);

  // Closing the chip that the list was opened for leaves it as it was.
  await app.pressId(id('appliedFilters-filter-chip-claimType-Dental-close'));
  await expect(chips(app)).toHaveText([/^Dental/]);
  await app.press('Reset all');
  await expect(chips(app)).toHaveCount(0);
  await app.sees('10 of 30 claims');
  await app.press('Load more claims');
  await app.sees('20 of 30 claims');

  await app.press('Filters');
  await app.press('Denied');
  await app.press('Pending');
  await choose(app, 'sort', 'Oldest first');
  await choose(app, 'range', 'Last 90 days');
  // Four claims fit what has been chosen, but that number must not show up before Apply is
  // pressed.
  await app.doesNotSee('Claims: 4');
  await app.press('Apply');
  await expect(cards(app)).toHaveCount(4);
  await expect(cards(app).first()).toContainText('Claim 2600410023');
  // The chips have an order of their own: the statuses, the period, then the sorting, although the
  // sorting was chosen before the period.
  await expect(chips(app)).toHaveText([/^Denied/, /^Pending/, /^[\d/]+ – [\d/]+/, /^Oldest first/]);
  await app.pressId(id('appliedFilters-filter-chip-status-Pending-close'));
  // Closing one chip applies at once, without the filter screen. Of the four claims two were
  // pending, so the two denied ones remain, and the chips for denied, period and sorting stay.
  await expect(cards(app)).toHaveCount(2);
  await expect(chips(app)).toHaveCount(3);
});

test('whoever comes back to their claims keeps them without a word, also if they can’t be read anew', async ({
  app,
  page,
  sandbox,
}) => {
  // The clock has to be installed before the app starts, so that the timers and times it uses are
  // the ones moved forward later.
  await page.clock.install();
  await app.signIn('maria.alvarez');
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.press('Dental claims');
  await expect(cards(app)).toHaveCount(5);
  // The failure starts only after the list has been loaded once. From here on each new reading of
  // the list is refused, which must stay invisible to the member.
  await sandbox.fail({ kind: 'status', operation: SUMMARY, status: 500 });
  // The number of requests so far is the baseline that tells a new reading from the first one.
  const earlier = (await sandbox.requests(SUMMARY)).length;
  await app.putAside();
  // Two minutes pass while the app is put aside, and the return is expected to trigger a new
  // reading.
  await page.clock.fastForward('02:00');
  await app.putAside(false);
  // Without waiting for the new request, the checks below would pass simply because nothing had
  // happened yet.
  await expect.poll(async () => (await sandbox.requests(SUMMARY)).length).toBeGreaterThan(earlier);
  // A request that was counted has not necessarily been answered and handled, so the page settles
  // before anything is said to be absent.
  await settle(page);
  await expect(cards(app)).toHaveCount(5);
  await app.doesNotSee('Try again');
  await app.back();
  await app.doesNotSee('Try again');
});

test('a claim whose type and status are newer than the app is listed by their names', async ({ app, sandbox }) => {
  // Builds a claim with as little as possible: the money, the provider and the supporting
  // information are empty objects. It starts three days before today, so its age is the same
  // whenever the test runs.
  const claim = (number: string, type: object, status: object) => ({
    billablePeriod: { start: DateTime.now().minus({ days: 3 }).toISODate() },
    financialSummary: {},
    identifier: [
      { type: 'claimNumber', value: number },
      { type: 'ledgerKey', value: '7' },
    ],
    insurance: { coverage: { network: 'TIER_3' } },
    patient: { gender: 'Undisclosed', identifier: [], name: { family: 'Alvarez', given: ['Maria'] } },
    provider: {},
    status,
    supportingInfo: {},
    type,
  });
  // The first claim has codes without a display name, so the app has to supply "Denied" itself.
  // The second brings names for its codes, and these are what should be shown.
  const items = [
    claim('1', { code: 'DENTAL' }, { code: 'DENIED' }),
    claim('2', { code: 'HEARING', display: 'Hearing' }, { code: 'APPEALED', display: 'Under appeal' }),
  ];
  // The answer is replaced before the sign-in, since that opens the list directly. The total of 2
  // agrees with the two items, so there is nothing more to load.
  await sandbox.answer(SUMMARY, { result: { data: { items, meta: { limit: 10, offset: 0, totalItems: 2 } } } });
  await app.signIn('maria.alvarez', '/claims/summary');
  await expect(card(app, '1')).toContainText('Denied');
  await expect(card(app, '2')).toContainText(/Under appeal.*Hearing/);
  await app.press('Filters');
  // The status is also offered as a filter under the name that came with the claim, and applying
  // it leaves just that claim.
  await app.press('Under appeal');
  await app.press('Apply');
  await expect(cards(app)).toHaveCount(1);
  await expect(chips(app)).toHaveText([/^Under appeal/]);
});

// Walks into the submission and back out one screen at a time, because the claims and the
// submission have to share one history for the back button to work across them.
test('the claims lead on to their submission in the rest of the app, and back', async ({ app }) => {
  await app.signIn('carla.reyes', '/claims/history');
  await app.press('Submit a claim');
  await app.press('Start, Dental');
  await app.press('Go to the form');
  // What the claim is for has been said.
  await app.sees('Have your itemized bill ready');
  await app.back();
  await app.sees('Paid for care yourself?');
  await app.back();
  await app.back();
  await app.sees('What would you like to claim?');
  await app.back();
  await app.press('Claims you submitted');
  await app.press('your claims');
  await app.sees('All claims');
  // Having come to the claims from the submission, the member is at the start of that area, so no
  // back button is expected.
  await expect(app.byId('app.screen.back')).toHaveCount(0);
});

// The list is opened first on purpose: it already holds an answer with 30 claims, and only a list
// that is read anew after the submission can say 31.
test('a claim that the rest of the app has sent is in a list that was open before', async ({ app }) => {
  await app.signIn('maria.alvarez', '/claims/summary');
  await app.sees('10 of 30 claims');
  await openSubmission(app);
  // These helpers build on each other: the claim is started, its bill read and the form finished
  // before it can be submitted.
  await startClaim(app);
  await readBill(app, 'clean');
  await finishForm(app);
  await submitClaim(app);
  await app.sees('Your claim was submitted');
  await app.link('/claims/summary');
  await app.sees('10 of 31 claims');
  // The larger total alone does not show which claim was added, so the new one is looked up by its
  // number.
  await search(app, '2607300100');
  await expect(cards(app)).toHaveCount(1);
});

// Covers the search by number with its own request, the export of what was found, and three
// reasons for an empty list: nothing matches, the lookup failed, or the filters exclude
// everything.
test('a claim that the list does not hold is found by its number, and each empty list says why', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', '/claims/summary');
  await search(app, '2600410030');
  await expect(card(app, '2600410030')).toContainText('Cost of your prescription');
  // One request for the detail shows that the claim was looked up by its number, and that this was
  // done once.
  expect(await sandbox.requests(DETAIL)).toHaveLength(1);
  // The wait begins before the press and is awaited after it. Started later, it could miss a
  // response that has already arrived.
  const exported = app.page.waitForResponse(/claims\.v1\.download/);
  await app.press('Export');
  // The response carries the file as base64 text. If the pattern finds none, file stays empty and
  // the check on its content fails instead of the destructuring.
  const [, file = ''] = /"file":"([^"]+)"/.exec(await (await exported).text()) ?? [];
  expect(Buffer.from(file, 'base64').toString()).toContain('2600410030');
  await app.closeDocument('claims.csv');

  await search(app, 'nobody');
  await app.sees('No claim found');
  // A lookup that fails must not read like "No claim found", as the claim may well exist.
  await sandbox.fail({ kind: 'status', operation: DETAIL, status: 503 });
  await search(app, '2600410029');
  await app.sees(/^We couldn’t look for more claims/);
  await sandbox.heal();
  // The number is not typed again: trying again has to repeat the lookup for the text still in the
  // field.
  await app.press('Try again');
  await expect(card(app, '2600410029')).toBeVisible();

  await search(app, 'summit');
  await expect(cards(app)).toHaveCount(1);
  // The search is cleared before the filters are tried, so that the empty list that follows is due
  // to the type and the period alone.
  await search(app, '');
  await app.press('Filters');
  await app.press('Chiropractic');
  await choose(app, 'range', 'Last 30 days');
  await app.press('Apply');
  await app.sees('No Chiropractic claims in this period');
});

test('a link opens its claim, also a second one while the list is showing', async ({ app }) => {
  await app.signIn('maria.alvarez', '/claims/details?claimNumber=2600410002');
  await expect(card(app, '2600410002')).toContainText('Cost breakdown');
  // The second link arrives while the first claim is on the screen. It has to replace that claim,
  // which is why a single card is expected afterwards.
  await app.link('/claims/details?claimNumber=2600410003');
  await expect(card(app, '2600410003')).toContainText('Why this claim was denied');
  await expect(cards(app)).toHaveCount(1);
  await app.press(/^Hide details/);
  await app.doesNotSee('Why this claim was denied');
  // The address is the same as before, but the details have been hidden since. Following it again
  // must open them, so an unchanged address may not be ignored.
  await app.link('/claims/details?claimNumber=2600410003');
  await app.sees('Why this claim was denied');
  await app.back();
  await app.sees('All claims');
});

// Checks the money on a claim in cents: the lines add up to the member's share, and the share less
// what the spending account paid is what remains. With a share of $30.00 and $10.00 from the
// account, both remaining amounts have to be 2000.
test('an approved claim adds up, and explains its codes and terms', async ({ app }) => {
  await app.signIn('maria.alvarez', '/claims/details?claimNumber=2600410002');
  const claim = card(app, '2600410002');
  const lines = claim.getByTestId(/^claims-accordionItem-item-\d+-header$/);
  // Reading all the texts below does not wait for them, so the three lines have to be there first.
  // Otherwise the sum could be made of too few.
  await expect(lines).toHaveCount(3);
  const shares = await lines.allTextContents();
  const share = cents(await claim.getByTestId(id('totalsSection-totals-section')).textContent());
  expect(shares.reduce((sum, text) => sum + cents(text), 0)).toBe(share);
  const calculation = claim.getByTestId(id('claimsTotalCard-card'));
  // Everything up to and including the label is cut away, because cents takes the first amount it
  // finds and the card shows others before this one.
  const fromAccount = cents((await calculation.textContent())?.replace(/.*Spending account paid/, '') ?? null);
  // The same remainder is shown in two places, in the calculation and in the claim's summary, and
  // they may not differ by a cent.
  expect(cents(await calculation.getByTestId(id('claimsTotalCard-total')).textContent())).toBe(share - fromAccount);
  expect(cents(await claim.getByTestId(id('claimItemSummary-payment')).textContent())).toBe(share - fromAccount);

  await lines.first().click();
  await app.press('Explain the code D10');
  await app.sees('Your provider charges more than the price agreed with your plan.');
  await app.press('Close');
  await app.press('View billing terms');
  await app.sees('Medical billing terms');
  await app.sees('Spending account paid');
  // The terms open on top of the claim, so going back must return to it with its details still
  // open.
  await app.back();
  await expect(claim).toContainText('Cost breakdown');
});

test('whoever listens goes on in what a press has opened', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.press('Dental claims');
  await app.press(/^Show details/);
  // The focus is looked for inside the container and has to be on the heading of the opened part.
  // If it stayed on the button, a screen reader would not go on to what was opened.
  await expect(app.byId(id('claimsHistorySummary-container')).locator(':focus')).toHaveText('What does pending mean?');
});

test('each kind of claim has sections of its own', async ({ app }) => {
  await app.signIn('maria.alvarez', '/claims/details?claimNumber=2600410001');
  await app.sees('What does pending mean?');
  // The absent sections are checked after a section of this claim is visible, so they are not
  // missed merely because the claim is still loading.
  await app.doesNotSee('Cost breakdown');
  await app.doesNotSee('View billing terms');

  await app.link('/claims/details?claimNumber=2600410004');
  await app.sees(/^Under California law/);
  // The notice can be dismissed, and the next check makes sure that it goes.
  await app.press('Close this notice');
  await app.doesNotSee(/^Under California law/);

  await app.link('/claims/details?claimNumber=2600410014');
  await app.sees('Prescription details');
  await app.sees('Our discounted price');
  await app.press('View billing terms');
  // The terms behind the same button depend on the claim: for a prescription they include the last
  // price paid.
  await app.sees('Last price paid');
});

// A single letter opens straight from the button. When that fails, the letter can be opened from
// its own entry, and a claim with three letters shows them as a list first.
test('one letter opens at once, several are listed, and one that fails can be had again', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', '/claims/details?claimNumber=2600410003');
  await app.press('View the letter');
  await app.closeDocument(/\.pdf$/);
  await sandbox.fail({ kind: 'status', operation: 'notificationDocument.v1.download', status: 500 });
  // The letter was opened once before, yet pressing again sends a new request, which is the one
  // that fails.
  await app.press('View the letter');
  await app.sees('We couldn’t open this letter. Please try again.');
  await sandbox.heal();
  // This entry belongs to the first letter, counted from zero, and is used here in place of the
  // button.
  await app.pressId(id('claimInfoFeedback-notification-0'));
  await app.closeDocument(/\.pdf$/);

  await app.link('/claims/details?claimNumber=2600410023');
  await app.press('View the letters');
  await expect(app.byId(/^claims-claimInfoFeedback-notification-\d$/)).toHaveCount(3);
  await app.press(/^How to appeal/);
  await app.closeDocument(/\.pdf$/);
});

test('a denied claim leads to an agent who is told what it is about, where there is a chat', async ({ app }) => {
  await app.signIn('maria.alvarez', '/claims/details?claimNumber=2600410003');
  await app.press('Chat with an agent');
  await expect(app.byId('chatbot.liveAgent.agentNamePlate')).toContainText('Claims');

  await app.signIn('tanya.brooks', '/claims/details?claimNumber=2600410003');
  await app.sees('Why this claim was denied');
  // The button to appeal is awaited first. Once it is there, a missing chat button means that this
  // member has no chat and not that the buttons are yet to come.
  await expect(app.control('How to appeal')).toBeVisible();
  await expect(app.control('Chat with an agent')).toHaveCount(0);
});

test('an explanation of benefits is saved in the chosen form, and e-mailed to two addresses', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', '/claims/details?claimNumber=2600410002');
  await app.press('Explanation of benefits');
  await sandbox.fail({ kind: 'status', operation: 'eob.v1.download', status: 500 });
  await app.press('Accessible PDF');
  await app.sees(/^We couldn’t download your document/);
  await sandbox.heal();
  // After the failure the form has to be chosen again, and the download then succeeds.
  await app.press('Accessible PDF');
  await app.closeDocument(/\.pdf$/);
  // The failed attempt is recorded as well, so the last request is the one whose document was
  // opened. Its input has to say that the accessible form was wanted.
  const download = (await sandbox.requests('eob.v1.download')).at(-1);
  expect(download?.query.input).toContain('"accessibilityIndicator":true');

  await app.press('Email it');
  await app.fill(/^Email address/, 'maria@example.com, nobody@example');
  // One of the two addresses has no ending such as .com. That is enough to refuse both, since each
  // address in the list must be valid.
  await app.press('Send');
  await app.sees('Enter an email address like name@example.com.');
  await app.fill(/^Email address/, 'maria@example.com, daniel@example.com');
  await sandbox.fail({ kind: 'status', operation: 'eob.v1.email', status: 500 });
  await app.press('Send');
  await app.sees(/^We couldn’t send your email/);
  await app.press('Close');
  await sandbox.heal();
  // The addresses are not filled in again, so closing the error must have left them in the field.
  await app.press('Send');
  await app.sees('Your explanation of benefits is on its way.');
  // The first entry is the attempt that was refused with 500 and is skipped. The second must carry
  // the address after the comma too.
  const [, sent] = await sandbox.requests('eob.v1.email');
  expect(JSON.stringify(sent)).toContain('daniel@example.com');
});

test('the EOB center explains EOBs and leads to those of each type', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', '/claims/landing');
  await app.press('Explanation of benefits center');
  await app.press(/^How to read an EOB/);
  await app.sees('What is it good for?');
  await app.press('Close');

  await app.press('View EOBs: Medical');
  const eobs = app.byId(/^claims-eobItemCard-card-\d+$/);
  await expect(eobs.first()).toContainText('Alvarez');
  // The count is read once the first card is visible and serves as the baseline: later steps have
  // to leave it alone, bring it back or change it.
  const all = await app.byId(id('eobSummaryListHeader-count')).textContent();
  const field = app.byId(id('eobSearchClaim-search-input'));

  // Filters that are chosen but never applied stay out of it.
  await app.press('Filters');
  await app.press('Last 3 months');
  // Leaving by the system's back button abandons the chosen period. The search by name then still
  // counts all EOBs.
  await app.systemBack();
  await field.fill('Alvarez');
  await app.press('Search');
  await expect(app.byId(id('eobSummaryListHeader-count'))).toHaveText(all ?? '');
  // The spaces around the number are deliberate, as pasted text often has them, and they must not
  // keep the claim from being found.
  await field.fill(' 2600410002 ');
  await app.press('Search');
  await expect(eobs).toHaveCount(1);
  await sandbox.fail({ kind: 'status', operation: 'eob.v1.download', status: 500 });
  await app.press(/^Download EOB/);
  await app.press('Accessible PDF');
  await app.sees('We couldn’t save your document');
  await sandbox.heal();
  // Trying again must remember the chosen form: the request checked below still asks for the
  // accessible one, although it was chosen only before the failure.
  await app.press('Try again');
  await app.closeDocument(/\.pdf$/);
  expect((await sandbox.requests('eob.v1.download')).at(-1)?.query.input).toContain('"accessibilityIndicator":true');

  // Emptying the field is enough to bring all EOBs back, without pressing Search.
  await field.fill('');
  await expect(app.byId(id('eobSummaryListHeader-count'))).toHaveText(all ?? '');
  await app.press('Filters');
  await app.press('Last 3 months');
  await app.press('Apply');
  // The same period changes the count once it is applied, which shows that the equal count earlier
  // was due to the missing Apply.
  await expect(app.byId(id('eobSummaryListHeader-count'))).not.toHaveText(all ?? '');
  await app.tab('Monthly');
  await app.press(/monthly EOB/);
  await app.press('Standard PDF');
  await app.closeDocument(/\.pdf$/);
});

test('pharmacy statements are listed by the chosen period', async ({ app }) => {
  await app.signIn('maria.alvarez', '/claims/eob-center');
  await app.press('View statements');
  const months = app.byId(/^claims-statementDates-date-item-\d+$/);
  // Counting does not wait, so the first month has to be visible before the number is taken as a
  // baseline.
  await expect(months.first()).toBeVisible();
  const count = await months.count();
  await app.pressId(id('dateRangeFilter-date-range-dropdown'));
  await app.press('Last 36 months');
  // Choosing a longer period does not change the list yet. The button below does.
  await expect(months).toHaveCount(count);
  await app.press('Show the statements of this period');
  expect(await months.count()).toBeGreaterThan(count);
  await months.last().click();
  await app.press('Standard PDF');
  await app.closeDocument(/\.pdf$/);
});

test('a member consents to EOBs without paper', async ({ app }) => {
  await app.signIn('maria.alvarez', '/claims/eob-center');
  await app.pressId(id('goDigitalOffer-card.button'));
  // The acknowledgement comes before the consent, and after the consent the offer must be gone
  // from the page.
  await app.pressId(id('goDigitalOffer-dialog.acknowledgement'));
  await app.pressId(id('goDigitalOffer-dialog.accept'));
  await app.sees(/^Thank you\. From now on/);
  await app.press('Close');
  await expect(app.byId(id('goDigitalOffer-card.card'))).toHaveCount(0);
});

test('the financial summary can be had again after a failure', async ({ app, sandbox }) => {
  const operation = 'claims.v1.financialPlanSummary';
  // The failure is set before the sign-in because the landing already asks for the summary. There
  // it is left out without a message, while its own page explains the failure.
  await sandbox.fail({ kind: 'status', operation, status: 500 });
  await app.signIn('maria.alvarez', '/claims/landing');
  await app.sees('All claims');
  await app.doesNotSee(/^Total billed/);
  await app.link('/claims/financial-summary');
  await app.sees('We couldn’t load your financial summary');
  await app.press('contact us');
  // More than one screen title can be in the page at a time, so the last one is taken for the
  // screen on top.
  await expect(app.byId('app.screen.title').last()).toHaveText(/Contact/);
  await app.back();
  await sandbox.heal();
  // The page was left for the contact screen and returned to, and it still has to offer the retry.
  await app.press('Try again');
  await app.sees('How your share adds up');
  await app.press('View billing terms');
  await app.sees('Medical billing terms');
});

test('a sign-on or a configuration that fails can be tried again, and no claim outlives its member', async ({
  app,
  sandbox,
}) => {
  await sandbox.fail({ kind: 'status', operation: 'LUMENO_AUTHENTICATE', status: 500 });
  await app.signIn('maria.alvarez', '/claims/summary');
  await app.sees('Error Loading');
  // The sign-on is healed and the configuration made to fail before Retry is pressed. The two
  // failures thus come one after the other, each with a message and a button of its own.
  await sandbox.heal();
  await sandbox.fail({ kind: 'status', operation: 'claims.v1.microappConfiguration', status: 500 });
  await app.press('Retry');
  await app.sees('We couldn’t load this page');
  await sandbox.heal();
  await app.press('Try again');
  await expect(cards(app).first()).toContainText('Alvarez');

  await app.signOut();
  await app.logInAs('devon.pike');
  await app.isSignedIn();
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.press('All claims');
  await expect(cards(app).first()).toContainText('Pike');
  // The name is looked for after the next member's claims have appeared. Checked earlier, its
  // absence would prove nothing about claims kept from the member before.
  await app.doesNotSee(/Alvarez/);
});

test('after a switch to a child only the child’s claims are listed', async ({ app }) => {
  await app.signIn('tanya.brooks', '/claims/summary');
  // The parent's claims are loaded first, so that there is something that could wrongly remain
  // after the switch.
  await expect(cards(app).first()).toContainText('Tanya Brooks');
  await switchTo(app, 'Jaden Brooks');
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.press('All claims');
  await expect(cards(app).first()).toContainText('Jaden Brooks');
  await app.doesNotSee(/Tanya/);
});

test('of a thousand claims only those near the screen are drawn, and all can be exported', async ({ app }) => {
  await app.signIn('devon.pike', '/claims/summary');
  await app.sees('10 of 1000 claims');
  await search(app, '0');
  await app.press('Export');
  await app.closeDocument('claims.csv');
  await search(app, '');
  // Ten claims are shown at first and each press adds ten, so twelve presses give 10 + 12 * 10 =
  // 130.
  for (let count = 0; count < 12; count++) await app.press('Load more claims');
  await app.sees('130 of 1000 claims');
  // Although 130 claims are listed, fewer than 60 cards may be in the page, so cards far from the
  // screen have to be left out of it and not just hidden.
  expect(await app.page.getByTestId(/^claims-claimItemSummary-card-\d+$/).count()).toBeLessThan(60);
});

test('a wide window has the places of the claims beside them, and follows its size', async ({ app, page }) => {
  await app.signIn('maria.alvarez', '/claims/landing');
  // The window is widened after the landing has opened, so the layout has to change without a
  // reload.
  await page.setViewportSize({ width: 1280, height: 900 });
  const navigation = app.byId(id('claimsLayout-side-nav-container'));
  await expect(navigation).toBeVisible();
  await expect(app.byId('app.screen.back')).toHaveCount(0);
  await search(app, '2600410002');
  // In a wide window the claims are a table, and the terms open as a dialog over them.
  await expect(app.page.getByRole('table').first()).toContainText(/Total/);
  await app.press('View billing terms');
  await expect(app.page.getByRole('dialog')).toContainText('Medical billing terms');
  await app.press('Close');
  await navigation.getByText('Resources').click();
  await expect(app.text('Questions about a claim?')).toBeInViewport();

  await page.setViewportSize({ width: 390, height: 844 });
  // The navigation has to leave the page altogether, and the claim that was searched for is now
  // shown as a card, so the search outlives the change of layout.
  await expect(navigation).toHaveCount(0);
  await expect(card(app, '2600410002').getByTestId(id('claimSummaryCard-claim-summary-card'))).toBeVisible();

  await page.setViewportSize({ width: 1280, height: 900 });
  await app.link('/claims/eob-center');
  await app.press('View EOBs: Medical');
  await expect(app.byId(id('eobSummaryTable-table'))).toContainText('Maria Alvarez');
  await app.pressId(id('eobSummaryTable-download-button'));
  await app.press('Accessible PDF');
  await app.closeDocument(/\.pdf$/);
});

// Tells three situations apart: a member who has no claims, a list that cannot be read, and a
// submission in maintenance that must not get in the way of the claims.
test('without claims, during an outage and in maintenance the member is told so', async ({ app, sandbox }) => {
  await app.signIn('nora.lindqvist', '/claims/landing');
  await app.sees('You have no claims yet');
  await app.press('All claims');
  await app.sees('Claims appear here once your provider has sent them to us.');

  await sandbox.setFlags('maria.alvarez', { LUMENO_CLAIMS: true, 'claims.maintenance_claims_submission': true });
  await app.signOut();
  // The outage begins before the next member logs in, so the very first reading of the claims
  // fails.
  await sandbox.fail({ kind: 'status', operation: SUMMARY, status: 503 });
  await app.logInAs('maria.alvarez');
  await app.isSignedIn();
  await app.pressId('app.tab.CLAIMS_TAB');
  // The landing leads on without them.
  await app.sees('We couldn’t load your claims.');
  await app.press('All claims');
  await app.sees(/something went wrong|couldn’t/i);
  await sandbox.heal();
  await app.press('Try again');
  await expect(cards(app).first()).toBeVisible();
});

// Fills in each step with at least one wrong or withdrawn answer, then compares what was sent with
// the final answers. What was corrected, deleted or hidden on the way may not turn up in it.
test('a supplemental claim is written step by step, and sent as it was answered', async ({ app, sandbox }) => {
  const next = () => app.pressId('stepNavigationButtons-continue-button');
  const submit = () => app.pressId('stepNavigationButtons-submit-button');
  const answer = (question: string, text: string) => app.byId(question).fill(text);
  const submitted = app.byId('claims.viewOnlineClaims.claim');
  await app.signIn('maria.alvarez', '/claims/submitted');
  // The newest submission comes first. This number is replaced in that place by the new claim at
  // the end of the test.
  await expect(submitted.first()).toContainText('S7300031');
  await app.link('/claims/landing');
  await app.press('Submit a claim');
  await app.press('Start, Supplemental health');
  await app.press(/^Critical illness/);
  await app.press('Continue');

  await app.sees('Maria Alvarez (03/12/1984)');
  await app.press('Stroke');
  await answer('natureOfIllness', 'A stroke');
  // A finger would leave the cursor in the field.
  await app.byId('stepNavigationButtons-continue-button').press('Enter');
  // The unanswered question has to be scrolled into view and to take the focus, so that it is
  // noticed both by sight and by a screen reader.
  await expect(app.text('Please answer this question.').first()).toBeInViewport();
  await expect(app.page.locator(':focus')).toContainText('Please answer this question.');
  await answer('firstDateTreated', '03/08/2026');
  await app.pressId('isFirstClaim-YES');
  // The date before it must not be sent in place of one that is wrong.
  await answer('firstDateTreated', '02/30/2026');
  await next();
  await app.sees('This date does not exist.');
  // This is the third date given, and it is the one that has to be sent, as 2026-03-09.
  await answer('firstDateTreated', '03/09/2026');
  await next();

  // Two providers are added and the second is deleted, so exactly one must remain in what is sent.
  for (const name of ['Dr. Ito', 'Dr. Wrong']) {
    await app.press('Add a provider');
    await answer('providerName', name);
    await answer('treatmentDate', '03/09/2026');
    await app.press('Add');
  }
  await app.press('Delete, Dr. Wrong');
  await next();

  await app.pressId('isCurrentlyEmployed-YES');
  await answer('hoursWorked', '20');
  // Yes brings up a question about the other plan, and No must take it away again, or it could
  // hold up the step.
  await app.pressId('hasOtherPolicy-YES');
  await app.sees('Name of the other plan');
  await app.pressId('hasOtherPolicy-NO');
  await app.doesNotSee('Name of the other plan');
  // Its ten digits would be somebody else's number.
  await answer('primaryPhone', '+45 12 34 56 78');
  await next();
  // With its country code this number has ten digits as well, so counting digits is not enough to
  // accept it.
  await app.sees('Enter a phone number with ten digits.');
  // As a phone fills it in.
  await answer('primaryPhone', '+1 (212) 555-0100');
  // Eleven digits are accepted here, because the leading 1 is the country code and ten remain
  // without it.
  await next();

  await app.press('Select files');
  await pickFile(app, () => app.press('Choose a document'), { name: 'bill.pdf', size: 100 });
  await submit();
  await app.sees('Confirm this to send your claim.');
  await app.pressId('attested');
  // What was confirmed are the answers as they stood then.
  await app.press('Back to the previous step');
  await answer('hoursWorked', '24');
  await next();
  // Changing the hours from 20 to 24 withdraws the confirmation, so it has to be given again
  // before the claim can be sent.
  await expect(app.control('What I have entered is true.')).not.toBeChecked();
  await app.pressId('attested');

  await sandbox.fail({ kind: 'status', operation: SUBMIT, status: 500 });
  await submit();
  await app.sees(/^We couldn’t send your claim/);
  // The chosen file has to survive the failure, as the claim is sent again without picking it
  // anew.
  await app.sees('bill.pdf');
  await sandbox.heal();
  // A double click stands for an impatient member and may send the claim once only.
  await app.byId('stepNavigationButtons-submit-button').dblclick();
  await app.sees('We have received your claim.');

  // The first request is the one that failed and the second is the claim. Anything after that
  // would come from the double click, so the rest must be empty.
  const [, sent, ...more] = await sandbox.requests(SUBMIT);
  expect(more).toEqual([]);
  // The answers travel as JSON text beside the file, so the shape is checked here and the text is
  // parsed in a second step.
  const { data, file } = z.object({ data: z.string(), file: z.object({ name: z.string() }) }).parse(sent?.body);
  expect(file.name).toBe('bill.pdf');
  // Further fields are allowed in the objects, but arrays have to match in length. The empty
  // facility list and the single provider are therefore exact. The hours typed as text have to
  // arrive as the number 24.
  expect(JSON.parse(data)).toMatchObject({
    condition: [{ category: 'Heart and circulation', subCategory: { coding: [{ display: 'Stroke' }] } }],
    encounter: { actualPeriod: { start: '2026-03-09' }, serviceType: { text: 'Critical Illness' } },
    facility: [],
    patient: { supportingInfo: { employed: true, selfAttested: true, workHours: 24 } },
    serviceProvider: [{ professionalName: { text: 'Dr. Ito' } }],
  });

  await app.press('View submitted claims');
  await expect(submitted.first()).toContainText('S7300100');
  await app.back();
  await app.press('Submit another claim');
  await app.sees('What would you like to claim?');
  // Not to the claim that was sent.
  await app.back();
  await app.sees('All claims');
});

// Sends a claim twice and leaves it each time before the answer is there. The first answer is a
// failure that arrives while another claim is being written, the second a success.
test('a supplemental claim may be left while it is sent: it says that it was, or comes back as it was filled in', async ({
  app,
  sandbox,
}) => {
  const item = [{ linkId: 'note', text: 'What happened?', type: 'string' }];
  // A questionnaire with a single question replaces the long one, so that one field is enough to
  // tell the two claims apart.
  await sandbox.answer('submission.v1.getQuestionnaire', { result: { data: { questionnaire: [{ item }] } } });
  const note = app.byId('note');
  const submit = () => app.pressId('stepNavigationButtons-submit-button');
  const beginAnother = async () => {
    await app.back();
    await app.press('Continue');
    await note.fill('A fall');
  };
  await app.signIn('maria.alvarez', '/claims/submission-questionnaire');
  await app.press('Start, Supplemental health');
  await app.press(/^Critical illness/);
  await app.press('Continue');
  await note.fill('A stroke');
  // The failure is used up by one request, so the second attempt succeeds without healing the
  // sandbox.
  await sandbox.fail({ kind: 'status', operation: SUBMIT, status: 500, times: 1 });
  await leaveWhileWaitingFor(app, `*${SUBMIT}*`, submit, beginAnother);
  await app.sees(/^We couldn’t send your claim/);
  // The other claim was written last, yet the failed one must come back with its own answer.
  await expect(note).toHaveValue('A stroke');
  await app.back();
  // Leaving is asked about, and staying keeps the claim so that it can be sent again.
  await app.press('Keep going');

  await leaveWhileWaitingFor(app, `*${SUBMIT}*`, submit);
  await app.sees('We have received your claim.');
  await app.press('Submit another claim');
  // The other claim was only half filled when the failed one came back. It must still be there
  // after that one has been sent.
  await expect(note).toHaveValue('A fall');
});

test('a half-filled supplemental claim is asked about before it is left, and an untouched one is not', async ({
  app,
}) => {
  const illness = app.byId('natureOfIllness');
  await app.signIn('maria.alvarez', '/claims/submission-questionnaire');
  const open = async () => {
    await app.press('Start, Supplemental health');
    await app.press(/^Critical illness/);
    await app.press('Continue');
    // The form has to be open before the test goes back, otherwise it would leave a different
    // screen.
    await illness.waitFor();
  };
  await open();
  await app.back();
  // Continue can be pressed right away because nothing was asked: the untouched form was left and
  // is now opened again.
  await app.press('Continue');
  await illness.fill('A stroke');
  await app.back();
  await app.press('Keep going');
  await expect(illness).toHaveValue('A stroke');
  // Switching tabs leaves the form as well, so it has to ask the same question as the back button.
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.press('Discard');
  await expect(illness).toHaveCount(0);
});

test('a half-filled supplemental claim can be gone back to from a list of claims, and outlasts another that is sent', async ({
  app,
  sandbox,
}) => {
  const item = [{ linkId: 'note', text: 'What happened?', type: 'string' }];
  await sandbox.answer('submission.v1.getQuestionnaire', { result: { data: { questionnaire: [{ item }] } } });
  // Two forms with the same field can be in the page at once when a second claim is begun over the
  // first. Only the visible one is meant.
  const note = app.byId('note').filter({ visible: true });
  const submit = () => app.pressId('stepNavigationButtons-submit-button');
  const begin = async (text: string) => {
    await app.press('Submit a claim');
    await app.press('Start, Supplemental health');
    await app.press(/^Critical illness/);
    await app.press('Continue');
    await note.fill(text);
  };
  await app.signIn('maria.alvarez', '/claims/landing');
  await begin('A stroke');
  // The connection is dropped without an answer, unlike a status of 500. The app cannot know
  // whether the claim arrived, so it has to say that and point to the submitted claims.
  await sandbox.fail({ kind: 'drop', operation: SUBMIT, times: 1 });
  await submit();
  await app.sees(/^We can’t tell whether it reached us/);
  await app.press('Claims you submitted');
  await expect(app.byId('claims.viewOnlineClaims.claim').first()).toBeVisible();
  await app.back();
  await expect(note).toHaveValue('A stroke');

  await app.menu('Claims');
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.press('Keep going');
  await begin('A fall');
  await submit();
  await app.sees('We have received your claim.');
  // Goes back until the field of the first claim is on the screen, so the test does not depend on
  // how many screens lie between.
  while (!(await note.isVisible())) await app.back();
  await expect(note).toHaveValue('A stroke');
});

// The way into the submission stays on the landing and leads to a notice, while the list of claims
// works as usual.
test('maintenance of the submission leaves the claims as they are', async ({ app, sandbox }) => {
  await sandbox.setFlags('maria.alvarez', { 'claims.maintenance_claims_submission': true });
  await app.signIn('maria.alvarez', '/claims/landing');
  await app.press('Submit a claim');
  await app.sees('Down for maintenance');
  await app.back();
  await app.press('All claims');
  await expect(cards(app).first()).toBeVisible();
});
