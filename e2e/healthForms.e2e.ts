/*
 * Tests the health questionnaires: consent, drafts, questions that depend on answers, submitting,
 * leaving and certificates. The app saves drafts and finished answers through the same operation
 * and tells them apart by status, so the tests read the recorded requests as well as the screen. A
 * failure set without a count lasts until heal is called, which lets a test try in vain first and
 * then succeed with the same data.
 */
import { loseAnswer } from './support/lateAnswer';
import { expect, test } from './support/test';

const DASHBOARD = '/healthdashboard';

test('a questionnaire for a child: consent, a draft, a way back in, open questions and the result', async ({
  app,
  page,
  sandbox,
}) => {
  // The card's label changes from "Get started" to "Continue" once there is a draft, and the
  // pattern accepts both, so the same steps serve the first visit and the return.
  const startForSofia = async () => {
    await app.press(/^(Get started|Continue): My Health Check-in/);
    await app.press('Who is answering?');
    await app.press('Sofia Alvarez');
    await app.press('Done');
    await app.press('Start the questionnaire');
  };
  await app.signIn('maria.alvarez', DASHBOARD);
  await app.press('Get started: My Health Check-in');
  // Declining consent leaves the card as it was, and the next press asks again.
  await app.press('Decline');
  await app.press('Get started: My Health Check-in');
  await sandbox.fail({ kind: 'status', operation: 'UPDATE_COMMUNICATION_PREFERENCE', status: 500 });
  await app.press('Accept');
  // A choice that could not be saved keeps the consent open, so "Accept" can be pressed again
  // after the failure is lifted.
  await app.sees(/couldn’t save your choice/);
  await sandbox.heal();
  await app.press('Accept');
  await app.sees('How would you describe your health?');
  // This first run is for the member herself. Leaving it lets the next start choose the child.
  await app.press('Exit');

  await startForSofia();
  await app.press(/^Good/);
  // The follow-up question depends on the tobacco answer and must stay hidden until that is "Yes".
  await app.doesNotSee('Would you like help to quit?');
  await app.press(/^Yes/);
  await app.press(/^Would you like help to quit/);
  await app.press('Yes, now');
  await app.press('Done');
  // The draft holding the follow-up answer has to be saved first, otherwise there would be nothing
  // to take back below.
  await app.sees(/^Last saved at/);
  await app.press(/^No,/);
  await app.doesNotSee('Would you like help to quit?');
  // An answer that no longer applies is taken back, also from the draft before.
  const draft = async () => (await sandbox.requests('SAVE_QUESTIONNAIRE')).at(-1);
  // The draft is saved some time after the answer changes, so the latest request is read again and
  // again until the old answer is gone.
  await expect.poll(async () => JSON.stringify((await draft())?.body)).not.toContain('"NOW"');
  // The question is still listed by its id, though its answer has gone, and the path shows that
  // the draft is filed under the child and not the parent.
  expect(await draft()).toMatchObject({
    body: { item: expect.arrayContaining([expect.objectContaining({ linkId: 'tobacco-quit' })]), status: 'INPROGRESS' },
    path: expect.stringContaining('/member/c1003/'),
  });
  await app.press('Exit');

  // She goes on at the first open question, which is on the second page.
  await startForSofia();
  await app.fill('How many hours do you usually sleep?', '9');
  await app.press('Next');
  await app.press(/^Never/);
  // One question on this page is still open, so submitting must point to it instead of sending.
  await app.press('Submit');
  await app.sees('Please answer this question.');
  await app.press(/^Another condition/);
  await app.fill('Which one?', 'Hay fever');
  // The second press would be that of "Submit".
  await app.control('Next').press('Enter');
  await page.keyboard.press('Enter');
  // After the page change the focus is on the new question, so the second Enter does not land on a
  // button.
  await expect(page.locator(':focus')).toContainText('How often');
  // This searches the requests so far for a finished questionnaire. It has to come before the real
  // submit, after which one is expected.
  expect(JSON.stringify(await sandbox.requests('SAVE_QUESTIONNAIRE'))).not.toContain('COMPLETED');

  await sandbox.fail({ kind: 'status', operation: 'SAVE_QUESTIONNAIRE', status: 500 });
  await app.press('Submit');
  await app.sees('We couldn’t save your answers');
  await sandbox.heal();
  await app.press('Submit');
  await app.sees('You did it!');
  await app.press('See ideas for you');
  await app.sees('Small steps keep you well.');
  // Stepping back leads from the ideas to the result and then to the dashboard, without passing
  // through the questions already sent.
  await app.back();
  await app.sees('You did it!');
  await app.back();
  await app.sees('Healthy habits in small steps');
});

