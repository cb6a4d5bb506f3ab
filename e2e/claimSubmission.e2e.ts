/*
 * Drives the app through sending a medical claim, then checks both the screen and the requests the
 * back end received. The tests act through `app`, while `sandbox` makes a named operation fail and
 * hands back the requests recorded so far, so a failure has to be set up before the press that
 * should meet it. Two flows are covered: one reads an attached bill and sends SUBMIT_CLAIM_DRAFT,
 * and an older wizard asks page by page and sends SUBMIT_CLAIM. For late answers,
 * `leaveWhileWaitingFor` takes a request pattern, the press that causes the request and, in some
 * tests, a way of leaving.
 */
import type { App } from './support/App';
import { chooseRadio, openCalendar, select } from './support/claimForms';
import { openClaimsList, searchClaims } from './support/claims';
import {
  attachBill,
  finishForm,
  next,
  openSubmission,
  pickDateOfService,
  pickLatestDay,
  readBill,
  resumeSavedClaim,
  signInAndStartClaim,
  startClaim,
  submitClaim,
} from './support/claimSubmission';
import { leaveWhileWaitingFor } from './support/lateAnswer';
import { expect, test } from './support/test';

/**
 * Completes a test id of the claim form. Fields that belong to a service occur once per service,
 * so callers narrow those with `first()` or `last()`.
 */
const field = (suffix: string) => `claims.onlineClaimsSubmissionMedicalClaimForm.${suffix}`;

test('a corrected bill is submitted once, with its change marks, after a failure that loses nothing', async ({
  app,
  sandbox,
}) => {
  await app.simulate({ screenReader: true });
  await signInAndStartClaim(app);
  await readBill(app, 'clean');

  const diagnosisCode = app.byId(field('diagnosisCodeInput'));
  await diagnosisCode.fill('HELLO');
  // The message for the diagnosis code is looked for after Next, and the field at fault must then
  // be on screen, so that the member sees what stopped them.
  await next(app);
  await app.sees('We don’t know this diagnosis code.');
  await expect(diagnosisCode).toBeInViewport();
  await diagnosisCode.fill('J02.9');

  const lastCode = app.byId(field('procedureCodeInput')).last();
  await lastCode.fill('00000');
  // Unlike the diagnosis code, an unknown procedure code is reported before Next is pressed. Next
  // then adds the general message.
  await app.sees('We don’t know this procedure code.');
  await next(app);
  await app.sees('Some answers above need correcting.');
  await lastCode.fill('36416');
  // The general message must go as soon as the last wrong code is put right, without another press
  // of Next.
  await app.doesNotSee('Some answers above need correcting.');
  await app.press('Remove service 2');
  // The next service has taken its place and name, and must not be removed by a second press.
  await expect(app.page.getByRole('heading', { name: 'Service 1' })).toBeFocused();
  // The total follows the services that are left: it was 245.50 on the bill, and without the
  // second service it is 180 + 20 = 200.
  await expect(app.byId(field('totalAmountInput'))).toHaveValue('200.00');
  await finishForm(app);

  await app.press('Edit contact information');
  await app.fill(/^Phone/, '9165550142');
  // `times: 1` lets the first submission fail and the next one through. The phone number typed
  // before the failure must still be in its box afterwards, formatted on screen but sent as bare
  // digits.
  await sandbox.fail({ kind: 'status', operation: 'SUBMIT_CLAIM_DRAFT', status: 503, times: 1 });
  await submitClaim(app);
  await app.sees('We couldn’t submit your claim');
  await expect(app.page.getByRole('textbox', { name: /^Phone/ })).toHaveValue('(916) 555-0142');

  // Both presses land before the button can be drawn as busy.
  await app.control(/^Submit claim$/).evaluate((button: HTMLElement) => [button.click(), button.click()]);
  await app.sees('Your claim was submitted');

  const submissions = await sandbox.requests('SUBMIT_CLAIM_DRAFT');
  // Three presses make two requests: the one that failed, and a single one for the double press.
  expect(submissions.map(({ status }) => status)).toEqual([503, 200]);
  // What the member left as it was read is sent with its value and a `valueChanged` of false.
  const unchanged = (value: unknown) => ({ value, valueChanged: false });
  // `toMatchObject` ignores further properties but wants arrays of the same length. The removed
  // service therefore has to stay in `claimLine`, marked with `deleteInd`, and the corrected code
  // is still the third entry. A changed value carries the one that was read as `prevValue`, here
  // 245.5 beside 200.
  expect(submissions[1]?.body).toMatchObject({
    claimChangedByUser: true,
    claimHeader: { totalAmount: { prevValue: 245.5, value: 200, valueChanged: true } },
    claimLine: [
      {
        billAmount: unchanged(180),
        fromDate: { valueChanged: false },
        modifierCode: unchanged('25'),
        procedureCode: unchanged('99213'),
      },
      { deleteInd: true, procedureCode: unchanged('87880') },
      { billAmount: unchanged(20), procedureCode: { prevValue: '36415', value: '36416', valueChanged: true } },
    ],
    memberInfo: { contact: { primaryPhoneNumber: '9165550142' } },
    providerData: { providerName: { valueChanged: false }, renderProviderName: { valueChanged: false } },
  });

  await app.press('View submitted claims');
  await expect(app.byId('claims.viewOnlineClaims.claim').first()).toContainText('S7300100');

  await openClaimsList(app);
  await app.sees('Showing 15 of 15');
  await searchClaims(app, '2607300100');
  // The search lowers the first number alone; the second still counts the whole list.
  await app.sees('Showing 1 of 15');
});

