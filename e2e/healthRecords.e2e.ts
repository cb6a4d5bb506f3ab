/*
 * Tests the health records: the landing page, long lists, favourites, downloads and the family
 * record. Members differ in which operations serve their records and in whether the family record
 * is a web page, so some tests run over a table of cases. Failures are mostly set for one request,
 * right before the step that causes it, and the step is then repeated. Where movement or stacked
 * pages matter, settle is awaited between steps.
 */
import type { Page } from '@playwright/test';

import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

/** Records are parted by their test id, so that a page can be counted. */
const countOf = (app: App, kind: string) => app.byId(`myHealthRecords.${kind}`).count();

/**
 * Escape closes only the topmost layer. Waiting before it lets that layer finish opening, and
 * waiting after it lets a second call reach the layer beneath.
 */
const closeTop = async (page: Page) => {
  await settle(page);
  await page.keyboard.press('Escape');
  await settle(page);
};

test('the landing leads to every list, and its banner to the health pass', async ({ app }) => {
  await app.signIn('maria.alvarez', '/myhealthrecords');
  // Cards and records have different ids, for example labResults and labReport, so each pair names
  // both. As const keeps them as exact pairs.
  for (const [card, record] of [
    ['labResults', 'labReport'],
    ['healthConditions', 'condition'],
    ['medications', 'medication'],
    ['immunizations', 'immunization'],
  ] as const) {
    await app.pressId(`myHealthRecords.landing.${card}`);
    // Ten is the size of the first page, whichever list is opened.
    await expect(app.byId(`myHealthRecords.${record}`)).toHaveCount(10);
    await app.back();
  }

  await app.pressId('myHealthRecords.healthPassBanner.textLink');
  await app.pressId('healthPass.welcomeDrawer.next');
  await app.link('/myhealthrecords');
  const banner = app.byId('myHealthRecords.healthPassBanner');
  await banner.getByTestId('alert.dismiss').click();
  await expect(banner).toHaveCount(0);
  await app.pressId('myHealthRecords.landing.medications');
  await app.back();
  // The landing must be back before the banner is counted, otherwise its absence would prove
  // nothing.
  await expect(app.byId('myHealthRecords.landing.medications')).toBeVisible();
  await expect(banner).toHaveCount(0);
  // Dismissal holds while the landing stays open, even across a visit to a list. Leaving it and
  // opening it anew brings the banner back.
  await app.back();
  await app.link('/myhealthrecords');
  await expect(banner).toBeVisible();
});

// The same kind of record comes from a different operation depending on the member, so the table
// names the one that has to fail in each case.
for (const [member, lists] of Object.entries({
  'maria.alvarez': {
    condition: 'GET_MEDICAL_CONDITIONS',
    immunization: 'immunizations',
    medication: 'GET_MHR_MEDICATIONS',
  },
  'tanya.brooks': { condition: 'conditions', immunization: 'immunizations', medication: 'medicationDispenses' },
})) {
  test(`${member}’s records load page by page, also after a page has failed`, async ({ app, sandbox }) => {
    await app.signIn(member, '/myhealthrecords');
    const cards = { condition: 'healthConditions', immunization: 'immunizations', medication: 'medications' };
    for (const [record, operation] of Object.entries(lists)) {
      const records = app.byId(`myHealthRecords.${record}`);
      // Object.entries gives its keys as plain strings, hence the cast before looking up the card.
      await app.pressId(`myHealthRecords.landing.${cards[record as keyof typeof cards]}`);
      await expect(records).toHaveCount(10);
      const first = await records.first().textContent();

      // The first page has already loaded, so the failure meets the request for the second.
      await sandbox.fail({ kind: 'status', operation, status: 500, times: 1 });
      await app.pressId('paginationLoader.loadMore');
      await expect(app.byId('widgetError.retry')).toBeVisible();
      // A failed page must not take away the ten records already shown.
      await expect(records).toHaveCount(10);
      await app.pressId('widgetError.retry');
      await expect(records).toHaveCount(20);
      await app.pressId('paginationLoader.loadMore');
      // The pages hold 10, 10 and 4 records, and after 24 the button for more has to go.
      await expect(records).toHaveCount(24);
      await expect(app.byId('paginationLoader.loadMore')).toHaveCount(0);
      // Further pages are added at the end, so the first record must be the same as before the
      // failure and the retry.
      expect(await records.first().textContent()).toBe(first);
      await app.back();
    }

    await app.pressId('myHealthRecords.landing.healthConditions');
    await app.press('Details about Priya Raman');
    await app.press(/^\(800\) 555-/);
    // Both ways of opening a phone number are accepted. The number itself is stripped to digits,
    // so "(800) 555-" becomes "800555".
    await app.sees(/A phone would now open tel(prompt)?:800555/);
  });
}

