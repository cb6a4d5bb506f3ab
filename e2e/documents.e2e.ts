/*
 * Follows documents from their lists to the opened file: letters, plan documents, tax forms and
 * notices. Lists are narrowed by a filter, a press opens or downloads a file, and the test then
 * closes it by its expected name, which shows that the right one came. Coming back to a list
 * proves that a read mark or a delivery choice was kept. On Android the request made by the
 * browser is watched as well.
 */
import type { Request } from '@playwright/test';

import { settle } from './support/activity';
import { expect, test } from './support/test';

test('a member filters her letters and opens one, which turns read and leaves the count', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.menu('Documents');
  await app.press(/General Letters.*2 new/i);
  const letters = app.byId('documents.letter');
  await expect(letters).toHaveCount(5);

  await app.press('Filter');
  await app.press('Last 3 months');
  await app.press('Plan updates');
  await app.press('Apply');
  // One of the five letters passes both filters. The badge follows the title without a space,
  // hence "ConfirmationNew".
  await expect(letters).toHaveText([/Renewal ConfirmationNew/]);

  await app.press('View letter');
  await app.closeDocument('Renewal Confirmation.pdf');
  await expect(letters).not.toContainText('New');

  await app.back();
  await app.press(/General Letters.*1 new/i);
  // Describes whichever letter still has the badge and is looked up anew at each use, so it
  // matches nothing once that letter has been read.
  const childsLetter = letters.filter({ has: app.page.getByText('New', { exact: true }) });
  await expect(childsLetter).toHaveText([/Provider Leaving Network/]);
  await childsLetter.getByText('View letter').click();
  await app.closeDocument('Provider Leaving Network.pdf');
  await expect(childsLetter).toHaveCount(0);

  await app.back();
  await app.press('Plan Documents');
  await app.press('Summary of Benefits');
  await app.closeDocument(/^Summary of Benefits.*\.pdf$/);
});

test('Android, whose web view shows no PDF, hands it to the browser, or fetches it where it takes the session', async ({
  app,
  page,
  sandbox,
}) => {
  const outside = { documentKey: 'https://www.elsewhere.example/plan.pdf', documentType: 'SBC', linkName: 'Elsewhere' };
  // Replaces the plan documents with one on another host, and has to be in place before the page
  // asks for them.
  await sandbox.answer('GET_PLAN_DOCUMENTS', { topics: [{ documents: [outside], topic: 'Your Plan' }] });
  await app.simulate({ os: 'android' });
  await app.signIn('devon.pike', '/documents');
  await app.press('Plan Documents');
  // Looks at the end of the address, so it matches the document both at its own host and where the
  // host is part of a longer path.
  const isDocument = (request: Request) => request.url().endsWith('/www.elsewhere.example/plan.pdf');
  // Listening starts before the press and covers the whole context, since the request may come
  // from a new browser page.
  const opened = page.context().waitForEvent('request', isDocument);
  await app.press('Elsewhere');
  await opened;
  await app.sees('This document opens in another app');
  await app.press('Close');

  await app.link(`/contactus?uri=${encodeURIComponent('https://www.tavrin.example/documents/member-guide.pdf')}`);
  await app.closeDocument('member-guide.pdf');
  await app.sees('This document opens in another app');

  // Filled from here on, so the first opening does not count. Going to the chat and back must not
  // open the document again.
  const openedAgain: string[] = [];
  page.on('request', (request) => request.url().includes('member-guide') && openedAgain.push(request.url()));
  await app.press('Chat with us');
  await app.sees('I’m your virtual assistant');
  await app.systemBack();
  await app.sees('This document opens in another app');
  await settle(page);
  expect(openedAgain).toEqual([]);
});

test('both versions of a tax form download, and the delivery choice is kept', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', '/documents');
  await app.press('Tax Documents');
  for (const version of ['Accessible PDF', 'Standard PDF']) {
    await app.press(version);
    await app.closeDocument(/1095-B \d{4}\.pdf/);
  }
  const downloads = await sandbox.requests('GET_DOWNLOAD_PDF_DOCUMENTS');
  // The order follows the loop: the accessible version was asked for first, then the standard one.
  expect(downloads.map(({ query }) => query.accessibilityIndicator)).toEqual(['true', 'false']);

  await app.press('Choose how you get these forms');
  await expect(app.control('Postal mail')).toBeChecked();
  await app.press('Email');
  await app.press('Apply');
  await app.doesNotSee('Delivery preference');

  // Leaves the page and opens the choice afresh, so the checked box is not just what was pressed a
  // moment ago.
  await app.back();
  await app.press('Tax Documents');
  await app.press('Choose how you get these forms');
  await expect(app.control('Email')).toBeChecked();
});

test('notices are filtered by period, and a failed download says so', async ({ app, sandbox }) => {
  await app.signIn('tanya.brooks', '/documents');
  await app.press('Notices of Action');
  await expect(app.byId('documents.notice')).toHaveCount(5);

  await app.press('Filter');
  await app.press('Last 6 months');
  await app.press('Apply');
  await expect(app.byId('documents.notice')).toHaveCount(3);

  // Fails one download; the same notice must open at the second press.
  await sandbox.fail({ kind: 'status', operation: 'GET_MEMBER_NOTICE_DOCUMENT', status: 503, times: 1 });
  await app.press('View notice');
  await app.sees("We couldn't open this document");

  await app.press('View notice');
  await app.closeDocument('Notice of Action.pdf');
});