test('a duplicate is submitted anyway; a name mismatch and an out-of-date claim end on their screens', async ({
  app,
  sandbox,
}) => {
  await signInAndStartClaim(app);
  await readBill(app, 'duplicate');
  await finishForm(app);
  await submitClaim(app);
  await app.sees('We may already have this claim');
  // The question comes before anything is sent. The requests are read once, without retrying, so
  // the wait for the question's text has to come first.
  expect(await sandbox.requests('SUBMIT_CLAIM_DRAFT')).toHaveLength(0);
  await app.press('Submit anyway');
  await app.press('Submit another claim');

  await startClaim(app);
  await readBill(app, 'name-mismatch');
  await app.sees('The patient’s name doesn’t match');
  await app.press('Start over');

  await startClaim(app);
  await readBill(app, 'out-of-date');
  await finishForm(app);
  await submitClaim(app);
  await app.sees('The date of service is outside your coverage');
  // The count covers the whole test, so the duplicate that was sent and the mismatch that was
  // started over must not add deletions of their own.
  expect(await sandbox.requests('DELETE_CLAIM_DRAFT')).toHaveLength(1);
});

test('a saved draft resumes, is gone once it is submitted, and leaves its contact details to the next claim', async ({
  app,
  sandbox,
}) => {
  await resumeSavedClaim(app);
  await finishForm(app);
  await app.press('Edit contact information');
  await app.fill(/^(Street a|A)ddress/, '7 Harbor Street');
  await app.press('Save this address and these phone numbers');
  await submitClaim(app);
  await app.press('Submit another claim');
  await app.sees('Start a new claim');
  // Once the claim is sent its draft must no longer be offered, or the member could send it a
  // second time.
  await app.doesNotSee('Finish your saved claim');

  await startClaim(app);
  await readBill(app, 'clean');
  await finishForm(app);
  // The address was saved with the first claim, and nobody types it again for this one.
  await app.sees('7 Harbor Street');

  // The second claim is not sent, so the one submission is that of the resumed draft. Its address
  // was edited, yet `claimChangedByUser` stays false: contact details do not count as a change to
  // the claim, whereas a corrected code or amount does.
  const [submission] = await sandbox.requests('SUBMIT_CLAIM_DRAFT');
  expect(submission?.body).toMatchObject({ claimChangedByUser: false });
});