test('of a thousand records only those near the screen are drawn, and each keeps its place', async ({
  app,
  page,
  sandbox,
}) => {
  // Each entry is dated one day before the previous one, because a negative day counts backwards.
  // The name varies with the index modulo 4: index 5 gives "Condition 6" with the extra words
  // once, index 7 gives "Condition 8" with them three times.
  const entries = Array.from({ length: 1000 }, (_unused, index) => ({
    date: new Date(Date.UTC(2025, 0, -index)).toISOString(),
    id: `condition-${index}`,
    // Rows of several heights.
    name: `Condition ${index + 1}${' of many words'.repeat(index % 4)}`,
  }));
  // There is no next page, so all thousand arrive at once and only drawing is put to the test.
  await sandbox.answer('GET_MEDICAL_CONDITIONS', { data: { conditions: { entries, meta: { next: null } } } });
  await app.signIn('maria.alvarez', '/myhealthrecords');
  await app.pressId('myHealthRecords.landing.healthConditions');

  const records = app.byId('myHealthRecords.condition');
  // The word boundary keeps the search for record 1 from also finding 10 or 1000.
  const record = (number: number) => records.getByText(new RegExp(`^Condition ${number}\\b`));
  // Rounding evens out fractions of a pixel between two measurements.
  const top = async (number: number) => Math.round((await record(number).boundingBox())?.y ?? NaN);
  // The wheel scrolls whatever is under the mouse, so the mouse has to be over the list.
  await records.first().hover();
  // Eight turns of 1200 pixels make 9600 in all. The count is checked after each one, because
  // undrawn rows must be dropped along the way and not just at the end.
  for (let step = 0; step < 8; step++) {
    await page.mouse.wheel(0, 1200);
    await settle(page);
    expect(await records.count()).toBeLessThan(60);
  }
  // Takes the first record whose top lies below a third of the window, which leaves out rows drawn
  // above the visible part.
  const inView = await records.evaluateAll(
    (all) => all.find((at) => at.getBoundingClientRect().top > innerHeight / 3)?.textContent,
  );
  const reading = Number(inView?.match(/\d+/)?.[0]);
  // This shows that the list has really moved. It also stops the test if no number was read, since
  // NaN is not greater than 50.
  expect(reading).toBeGreaterThan(50);
  const readingAt = await top(reading);

  await app.pressId('app.chatEntry');
  await settle(page);
  await app.back();
  // The position may take a moment to be restored after coming back, so it is measured until it
  // fits.
  await expect.poll(() => top(reading)).toBe(readingAt);

  // Pressing the chat button moved the mouse away, and it has to return to the list before
  // scrolling.
  await record(reading).hover();
  // Half of the 9600 pixels scrolled before, so the top is not reached and the way back has the
  // same length. Rows drawn anew must take up the same height, or the record would end up
  // elsewhere.
  await page.mouse.wheel(0, -4800);
  await settle(page);
  await page.mouse.wheel(0, 4800);
  await settle(page);
  expect(await top(reading)).toBe(readingAt);

  // Far more than the list needs at up to 500 pixels a row, so the scrolling stops at the end, and
  // later at the start.
  await page.mouse.wheel(0, 500_000);
  await expect(record(1000)).toBeInViewport();
  await page.mouse.wheel(0, -500_000);
  await expect(record(1)).toBeInViewport();
});

test('a favorite comes from the list or the history, outlasts a restart and can go again', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', '/myhealthrecords');
  await app.pressId('myHealthRecords.viewDetails');
  await expect(app.control('Lipid panel Details').first()).toHaveAttribute('aria-expanded', 'true');
  await expect(app.control('Thyroid panel Details').first()).toHaveAttribute('aria-expanded', 'false');

  // Only the first attempt to add fails. The message is closed with "OK", and the whole way is
  // gone again.
  await sandbox.fail({ kind: 'status', operation: 'updatePreference', status: 500, times: 1 });
  await app.press('Add Total cholesterol to your favorites');
  await app.press('Add to favorites');
  await app.press('OK');
  await app.press('Add Total cholesterol to your favorites');
  await app.press('Add to favorites');
  await app.sees('Added to your favorites');
  await closeTop(page);
  // The same control now offers removal, so the list has taken note of the new favourite.
  await expect(app.control('Remove Total cholesterol from your favorites')).toBeVisible();
  // The panel opened earlier must still be open, as adding a favourite may not reset the list
  // underneath.
  await expect(app.control('Lipid panel Details').first()).toHaveAttribute('aria-expanded', 'true');

  await app.press('Show HDL cholesterol over time');
  await app.press('Add HDL cholesterol to your favorites');
  await app.press('Add to favorites');
  await app.sees('You’ll find HDL cholesterol in the Favorites tab.');
  // Two layers are open, the confirmation and the history below it, and each needs its own call.
  await closeTop(page);
  await closeTop(page);

  await app.signIn('maria.alvarez', '/myhealthrecords');
  await app.pressId('myHealthRecords.landing.labResults');
  await app.pressId('myHealthRecords.tab.FAVORITES');
  await app.sees(/^204 mg\/dL on/);
  // The failed removal leaves the favourite in place, where it can be removed again.
  await sandbox.fail({ kind: 'status', operation: 'deletePreference', status: 500, times: 1 });
  await app.press('Remove Total cholesterol');
  await app.press('OK');
  await app.press('Remove Total cholesterol');
  // The other favourite must still be there once the first has gone.
  await app.sees(/^52 mg\/dL on/);
  await app.press('Remove HDL cholesterol');
  await expect(app.byId('myHealthRecords.noFavorites')).toBeVisible();
});

