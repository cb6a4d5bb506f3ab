/*
 * Plays questionnaires through from their cards on the health dashboard: welcome, consent,
 * questions, saving, submitting and the recommendations at the end. `choose` answers a question by
 * its title, while `OPEN` presses the button on the welcome page. Drafts and finished answers go
 * out through the same operation, SAVE_QUESTIONNAIRE, so several tests read the sandbox's record
 * of requests to see what was really sent. Saved answers come back at a later visit, which makes
 * the order of steps within a test matter.
 */
import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

const DASHBOARD = '/healthdashboard';
/**
 * Anchored at both ends so that it matches the plain button and not a card's, whose label goes on,
 * as in "Continue, Post…".
 */
const OPEN = /^(Start Now|Continue)$/;

/** Presses an answer of the question with this title. */
async function choose(app: App, title: RegExp, answer: string) {
  // A question with one answer is a radiogroup and one with several is a group, so either role is
  // accepted under the title.
  const question = app.page.getByRole('radiogroup', { name: title }).or(app.page.getByRole('group', { name: title }));
  // Questions that are in the page but hidden are left out, so the press lands on the screen in
  // front.
  const options = question.filter({ visible: true });
  await options
    .getByRole('radio', { name: answer })
    .or(options.getByRole('checkbox', { name: answer }))
    .first()
    .click();
}

/** Who is asked for consent gives it. */
async function openCheckIn(app: App) {
  // The label depends on whether the check-in has been started, so both are accepted.
  await app.press(/^(Get Started|Continue), My Health/);
  await app.press(OPEN);
  await app.press('I Agree');
}