test('a saved claim without a service is asked for its date and state, and goes to the vendor', async ({
  app,
  sandbox,
}) => {
  await signInAndStartClaim(app);
  await attachBill(app, 'blank');
  await next(app);
  await app.sees('We’ve read your document');
  await openSubmission(app);
  // Discard drops the claim on screen but not its saved draft, which the next press picks up.
  await app.press('Discard');
  await app.press('Finish your saved claim');
  await app.press('Continue');
  await app.sees('We couldn’t read all of your bill');
  // `all()` takes the controls that are there at that moment and does not wait, so the form must
  // have been seen first. Each question found is answered with No.
  for (const no of await app.control(/^No\b/).all()) await no.click();
  await openCalendar(app, 'Date of service');
  await pickLatestDay(app);
  await select(app, 'State where care was given', 'California');
  await next(app);
  await app.sees('Contact and reimbursement');
  await app.back();
  // The state is changed after the contact step was reached, and the claim is then left and
  // continued once more. The request must carry the later answer, NV, and not California.
  await select(app, 'State where care was given', 'Nevada');
  await app.back();
  await app.press('Continue');
  await next(app);
  await submitClaim(app);
  await app.sees('Your claim was submitted');

  const [submission] = await sandbox.requests('SUBMIT_CLAIM_DRAFT');
  // With no service on the bill, the claim still goes out with one line, whose amount is 0.
  expect(submission?.body).toMatchObject({
    claimLine: [{ billAmount: { value: 0 } }],
    forceRouteToVendor: true,
    providerData: { stateCode: { value: 'NV' } },
  });
});

test('the older wizard takes a claim from abroad, and keeps it through a failure and a look at what was submitted', async ({
  app,
  sandbox,
}) => {
  await app.signIn('ruth.okafor');
  // For this member `openSubmission` leads to the older wizard.
  await openSubmission(app);
  await app.press('Medical care');
  await pickDateOfService(app);
  await next(app);
  await app.press('In another country');
  await next(app);
  await app.fill('Country', 'Portugal');
  await app.press(/^No\b/);
  await next(app);
  await app.fill('Provider’s name', 'Clinica do Farol');
  await app.press('I have an itemized bill');
  await next(app);
  await attachBill(app, 'international');
  await next(app);
  await app.press(/^Patient/);
  await app.press('Ruth');
  await app.press('Done');
  await next(app);
  await app.sees('How can we reach you?');
  await next(app);
  await app.sees('*****6789');

  await sandbox.fail({ kind: 'status', operation: 'SUBMIT_CLAIM', status: 503, times: 1 });
  await submitClaim(app);
  await app.sees('We couldn’t submit your claim');
  await app.back();

  // After a 503 the app can say that the claim was not submitted. After a dropped request it
  // cannot know, so it asks the member and offers the list of submitted claims.
  await sandbox.fail({ kind: 'drop', operation: 'SUBMIT_CLAIM', times: 1 });
  await app.press(/^Submit claim$/);
  await app.sees('Was your claim submitted?');
  await app.press('View submitted claims');
  await app.sees('Submitted Claims');
  await app.back();
  // The first step back leaves the list and the second the question, so that the same claim can be
  // sent again with its answers kept.
  await app.back();
  await app.press(/^Submit claim$/);
  await app.press('View submitted claims');
  await expect(app.byId('claims.viewOnlineClaims.claim').first()).toContainText(/Ruth Okafor.*S7300100/);
});

test('an upload that ends after the member has gone back does not take them on to the reading', async ({ app }) => {
  await signInAndStartClaim(app);
  await attachBill(app, 'clean');
  // Next starts the upload, and its answer arrives when the member is already on the page before.
  // That page must stay, though the upload succeeded.
  await leaveWhileWaitingFor(app, 'claims/submission/files*', () => next(app));
  await app.sees('Who is the patient?');
});

