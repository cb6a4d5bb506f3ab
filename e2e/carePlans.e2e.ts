/*
 * Exercises care plans and the booking of calls with a pharmacist, through the screen and through
 * the requests that the sandbox has recorded. The plan tests walk the steps in order, make single
 * requests fail and check that a finished step stays finished. The booking tests pick a slot, book
 * it and move it, then count the operations sent, because a double booking would not show on the
 * screen. Sandbox faults are set just before the press that runs into them, so their order within
 * a test matters.
 */
import { DateTime } from 'luxon';

import { settle } from './support/activity';
import type { App } from './support/App';
import { loseAnswer } from './support/lateAnswer';
import { expect, test } from './support/test';

/**
 * Finds the slots afresh on each call by the start of their test id. The pattern is open at its
 * end, so tests choose among the matches by position.
 */
const slots = (app: App) => app.byId(/^engagement\.consultations\.slot/);
const BOOK = 'engagement.consultations.book';
const DONE = 'engagement.carePlans.done';
/**
 * The order counts: the first test opens index 0 by itself, loops over the rest and expects the
 * plan to end with index 2.
 */
const STEPS = [
  'Prepare for your follow-up visit',
  'Take your medicines as planned',
  'Keep an eye on your blood pressure',
];

test('a plan leads from its card over an article and its links to "Done", which stays done', async ({
  app,
  sandbox,
}) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.press(/^View Plan for/);
  await app.pressId('engagement.carePlans.start');
  await app.press(/^Prepare for your follow-up/);

  // Another article is not the step's, and leads back to it.
  await app.press('Take your medicines on time');
  await expect(app.page.getByRole('heading', { name: 'Take your medicines on time' })).toBeVisible();
  await expect(app.byId(DONE)).toBeHidden();
  await app.press('What our partner writes about it');
  await app.byId('webViewContainer').waitFor();
  await app.systemBack();
  await app.back();
  await expect(app.page.getByRole('heading', { name: STEPS[0] })).toBeVisible();

  // The fault covers one request. The first press fails and must leave the button usable, so that
  // the second press can save the step.
  await sandbox.fail({ kind: 'status', operation: 'careplanControllerCarePlanUpdate', status: 500, times: 1 });
  await app.pressId(DONE);
  await app.sees(/couldn’t save that you are done/);
  await app.pressId(DONE);
  await expect(app.byId('engagement.carePlans.completed')).toBeDisabled();
  await app.back();
  await expect(app.control(`${STEPS[0]}, Completed`)).toBeVisible();

  for (const step of STEPS.slice(1)) {
    await app.press(step);
    await app.pressId(DONE);
    // Finishing the last step brings up the congratulation instead of the disabled button, so only
    // the middle step is checked here and left by the way back.
    if (step !== STEPS[2]) {
      await expect(app.byId('engagement.carePlans.completed')).toBeVisible();
      await app.back();
    }
  }
  await app.sees('Great Job!');
  await app.press('Care Plans');
  await expect(app.control(/, Completed$/)).toHaveCount(3);
  await app.back();
  // A count of zero would also hold on a dashboard that is still loading, so the page settles
  // before the card is declared gone.
  await settle(app.page);
  await expect(app.control(/^View Plan for/)).toHaveCount(0);
  await app.link('/engagement/carePlans/goals');
  await expect(app.control(/, Completed$/)).toHaveCount(3);
});

test('a plan or an article that fails to load is asked for again', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.press(/^View Plan for/);
  // Set after the dashboard is open and for one request only, so that opening the plan fails and
  // Try Again gets a proper answer. The article below is treated the same way.
  await sandbox.fail({ kind: 'status', operation: 'careplanControllerEligibleCareplan', status: 500, times: 1 });
  await app.pressId('engagement.carePlans.start');
  await app.sees("Couldn't load Care Plans");
  await app.press('Try Again');
  await sandbox.fail({ kind: 'status', operation: 'contentHubControllerGetItem', status: 500, times: 1 });
  // The fallback is there for the type checker, to which an indexed element may be undefined; the
  // list does have a first entry.
  await app.press(STEPS[0] ?? '');
  await app.press('Try Again');
  await app.sees('What you can do');

  // A link that names no article leads to all that the care manager has sent.
  await app.link('/engagement/healthNews/careManagerArticle');
  await app.press('After your hospital stay');
  await app.sees('What you can do');

  // The step that shows the same article lies beneath, and leaves the focus to what is read.
  await app.link('/engagement/healthNews/careManagerArticle?topicId=care-manager-2');
  await app.press('Take your medicines on time');
  await expect(app.page.locator(':focus')).toContainText('Ask for a refill a week before you run out');
});

test('a representative reads the plan and the free times, and changes nothing', async ({ app, sandbox }) => {
  await app.signIn('grace.whitlock', '/engagement/carePlans/goals');
  await app.press(STEPS[0] ?? '');
  await expect(app.byId(DONE)).toBeDisabled();
  await app.link('/pharmacy/consultation');
  await slots(app).first().click();
  await expect(app.byId(BOOK)).toBeDisabled();
  await settle(app.page);
  // One request can carry several operations, so they are flattened into a single list of names
  // before any are looked for.
  const operations = (await sandbox.requests()).flatMap((request) => request.operations);
  // Finding the slot query proves that operations were recorded at all; without it, the empty list
  // expected next could pass for the wrong reason.
  expect(operations).toContain('slotControllerSlot');
  expect(operations.filter((name) => /Update|Book/.test(name))).toEqual([]);
});