test('each questionnaire has a card, until the member no longer wants to see it', async ({ app, sandbox }) => {
  await sandbox.fail({ kind: 'status', operation: 'GET_QUESTIONNAIRES', status: 500 });
  await app.signIn('ruth.okafor', DASHBOARD);
  await app.sees(/couldn't load your questionnaire card/);
  await sandbox.heal();
  await app.press('Reload');
  await app.sees('My Health Check-in');
  await app.sees('Improve My Smile');

  await app.press(/^Continue, Post/);
  await app.sees('Hi Ruth,');
  await app.press(/^Don’t show this again/);
  await sandbox.fail({ kind: 'status', operation: 'OPT_OUT_OF_QUESTIONNAIRE', status: 500 });
  await app.press('Yes, Don’t Show It');
  await app.sees('That didn’t work');
  await sandbox.heal();
  // The retry repeats the refusal itself, without going through the confirmation again.
  await app.press('Try Again');
  // The other card is awaited first. Before the cards are drawn, the absence of the refused one
  // would prove nothing.
  await app.sees('Improve My Smile');
  await app.doesNotSee(/^Post-Discharge/);
});

// The line opens at 12:00 a.m., so closing at 11:59 p.m. makes practically any time of day fall
// inside the hours, and closing at 12:01 a.m. outside them. The test can therefore run on the real
// clock.
for (const [name, closeTime, answer] of [
  ['dials while it is open', '11:59 p.m.', /A phone would now open tel(prompt)?:8005550137/],
  ['tells its hours while it is closed', '12:01 a.m.', /Monday to Sunday 12:00 am-12:01 am ET/],
] as const) {
  test(`the nurse line ${name}`, async ({ app, sandbox }) => {
    const hours = { closeTime, openTime: '12:00 a.m.', scheduleDay: 'Monday-Sunday', timeZone: 'ET' };
    const nurse = { displayProgramId: 'CSMNGT', hours: { regularHoursOfOperation: [hours] }, phone: '8005550137' };
    // Replaces the programs before the sign-in, so the app gets this phone number and these hours
    // from its first request on.
    await sandbox.answer('programs', { data: { programs: { displayPrograms: [nurse], vendorPrograms: [] } } });
    await app.signIn('ruth.okafor', DASHBOARD);
    await app.press(/^Continue, Post/);
    await app.press('Need help? Talk to a nurse');
    await app.sees(answer);
  });
}

test('the health check-in takes every kind of answer, part by part', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', DASHBOARD);
  await openCheckIn(app);

  await app.press(/^About You/);
  // Three digits are too few. Saving must show the error and store nothing, hence no "Last Saved"
  // below.
  await app.fill(/^What is your ZIP code/, '123');
  await app.press('Save');
  await app.sees(/^Enter a ZIP code/);
  await app.doesNotSee(/^Last Saved/);
  await app.fill(/^Feet/, '5');
  await app.fill(/^Inches/, '6');
  await app.fill(/^How much do you weigh/, '150.5');
  await app.press('Save and Continue');
  await app.sees(/^Enter a ZIP code/);
  // The trailing space is deliberate input: the ZIP code has to be accepted and is later expected
  // in the request as `"43215"`, without it.
  await app.fill(/^What is your ZIP code/, '43215 ');
  await app.press('Save and Continue');
  await app.sees('EDIT');

  await app.press(/^Your Habits/);
  await choose(app, /^Do you use tobacco/, 'Yes');
  await app.doesNotSee(/^We are starting where/);
  await app.press(/^Would you like help to quit/);
  await app.press('Yes, now');
  await app.press('Done');
  await app.press('Calendar, choose a date');
  // The word boundaries match the day 15 but not a longer number such as 2015. Every month has a
  // 15th, so the choice doesn't depend on the date of the run.
  await app.press(/\b15\b/);
  await app.press('Select Date');
  // Zero has to count as an answer and not as an empty field; the request is checked for it below.
  await app.fill(/^How many drinks/, '0');
  await app.fill(/^How many hours/, '6.5');
  await app.press('Save and Continue');

  // The question depends on an answer in the part before.
  await app.press(/^Your Health/);
  await app.sees('Do you cough in the morning?');
  await app.back();
  await app.press(/^Your Habits/);
  await choose(app, /^Do you use tobacco/, 'No');
  // Both questions hung on the earlier "Yes" and must go with it, although they had been answered.
  await app.doesNotSee(/^Would you like help/);
  await app.doesNotSee(/^On which day/);
  await app.press('Save and Continue');

  await app.press(/^Your Health/);
  await app.sees(/^Do you have any/);
  await app.doesNotSee('Do you cough in the morning?');
  await choose(app, /^Do you have any/, 'None of these');
  await expect(app.control(/^Asthma/)).toBeDisabled();
  // The same press again takes the choice back. While "None of these" is chosen the other
  // conditions are disabled, so the next answer would be impossible.
  await choose(app, /^Do you have any/, 'None of these');
  await choose(app, /^Do you have any/, 'Another condition');
  await app.fill(/^Which one/, 'Hay fever');
  await choose(app, /^Do you have any/, 'High blood pressure');
  // The underscore is not allowed. The message is looked for once the next field has been filled,
  // and the hyphen then puts it right.
  await app.fill(/^Which model/, 'HX_200');
  await app.fill(/doctor’s phone/, '5555550123');
  await app.sees(/^Use only letters/);
  await app.fill(/^Which model/, 'HX-200');
  await app.fill(/^What would you like to change/, 'More sleep');
  await app.press('Save and Continue');
  await app.press('Submit');
  await app.sees('Small steps keep you well.');
  // Saving each part sends a request as well, so the last one is taken: it carries the submitted
  // answers.
  const sent = JSON.stringify((await sandbox.requests('SAVE_QUESTIONNAIRE')).at(-1)?.body);
  // The colon and brace enclose the whole value, so 5 is found as `:5}` and can't be mistaken for
  // part of 150.5. Numbers must be sent without quotes, the ZIP code with them.
  for (const value of ['5', '150.5', '"43215"', '0', '6.5']) expect(sent).toContain(`:${value}}`);
  // The phone number was typed as ten bare digits and must arrive grouped, as 555-555-0123.
  for (const value of ['Another condition', 'Hay fever', 'HX-200', '555-555-0123', 'More sleep']) {
    expect(sent).toContain(`"${value}"`);
  }
  // A day to quit smoking is nothing to a member who does not smoke.
  expect(sent).not.toContain('valueDate');

  await app.press('Condition Care');
  await app.sees('See Your Care Options');
  await app.back();
  await app.sees('Small steps keep you well.');
  await app.back();
  await app.sees('My Health Check-in');
  await app.sees('Action Plans');
});