test('a claim that fails or is sent after the member has gone back says so, and once sent leaves no step open', async ({
  app,
  sandbox,
}) => {
  await signInAndStartClaim(app);
  await readBill(app, 'clean');
  await finishForm(app);
  // Only the first of the two submissions fails, so the test sees both a late failure and a late
  // success.
  await sandbox.fail({ kind: 'status', operation: 'SUBMIT_CLAIM_DRAFT', status: 503, times: 1 });
  await leaveWhileWaitingFor(app, 'claims/submission/draft*', () => submitClaim(app));
  await app.sees('We couldn’t submit your claim');
  await app.back();
  await next(app);
  await leaveWhileWaitingFor(app, 'claims/submission/draft*', () => submitClaim(app));
  await app.sees('Your claim was submitted');
  await app.back();
  // A claim that was sent must not be open to editing, so going back from the confirmation may not
  // lead into its steps.
  await app.doesNotSee('Step 3 of 5');
});

/** Sends the claim, and goes on to the bill of another before the back end has answered. */
async function beginAnotherWhileWaitingFor(app: App, request: string, bill: Parameters<typeof attachBill>[1]) {
  // This is the way of leaving: it runs after the press that sends the first claim and before the
  // answer. For a moment there are two claims, and the answer to the first must not touch the
  // second. No Discard is pressed here, as the first claim is already on its way.
  const beginAnother = async () => {
    await openSubmission(app);
    await startClaim(app);
    await attachBill(app, bill);
  };
  await leaveWhileWaitingFor(app, request, () => submitClaim(app), beginAnother);
}

test('a claim that is sent while another is filled in says so, and leaves the other as it is', async ({ app }) => {
  await signInAndStartClaim(app);
  await readBill(app, 'clean');
  await finishForm(app);
  await beginAnotherWhileWaitingFor(app, 'claims/submission/draft*', 'duplicate');
  await app.sees('Your claim was submitted');
  // This leads to the claim that was already begun and not to an empty one; its attached bill
  // shows that the confirmation of the first cleared nothing.
  await app.press('Submit another claim');
  await expect(app.control(/^bill-duplicate/)).toBeVisible();
});

test('a claim that may be a duplicate asks above another that was begun meanwhile, and leaves that as it is', async ({
  app,
}) => {
  await signInAndStartClaim(app);
  await readBill(app, 'duplicate');
  await finishForm(app);
  // The request held back here is the check for duplicates, which precedes the submission. The
  // first claim has the duplicate bill, so the question is about that one, although the clean one
  // is on screen.
  await beginAnotherWhileWaitingFor(app, 'claims/submission/duplicates*', 'clean');
  await app.sees('We may already have this claim');
  await app.press('Submit anyway');
  await app.sees('Your claim was submitted');
  await app.press('Submit another claim');
  await expect(app.control(/^bill-clean/)).toBeVisible();
});

test('what comes of a claim waits in its own tab for a member who has opened another', async ({ app }) => {
  // Leaves by the Home tab, so the answer arrives while the Claims tab is out of sight. Its result
  // may show there, but must neither bring the tab forward nor appear over Home.
  const duringNext = (path: string, press: () => Promise<void>) =>
    leaveWhileWaitingFor(app, path, press, () => app.tab('Home'));
  await signInAndStartClaim(app);
  await attachBill(app, 'duplicate');
  await duringNext('claims/submission/files*', () => next(app));
  await app.tab('Claims');
  // The upload has moved the Claims tab on to the reading meanwhile, so one Next is enough to
  // reach the form.
  await next(app);
  await finishForm(app);

  await duringNext('claims/submission/duplicates*', () => submitClaim(app));
  await expect(app.byId('claims.landing')).toHaveCount(0);
  await app.doesNotSee('We may already have this claim');
  await app.tab('Claims');
  await duringNext('claims/submission/draft*', () => app.press('Submit anyway'));
  await app.doesNotSee('Your claim was submitted');
  await app.tab('Claims');
  await app.sees('Your claim was submitted');
});

test('a draft whose deletion ends after the member has moved on leaves them where they are', async ({ app }) => {
  await app.signIn('devon.pike');
  await openSubmission(app);
  await app.press('Finish your saved claim');
  await app.press(/^Delete/);
  // Delete is pressed twice, and it is the second press whose request is waited for. Two steps
  // back are taken before the answer, and the end of the deletion must not move the member again.
  await leaveWhileWaitingFor(
    app,
    'claims/submission/draft*',
    () => app.press(/^Delete/),
    () => app.back().then(() => app.back()),
  );
  await expect(app.byId('claims.landing')).toBeVisible();
});