/** The third working day from tomorrow on has no times left. */
async function openFullDay(app: App) {
  const today = DateTime.now();
  const days = Array.from({ length: 7 }, (_, index) => today.plus({ days: index + 1 }));
  // Luxon counts Monday as 1, so below 6 means Monday to Friday. On a Thursday the seven days run
  // from Friday to the next Thursday; the working days start with Friday, Monday and Tuesday, and
  // index 2 gives Tuesday. Seven days in a row hold five working days, so the index is there
  // whatever today is.
  const full = days.filter(({ weekday }) => weekday < 6)[2]?.toISODate() ?? '';
  const day = app.byId(`datePicker.day.${full}`);
  // The day may lie beyond the dates in view, in which case the picker has to be moved on before
  // it can be clicked.
  if (!(await day.isVisible())) await app.press('Later dates');
  await day.click();
}

test('a call with a pharmacist is booked, shows as booked and is moved', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.press(/^Schedule a call now/);
  await expect(slots(app)).toHaveCount(6);
  const firstDay = app.byId(/^datePicker\.day/).and(app.page.locator('[aria-checked="true"]'));
  // The test id is kept because the checked state moves to another day below; the locator would
  // then find that day instead of this one.
  const openDay = (await firstDay.getAttribute('data-testid')) ?? '';
  await openFullDay(app);
  await app.sees(/no free times on this day/);
  if (!(await app.byId(openDay).isVisible())) await app.press('Earlier dates');
  await app.pressId(openDay);
  await slots(app).first().click();
  // The first attempt is refused as a conflict, and the same slot is then booked without being
  // chosen again.
  await sandbox.fail({ kind: 'status', operation: 'slotControllerBookAppointment', status: 409, times: 1 });
  await app.pressId(BOOK);
  await app.sees(/couldn’t book this time/);
  await app.byId(BOOK).dblclick();

  await app.sees('Your call is booked');
  await app.press('Update my email in my profile');
  await app.byId('commonui.webview').waitFor();
  await app.systemBack();
  await app.pressId('engagement.consultations.dashboard');
  await app.press('View appointment');
  await app.press('Choose another time');
  await slots(app).nth(3).click();
  await app.pressId(BOOK);
  await app.sees('Your call is booked');

  const sent = (await sandbox.requests()).flatMap(({ operations }) => operations);
  // One booking was refused with 409 and one came from the double click. A third would mean that
  // the double click had booked twice. The move goes out under another operation and is checked
  // separately.
  expect(sent.filter((name) => name === 'slotControllerBookAppointment')).toHaveLength(2);
  expect(sent).toContain('slotControllerUpdateAppointment');
});

test('a call is booked for the day on the screen, and moved once though the answer is lost', async ({
  app,
  sandbox,
}) => {
  await app.signIn('ruth.okafor', '/pharmacy/consultation');
  await expect(slots(app)).toHaveCount(6);
  const firstDay = app.byId(/^datePicker\.day/).and(app.page.locator('[aria-checked="true"]'));
  const openDay = (await firstDay.getAttribute('data-testid')) ?? '';
  await slots(app).first().click();
  await openFullDay(app);
  await app.sees(/no free times on this day/);
  await expect(app.byId(BOOK)).toBeDisabled();
  if (!(await app.byId(openDay).isVisible())) await app.press('Earlier dates');
  await app.pressId(openDay);
  // The chosen slot outlives a look at another day, but can't be booked while that other day is on
  // the screen.
  await expect(slots(app).first()).toBeChecked();
  await app.pressId(BOOK);
  await app.sees('Your call is booked');

  await app.press('Choose another time');
  await slots(app).nth(3).click();
  await loseAnswer(app.page, '**/clinical/v1/slots/*');
  await app.pressId(BOOK);
  await app.sees('Your call is booked');
  await app.sees(/^1:00 PM/);
  const sent = (await sandbox.requests()).flatMap(({ operations }) => operations);
  // One booking and one move make two. If the app sent the move again after losing its answer,
  // there would be three.
  expect(sent.filter((name) => /^slotController(Book|Update)/.test(name))).toHaveLength(2);
});

test('a medication review goes on to its questionnaire, shows as booked and is moved', async ({ app, sandbox }) => {
  await app.signIn('walter.brandt', '/healthdashboard');
  await app.press(/to review your prescription$/);
  await slots(app).first().click();
  await app.byId(BOOK).dblclick();
  await app.press('Do This Later');

  await app.sees('Your call is booked');
  await app.press('Choose another time');
  await slots(app).nth(2).click();
  await app.pressId(BOOK);
  await app.press('Do This Later');
  await app.sees(/11:00 AM/);
  await app.pressId('engagement.consultations.dashboard');
  // Until the dashboard has loaded again, the card of the booked call still offers to schedule it.
  await expect(app.control(/^Complete now/)).toBeVisible();
  // The other call's booking stays out of this one's.
  await app.press(/^Schedule a call now/);
  await slots(app).first().click();
  await app.pressId(BOOK);
  await app.sees(/9:00 AM/);
  await app.pressId('engagement.consultations.dashboard');
  await app.press('Complete now');
  await app.press('Do This Later');
  await app.sees(/11:00 AM/);

  const sent = (await sandbox.requests()).flatMap(({ operations }) => operations);
  // One booking is for the review, despite its double click, and one for the other call. The name
  // is compared in full, so the move of the review doesn't count.
  expect(sent.filter((name) => name === 'slotControllerBookAppointment')).toHaveLength(2);
});

test('the pharmacy’s specialist call opens in the app, and in the portal for who has no My Health', async ({ app }) => {
  await app.signIn('maria.alvarez', '/short/sl');
  await app.sees('Call With a Pharmacy Specialist');
  await app.signOut();
  await app.logInAs('devon.pike');
  await app.isSignedIn();
  await app.link('/pharmacy/consultation');
  await app.byId('commonui.webview').waitFor();
});