test('a draft is there again at the next visit, which begins at the first open question', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signIn('ruth.okafor', DASHBOARD);
  await app.press(/^Continue, Post/);
  await app.press(OPEN);
  await app.sees('We are starting where you left off.');
  await choose(app, /^Which of these have you had/, 'Fever');
  // The second press would close the question, or answer it.
  await app.control('Exit').dblclick();
  await app.press('Close');
  // The first attempt to save fails and must say so; the same press after `heal` then has to store
  // the draft, with the answer still in place.
  await sandbox.fail({ kind: 'status', operation: 'SAVE_QUESTIONNAIRE', status: 500 });
  await app.press('Save');
  await app.sees(/could not be saved/);
  await sandbox.heal();
  await app.press('Save');
  await app.sees(/^Last Saved at \d/);
  await app.press('Exit');
  await app.press(/^Continue, Post/);
  await app.press(OPEN);
  // The symptom was answered and saved, so the visit resumes at the question after it.
  await app.sees('Were you given new medicines?');
  // The second press would be that of "Submit".
  await app.control('Next').press('Enter');
  await page.keyboard.press('Enter');
  // Focus has moved to the heading of the new page, so the second Enter falls on text and sets
  // nothing off.
  await expect(page.locator(':focus')).toHaveText('Your follow-up visit');
  await app.doesNotSee(/unanswered question/);
  await app.press('Submit');

  // A gap leads back to the page before.
  await app.sees('You have 2 unanswered question(s)');
  // The two gaps are this question and the one on booking a visit. Answering "Yes" adds a field,
  // which is filled before going on.
  await choose(app, /^Were you given new medicines/, 'Yes');
  // The cursor is still in the field.
  await app.fill(/^Which ones/, 'Metformin');
  await app.back();
  await app.press('Next');
  // Leaving the page straight from the field must not lose what was typed in it.
  await expect(app.page.getByRole('textbox', { name: /^Which ones/ })).toHaveValue('Metformin');
  await app.press('Next');
  await choose(app, /^Have you booked/, 'No');
  await app.control('Submit').dblclick();
  await app.sees(/^We have your answers.*In an emergency, call 911\.$/);
  await app.sees('Manage My Health');
  // Drafts were saved under the same operation earlier, so the completed ones are picked out by
  // their status. The double click must have produced just one.
  const submissions = (await sandbox.requests('SAVE_QUESTIONNAIRE')).filter(({ body }) =>
    JSON.stringify(body).includes('COMPLETED'),
  );
  expect(submissions).toHaveLength(1);
});

test('answers outlast a session that ends while the app is aside', async ({ app, page }) => {
  const answer = page.getByRole('radio', { name: 'Less often' });
  const openQuestions = async () => {
    await app.press(/^(Continue|Retake Assessment), Improve/);
    await app.press(OPEN);
  };
  // Installed before the sign-in, so that the timers the app starts from then on run on the
  // controlled clock.
  await page.clock.install();
  await app.signIn('ruth.okafor', DASHBOARD);
  await openQuestions();
  await answer.click();
  await app.putAside();
  // Lets the requests under way finish before time jumps ahead, so the answer isn't cut off by the
  // end of the session.
  await settle(page);
  // Read as minutes and seconds: sixteen minutes pass while the app is aside, enough for the
  // session to end.
  await page.clock.fastForward('16:00');
  await app.putAside(false);
  await app.press('Okay');

  await app.logInAs('ruth.okafor');
  await app.isSignedIn();
  await app.link(DASHBOARD);
  // The new session starts from the card again, so the checked answer must come from what was
  // stored.
  await openQuestions();
  await expect(answer).toBeChecked();
});

test('a questionnaire that is opened over another leaves it as it was', async ({ app }) => {
  await app.signIn('ruth.okafor', DASHBOARD);
  await app.press(/^Retake Assessment, Improve/);
  await app.press(OPEN);
  await choose(app, /^How often do you brush/, 'Less often');
  await app.tab('Home');
  await app.link('/questionnaire/welcome?questionnaireId=Questionnaire_8');
  await app.press(OPEN);
  await app.sees(/^Which of these have you had/);
  // One step leaves the questions of the second questionnaire and the next its welcome page, which
  // uncovers the first.
  await app.back();
  await app.back();
  await app.sees('How often do you brush your teeth?');
  await expect(app.page.getByRole('radio', { name: 'Less often' })).toBeChecked();
  await app.doesNotSee(/^Which of these have you had/);
});

test('an open question on the first page is found from the last one', async ({ app }) => {
  await app.signIn('walter.brandt', DASHBOARD);
  await app.press(/^Retake Assessment, /);
  await app.press(OPEN);
  await app.press('Next');
  await app.press('Next');
  // Only the last page is answered. Submitting must then lead back over two pages to the open
  // question on tobacco.
  await choose(app, /^Have you fallen/, 'No');
  await app.press('Submit');
  await app.sees('Do you use tobacco?');
  // Moving to the gap is not leaving the questionnaire, so no warning about unsaved answers may
  // appear.
  await app.doesNotSee('Leave Without Saving');
});