test('a member who goes back a step and on again finds it as they left it, and sends it so', async ({
  app,
  sandbox,
}) => {
  await signInAndStartClaim(app);
  await app.back();
  await select(app, 'Patient', 'Sofia');
  await next(app);
  await attachBill(app, 'clean');
  await app.back();
  await expect(app.page.getByRole('combobox', { name: 'Patient' })).toContainText('Sofia');
  // The first Next returns to the bill, which is still attached, and the second uploads it.
  await next(app);
  await next(app);
  await app.sees('We’ve read your document');
  await next(app);

  await app.byId(field('procedureCodeInput')).last().fill('36416');
  await app.back();
  await next(app);
  await expect(app.byId(field('procedureCodeInput')).last()).toHaveValue('36416');
  await next(app);
  await chooseRadio(app, 'injury', 'Yes');
  await app.back();
  await next(app);
  await chooseRadio(app, 'other insurance', 'No');
  await next(app);
  await app.press('Edit contact information');
  await app.fill(/^Phone/, '9165550142');

  // Four steps back lead from the contact page to the bill. The loop then passes each step again,
  // and every Next must work without an answer being given anew.
  for (let step = 0; step < 4; step++) await app.back();
  for (const step of ['We’ve read', 'Check what we read', 'Step 3 of 5', 'Contact and reimbursement']) {
    await next(app);
    await app.sees(step);
  }
  await submitClaim(app);
  await app.sees('Your claim was submitted');

  const files = await sandbox.requests('SUBMIT_CLAIM_FILES');
  // The page with the bill was left by Next twice, but an unchanged bill is not uploaded again.
  expect(files).toHaveLength(1);
  expect(JSON.stringify(files[0]?.body)).toContain('Sofia');
  const [submission] = await sandbox.requests('SUBMIT_CLAIM_DRAFT');
  // The empty objects stand for the first two services, so that the correction is looked for in
  // the third.
  expect(submission?.body).toMatchObject({
    claimLine: [{}, {}, { procedureCode: { value: '36416', valueChanged: true } }],
    memberInfo: { contact: { primaryPhoneNumber: '9165550142' } },
  });
  // The answer is accepted either as a plain `true` or as an object with a `value`, under whatever
  // key begins its last part with "injury".
  expect(JSON.stringify(submission?.body)).toMatch(/injury\w*":(true|\{"value":true)/i);
});

test('a saved claim that was deleted on another phone says so, and leads to where a new one can begin', async ({
  app,
  sandbox,
}) => {
  await resumeSavedClaim(app);
  await finishForm(app);
  // Without `times` the failure is not limited to one request. Submitting meets the 404 before the
  // claim is sent, which is why no submission is recorded at the end.
  await sandbox.fail({ kind: 'status', operation: 'GET_CLAIM_DRAFT', status: 404 });
  await submitClaim(app);
  await app.sees('This claim is no longer saved');
  await app.press('View submitted claims');
  await app.press('Submit an Out-of-Network Claim');
  await app.press('Discard');
  await app.sees('Start a new claim');
  await app.doesNotSee('Finish your saved claim');
  expect(await sandbox.requests('SUBMIT_CLAIM_DRAFT')).toHaveLength(0);
});

test('the corrections to a saved claim outlast a look at its first page, and leaving them asks', async ({
  app,
  sandbox,
}) => {
  await resumeSavedClaim(app);
  await app.byId(field('amountInput')).first().fill('99.50');
  await app.back();
  await app.press('Continue');
  await expect(app.byId(field('amountInput')).first()).toHaveValue('99.50');
  await next(app);
  await app.sees('Step 3 of 5');

  // Pressing the tab that is already open would also leave the claim, so it has to ask first.
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.press(/^(Stay|Keep)/);
  await app.back();
  await app.back();
  await app.press('Continue');
  await finishForm(app);
  await submitClaim(app);
  await app.sees('Your claim was submitted');
  const [submission] = await sandbox.requests('SUBMIT_CLAIM_DRAFT');
  // The amount typed as 99.50 is sent as the number 99.5, and the two other services stay in the
  // list.
  expect(submission?.body).toMatchObject({
    claimLine: [{ billAmount: { value: 99.5, valueChanged: true } }, {}, {}],
  });
});

test('"Cancel" and a link to a new claim ask before they drop the one in progress, which stays saved until the next', async ({
  app,
}) => {
  // A locator is looked up on each use, so it can be made before the form exists.
  const total = app.byId(field('totalAmountInput'));
  await signInAndStartClaim(app);
  await app.doesNotSee('A new one replaces it.');
  await readBill(app, 'clean');
  await total.fill('99.50');

  // Both ways out must ask, and staying must keep the typed total each time.
  for (const leave of [() => app.link('/claims/submit'), () => app.press('Cancel')]) {
    await leave();
    await app.press('Keep writing');
    await expect(total).toHaveValue('99.50');
  }
  // A further link, followed while the question stands, changes none of its answers.
  for (const answer of ['Keep writing', 'Discard']) {
    await app.link('/claims/submit');
    await app.sees('Leave without sending?');
    await app.link('/claims/submitted');
    await app.sees('Submitted Claims');
    await app.press(answer);
    if (answer === 'Keep writing') await expect(total).toHaveValue('99.50');
  }
  await app.sees('Submitted Claims');
  await app.back();
  await app.sees('Start a new claim');
  await startClaim(app);
  // The warning was absent at the start of the test. It appears now because the discarded claim is
  // still saved as a draft, which a new claim would replace.
  await app.sees('A new one replaces it.');
  await attachBill(app, 'clean');
  await app.press('Cancel');
  await app.press('Discard');
  await expect(app.byId('claims.landing')).toBeVisible();
});

test('in the older wizard another date keeps all that follows it, and the next claim starts empty', async ({
  app,
  sandbox,
}) => {
  await app.signIn('ruth.okafor');
  await openSubmission(app);
  await app.press('Medical care');
  await pickDateOfService(app);
  await next(app);
  await app.press('United States');
  await next(app);
  await app.press(/^No\b/);
  await next(app);
  await app.fill('Provider’s name', 'Riverbend Urgent Care');
  await app.fill('tax ID', '941234567');
  await app.press('I have an itemized bill');
  await next(app);
  await attachBill(app, 'clean');
  await next(app);
  await select(app, 'Patient', 'Ruth');
  await chooseRadio(app, 'other insurance', 'Yes');
  await app.fill(/company/i, 'Harbor Mutual');
  await next(app);
  await app.sees('How can we reach you?');

  // Six presses of Next lie between the date and this page, so six steps back reach the date and
  // six more presses return, with no answer given again.
  for (let step = 0; step < 6; step++) await app.back();
  await app.pressId('claims.dateOfService.button');
  await app.page.locator('[data-testid^="datePicker.day."]:not([aria-disabled="true"])').first().click();
  for (let step = 0; step < 6; step++) await next(app);
  await app.sees('How can we reach you?');
  await next(app);
  await submitClaim(app);
  await app.sees('Your claim was submitted');
  const [submission] = await sandbox.requests('SUBMIT_CLAIM');
  const sent = JSON.stringify(submission?.body);
  // The answers are looked for anywhere in the request, whatever the keys they are sent under.
  for (const answer of ['Harbor Mutual', 'Riverbend Urgent Care', 'bill-clean']) expect(sent).toContain(answer);

  await app.press('Submit another claim');
  await app.press('Medical care');
  await pickDateOfService(app);
  await next(app);
  // The new claim has reached the page asking where care was given, and the earlier choice must
  // not be marked there. Hidden radios are left out of the count.
  await expect(app.page.getByRole('radio', { checked: true }).filter({ visible: true })).toHaveCount(0);
});