test('a certificate opens, and a failed one says so', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', DASHBOARD);
  await sandbox.fail({ kind: 'status', operation: 'GET_QUESTIONNAIRE_CERTIFICATE', status: 500 });
  await app.press('When completed: Improve My Smile');
  await app.press(/^Download certificate/);
  // The failure is reported in place, and the same button works once the service answers again.
  await app.sees(/couldn’t open the certificate/);
  await sandbox.heal();
  await app.press(/^Download certificate/);
  await app.closeDocument(/Certificate .*\.pdf/);
});

test('going back saves the last answer, and answers that can’t be saved are asked about on every way out', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', DASHBOARD);
  await app.press('Take it again: Improve My Smile');
  await app.press('Start the questionnaire');
  await app.press(/^Less often/);
  await app.back();
  await app.press('Start the questionnaire');
  // The start page is where the first step back leads. Finding the answer ticked after a new start
  // shows that leaving saved it.
  await expect(app.control(/^Less often/)).toBeChecked();

  // The failure has to last, because several attempts to save must fail: one on going back, one on
  // "Exit" and one from the question itself.
  await sandbox.fail({ kind: 'status', operation: 'SAVE_QUESTIONNAIRE', status: 500 });
  await app.press(/^Once a day/);
  await app.back();
  await app.press('Keep writing');
  await app.press('Exit');
  await app.sees('Save your answers?');
  await app.press(/^Save your answers and leave/);
  await app.sees('We couldn’t save your answers');
  await sandbox.heal();
  // The question stays open after the failed attempt, so the same choice can be repeated, and
  // leaves this time.
  await app.press(/^Save your answers and leave/);
  await expect(app.byId('healthDashboard.landing')).toBeVisible();
});

test('answers that arrived are not turned into a draft again when nobody hears of it', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', DASHBOARD);
  await app.press('Take it again: Improve My Smile');
  await app.press('Start the questionnaire');
  await app.press(/^Once a day/);
  await app.press(/^Some days/);
  // The draft must have been saved before the requests are counted. One arriving later would be
  // taken for part of the submission.
  await app.sees(/^Last saved at/);
  const drafts = (await sandbox.requests('SAVE_QUESTIONNAIRE')).length;
  await loseAnswer(page, '**/questionnaires/*/answers*');
  await app.press('Submit');
  await app.sees('We couldn’t save your answers');
  const later = async () => (await sandbox.requests('SAVE_QUESTIONNAIRE')).slice(drafts);
  // One press leads to two requests, because the app sends again by itself when the first gets no
  // answer.
  await expect.poll(async () => (await later()).length).toBe(2);
  await app.press('Submit');
  await app.sees('You did it!');
  // Comparing with an array of two checks the number as well. The last press adds no third save,
  // and no draft follows that would reopen the finished answers.
  expect((await later()).map(({ body }) => body)).toEqual(
    Array(2).fill(expect.objectContaining({ status: 'COMPLETED' })),
  );
});

test('who has a care manager is told of the call that takes the place of the questionnaires', async ({ app }) => {
  await app.signIn('felix.duarte', DASHBOARD);
  await app.sees('Your care manager will call you and go through the questions with you.');
  // The message has been seen, so the page is loaded, and none of the three labels a questionnaire
  // card can have may appear.
  await expect(app.control(/^(Get started|Continue|Take it again):/)).toHaveCount(0);
});

// Each member gets a test with the name in its title, so a failure shows whose details are
// affected.
for (const member of ['maria.alvarez', 'felix.duarte']) {
  test(`${member} sees when a program can be reached`, async ({ app }) => {
    await app.signIn(member, '/programs/details?programId=CNDCR');
    await app.sees(/8:00 a\.m\. – 8:00 p\.m\. ET/);
  });
}
