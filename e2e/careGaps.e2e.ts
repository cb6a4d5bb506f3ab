/*
 * Follows care gap suggestions from a short link through the landing and its tabs. The single test
 * is one chain in which later steps rely on earlier ones: the card archived on the landing must
 * turn up under Archived, and what is answered in the tabs must leave the landing empty.
 */
import { DateTime } from 'luxon';

import { expect, test } from './support/test';

test('a short link opens the care gaps, and an archived one moves to its tab with its date', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', '/short/cg');
  const card = app.byId('careGap.card.home-delivery');
  await card.getByRole('button', { name: 'Archive' }).click();
  await expect(card).toHaveCount(0);
  expect((await sandbox.requests('CARE_GAP_UPDATE_MESSAGE')).map(({ body }) => body)).toMatchObject([
    { actionTaken: 'Archived', fdbkResponseId: '3', messageId: 'home-delivery', ruleID: 'R4102' },
  ]);

  await app.press('Manage All');
  await app.tab('Archived');
  await expect(app.byId('careGap.tabs.row.home-delivery')).toContainText(
    `Archived: ${DateTime.now().toFormat('MM/dd/yyyy')}`,
  );

  // What is answered in the tabs leaves the landing too.
  await app.tab('Available');
  await app.pressId('careGap.tabs.row.flu-shot');
  await app.press('See my checklist');
  await app.sees('Your Checklist');
  await app.back();
  await expect(app.byId('careGap.tabs.row.hearing-test')).toBeVisible();
  await app.back();
  await app.sees('You’re all caught up');

  await app.press('Manage All');
  const row = app.byId('careGap.tabs.row.hearing-test');
  // Source and target are the same row, so this is a swipe of 280 pixels to the left, made before
  // the archive button is pressed.
  await row.dragTo(row, { sourcePosition: { x: 300, y: 20 }, steps: 10, targetPosition: { x: 20, y: 20 } });
  await app.press('Archive, Have your hearing checked');
  await app.sees('New and saved suggestions will show here.');
});