test('a finished assessment recommends a plan and an article, and one that is too old is taken anew', async ({
  app,
}) => {
  await app.signIn('ruth.okafor', DASHBOARD);
  await app.press(/^View Recommendations, Improve/);
  await app.sees('Your gums need some care.');
  await app.press('Improve My Smile');
  // Anchored at both ends so that the dashboard's "Action Plans" doesn't pass for the plan's own
  // page.
  await app.sees(/^Action Plan$/);
  await app.back();
  await app.press(/^How to floss/);
  await app.sees('What you can do');

  await app.signOut();
  await app.logInAs('walter.brandt');
  await app.isSignedIn();
  await app.link(DASHBOARD);
  await app.press(/^View Recommendations, /);
  await app.press('Retake assessment');
  await app.sees('Hi Walter,');
});

test('a medication review returns to the call that it prepares, and asks about a new address', async ({ app }) => {
  await app.signIn('frank.dillard', DASHBOARD);
  await app.sees('Ready for a change?');
  await app.press('No');
  await app.press(/^Schedule a call now/);
  await app
    .byId(/^engagement.consultations.slot/)
    .first()
    .click();
  await app.pressId('engagement.consultations.book');
  await app.press('Do This Later');
  await app.sees('Your call is booked');
  // The review was put off without an address being given, so there is nothing to update. The same
  // offer is expected at the end, after a different address has been submitted.
  await app.doesNotSee(/^Update my email/);
  await app.pressId('engagement.consultations.dashboard');

  await app.press(/^Complete now/);
  await choose(app, /^How often do you forget/, 'Never');
  // With an answer given, leaving now asks whether to keep it; the earlier departure without
  // answers went straight to the call.
  await app.press('Do This Later');
  await app.press('Yes, Save My Answers');
  await app.sees('Your call is booked');
  await app.pressId('engagement.consultations.dashboard');

  await app.press(/^Complete now/);
  // The answer saved on leaving must be there when the review is opened again from the dashboard.
  await expect(app.page.getByRole('radio', { name: 'Never' })).toBeChecked();
  await choose(app, /^Do you have side effects/, 'No');
  await app.press('Next');
  await choose(app, /^Do you skip/, 'No');
  await app.press('Next');
  await app.fill(/^Email/, 'frank@example.com');
  await app.press('Submit');
  await app.sees(/^Update my email/);
});

test('a representative reads, and can neither save nor submit', async ({ app, sandbox }) => {
  await app.signIn('grace.whitlock', DASHBOARD);
  // Matches by the end of the label, so the card is found whichever action its button offers.
  await app.press(/Improve My Smile$/);
  await app.press(OPEN);
  await choose(app, /^How often do you brush/, 'Once a day');
  await app.press('Save');
  await app.sees('Only GET calls for emulated users!');
  await app.press('OK');
  await app.press('Submit');
  await app.sees('Only GET calls for emulated users!');
  // No request may have been sent at all: the notice has to come before the network, for saving
  // and submitting alike.
  expect(await sandbox.requests('SAVE_QUESTIONNAIRE')).toEqual([]);
});

test('without the editors’ configuration the built-in one serves', async ({ app, sandbox }) => {
  const operation = '/api/commercial-content/member/public/api/tcp/utility/content/CLINICAL_QUESTIONNAIRE';
  await sandbox.fail({ kind: 'status', operation, status: 500 });
  await app.signIn('ruth.okafor', DASHBOARD);
  await app.press(/^Retake Assessment, Improve/);
  await app.press(OPEN);
  await app.sees('How often do you brush your teeth?');
  // Proves that the app did ask for the configuration and met the failure; otherwise the questions
  // would say nothing about the built-in one.
  expect(await sandbox.requests(operation)).not.toEqual([]);
});

test('a link opens a questionnaire at its welcome, and without a name the first, or says that there is none', async ({
  app,
  sandbox,
}) => {
  await app.signIn('ruth.okafor', '/engagement/questionnaireCategory?questionnaireId=Questionnaire_2340');
  await app.press(OPEN);
  await app.sees('I Agree');
  // No id is given here, so the first questionnaire is opened at its welcome.
  await app.link('/engagement/digitalQuestionnaire');
  await app.sees('Hi Ruth,');
  // An empty list is a successful answer, so the message must say that there are none and not
  // offer to reload.
  await sandbox.answer('GET_QUESTIONNAIRES', { questionnaires: [] });
  for (const member of ['tanya.brooks', 'maria.alvarez']) {
    await app.signIn(member, '/short/dq');
    await app.sees('No questionnaires right now');
  }
});