test('a download holds the chosen records of the chosen member, and a failure keeps the form', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', '/myhealthrecords');
  await app.press('Daniel Alvarez');
  await app.pressId('myHealthRecords.landing.shareButton');
  await app.pressId('myHealthRecords.landing.downloadRecords');
  // All four kinds are chosen at the start, so these two presses take kinds out. The first two
  // requests below therefore hold only conditions and medications.
  await app.press('Lab results');
  await app.press('Immunizations and vaccines');
  await sandbox.fail({ kind: 'status', operation: 'GET_HEALTH_RECORDS', status: 500, times: 1 });
  await app.pressId('myHealthRecords.download.submit');
  await app.sees('We couldn’t download your records. Please try again.');
  // Nothing is chosen again before this press, so the second request shows what the form kept
  // after the failure.
  await app.pressId('myHealthRecords.download.submit');
  await app.closeDocument('Daniel Alvarez Health records.pdf');

  await app.pressId('myHealthRecords.landing.shareButton');
  await app.pressId('myHealthRecords.landing.downloadRecords');
  await app.press(/^Choose dates/);
  // Asking for a range without having picked its dates would be incomplete, so the button stays
  // off until start and end are set.
  await expect(app.byId('myHealthRecords.download.submit')).toBeDisabled();
  for (const field of ['start', 'end']) {
    await app.pressId(`myHealthRecords.download.${field}`);
    await settle(page);
    // The picker may hold days that are hidden or can't be chosen. The first one that is visible
    // and enabled will do for either end.
    await app
      .byId(/^datePicker\.day/)
      .locator('visible=true')
      .and(page.locator(':not([aria-disabled="true"])'))
      .first()
      .click();
    await app.press(/Select date$/);
  }
  await app.pressId('myHealthRecords.download.submit');
  await app.closeDocument('Daniel Alvarez Health records.pdf');

  // The failed attempt is recorded too, which makes three requests. The third has all four kinds
  // again, because reopening the form starts with everything chosen, and each is for the member
  // picked on the landing page.
  const bodies = (await sandbox.requests('GET_HEALTH_RECORDS')).map(({ body }) => body);
  expect(bodies).toMatchObject([
    { include: ['CONDITIONS', 'MEDICATIONS'], mcid: 'c1002' },
    { include: ['CONDITIONS', 'MEDICATIONS'], mcid: 'c1002' },
    { include: ['CONDITIONS', 'IMMUNIZATIONS', 'LABRESULTS', 'MEDICATIONS'], mcid: 'c1002' },
  ]);
});

test('the family record leads to the outside app and to a report', async ({ app, page, sandbox }) => {
  await app.signIn('tanya.brooks');
  await app.menu('My Family Health Record');
  // The wait has to begin before the press, or a popup that opens quickly would be missed.
  const [outside] = await Promise.all([page.waitForEvent('popup'), app.press(/^Open the family records app/)]);
  expect(outside.url()).toContain('family-records.example/app');
  await outside.close();

  await app.press('Download as PDF');
  await sandbox.fail({ kind: 'status', operation: 'GET_MY_FHR_REPORTS', status: 500, times: 1 });
  await app.pressId('myfhr.download.icon');
  await expect(app.byId('myFhr.downloadReport.errorMessage')).toBeVisible();
  // The system's back closes the error, after which the same icon starts a second attempt that
  // succeeds.
  await app.systemBack();
  await app.pressId('myfhr.download.icon');
  await app.closeDocument(/^Tanya_Brooks_MyFHR_/);
  await expect(app.byId('myFhr.downloadReport.errorMessage')).toHaveCount(0);
});

test('where the family record is a web page, that shows instead', async ({ app, page }) => {
  await app.signIn('walter.brandt', '/healthrecords');
  // More than one iframe may be present, and the page sought is in the last.
  await expect(
    page.frameLocator('iframe').last().getByText('family health record', { exact: false }).first(),
  ).toBeVisible();
  await app.doesNotSee('Download as PDF');
});

for (const [language, text] of [
  ['EN', 'No records yet'],
  ['ES', 'Aún no hay datos'],
] as const) {
  test(`a member without records is told so in each list (${language})`, async ({ app }) => {
    // The language has to be set before signing in, so that the app starts in it.
    app.language = language;
    await app.signIn('nora.lindqvist', '/myhealthrecords');
    for (const card of ['labResults', 'healthConditions', 'medications', 'immunizations']) {
      await app.pressId(`myHealthRecords.landing.${card}`);
      await app.sees(text);
      // A plain count does not wait, so the text is awaited first. Exactly one message may be
      // shown in each list.
      expect(await countOf(app, 'noData')).toBe(1);
      await app.back();
    }
  });
}
