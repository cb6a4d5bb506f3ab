/*
 * Fills in claim forms from the first choice to the confirmation: a saved claim with its payment
 * method, a test-kit receipt, and the supplemental benefits. Shared helpers handle the recurring
 * parts, while the tests supply what differs, including incomplete or refused entries. The
 * recorded requests are then compared with what was entered. The last test is driven by a table
 * that pairs the way to fill in a benefit with the sections its claim must contain, and sends the
 * claims one after another in the same session.
 */
import { z } from 'zod';

import type { App } from './support/App';
import {
  addProvider,
  choosePatient,
  chooseRadio,
  describeAccident,
  fillAccountHolder,
  fillBankAccount,
  finishReceipt,
  goOn,
  openCalendar,
  pickDates,
  readReceipt,
  select,
  startSupplemental,
} from './support/claimForms';
import { answer, attachBill, finishForm, next, openSubmission, submitClaim } from './support/claimSubmission';
import { expect, test } from './support/test';

test('a bank account is added, made the default and shown masked', async ({ app, sandbox }) => {
  await app.signIn('devon.pike');
  await openSubmission(app);
  await app.press('Finish your saved claim');
  await app.press('Continue');
  await sandbox.fail({ kind: 'status', operation: 'GET_PAYMENT_METHODS', status: 503, times: 1 });
  await finishForm(app);
  await app.sees('We can’t show your payment method');
  await app.press('I confirm that this claim');
  // A payment method that can't be loaded must not hold up the claim: once it is confirmed, it can
  // be submitted.
  await expect(app.control(/^Submit claim$/)).toBeEnabled();
  await app.press('Try again');
  await app.sees('By check in the mail');

  await app.press('Change how I’m paid');
  await app.press('Add a bank account');
  await fillAccountHolder(app);
  // Three attempts differ by one number at a time. The first routing number belongs to no bank,
  // the second is accepted but its account can't be verified, and with another account number the
  // save succeeds and shows only the last four digits.
  await fillBankAccount(app, '987654321', '5512342002');
  await app.press('Save account');
  await app.sees('We found no bank with this routing number.');
  await fillBankAccount(app, '123456780', '5512342002');
  await app.press('Save account');
  await app.sees('We can’t verify this account online.');
  await fillBankAccount(app, '123456780', '551234567321');
  await app.press('Save account');
  await app.sees('Account XXXX-XXXXX-7321');

  await app.press('Save as default: the account of Maria Alvarez ending in 7321');
  await app.sees('Default saved');
  await app.back();
  await app.sees('By direct deposit');
  await app.sees('Account *****7321');
  // The masked text alone proves little, so the whole markup is searched for the full account
  // number as well.
  expect(await app.page.content()).not.toContain('551234567321');
  const updates = await sandbox.requests('UPDATE_PAYMENT_METHODS');
  // The lists must be equally long, so the two refused attempts may not show up among the updates:
  // just the new account and then its choice as the default.
  expect(updates.map(({ body }) => body)).toMatchObject([{ action: 'CREATE' }, { action: 'MODIFY' }]);
});

test('a test-kit claim with a brand of its own reaches its confirmation', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  await readReceipt(app);
  await next(app);
  await app.sees('Choose a brand.');
  await finishReceipt(app);
  await app.fill('Amount paid', '24.98');
  await next(app);
  await chooseRadio(app, 'injury', 'No');
  await chooseRadio(app, 'other insurance', 'Yes');
  await app.press('Add insurance');
  await app.press(/^Medicare/);
  await next(app);
  await app.fill('Policyholder’s name', 'Maria Alvarez');
  await app.fill('member ID', '1EG4TE5MK73');
  await openCalendar(app, 'Policyholder’s date of birth');
  await app.press('Select date');
  await app.press('Save insurance');
  await app.sees('ID 1EG4TE5MK73');
  await next(app);
  await app.sees('Contact and reimbursement');
  await app.back();
  await app.sees('In review');
  await next(app);
  await submitClaim(app);
  await app.sees('Your claim was submitted');

  // The member went back to the receipt and forward again after saving the insurance, which must
  // not save it a second time.
  expect(await sandbox.requests('ADD_ADDITIONAL_INSURANCE')).toHaveLength(1);
  const [submission] = await sandbox.requests('SUBMIT_CLAIM_DRAFT');
  // The total is not the 24.98 typed above: it went from 26.07 to 27.07, and the claim carries
  // both values and a flag for the change.
  expect(submission?.body).toMatchObject({
    claimHeader: { totalAmount: { prevValue: 26.07, value: 27.07, valueChanged: true } },
    extractDataFlags: { testKit: { brands: ['Swiftcheck'], numberOfTests: 2 } },
  });
});

test('an accident claim and a health screening reach their confirmation', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  await openSubmission(app);
  await startSupplemental(app);
  await answer(app, 'Accident', 'Accidente');
  await choosePatient(app);
  // Until the accident is described, neither the button nor the heading of the next section may
  // let the member move on.
  await expect(app.control(/^Continue$/)).toBeDisabled();
  await expect(app.control(/^Care providers/)).toBeDisabled();
  await describeAccident(app);
  await goOn(app);
  await expect(app.page.locator(':focus')).toContainText(/^Care providers/);
  await app.press('Add a care provider');
  await addProvider(app);
  await goOn(app);
  await app.press('Add a facility');
  await app.fill('Facility’s name', 'Valley Mercy Hospital');
  await pickDates(app, 'Date of admission', 'Date of discharge');
  await app.pressId('claims.addEntry.add');
  await app.sees('Discharged');
  // An accident claim goes on without a facility, so the one just added can be removed again and
  // the section left empty.
  await app.press('Remove Valley Mercy Hospital');
  await app.doesNotSee('Discharged');
  await goOn(app);
  await chooseRadio(app, 'employed', 'Yes');
  // A week has 168 hours, so 169 is just too many. The value survives the way back and forth but
  // keeps the button disabled, until 40 takes its place.
  await app.fill('Hours worked', '169');
  await app.press('Previous');
  await goOn(app);
  await expect(app.page.getByRole('textbox', { name: 'Hours worked' })).toHaveValue('169');
  await expect(app.control(/^Continue$/)).toBeDisabled();
  await app.fill('Hours worked', '40');
  await goOn(app);
  await attachBill(app, 'clean');
  await goOn(app);
  await app.press('I certify that');
  await sandbox.fail({ kind: 'status', operation: 'SUBMIT_SUPPLEMENTAL_CLAIM', status: 503, times: 1 });
  await goOn(app);
  await app.sees('We couldn’t submit your claim');
  // Both clicks happen within one call in the page, closer together than two separate test steps
  // could be, so the form has to ignore the second by itself.
  await app.control(/^Submit claim$/).evaluate((button: HTMLElement) => [button.click(), button.click()]);
  await app.sees('We’ve received your claim');
  const submissions = await sandbox.requests('SUBMIT_SUPPLEMENTAL_CLAIM');
  // The first attempt failed and the double click led to one success; a third entry would be a
  // duplicate claim.
  expect(submissions.map(({ status }) => status)).toEqual([503, 200]);

  await app.press('Submit another claim');
  await startSupplemental(app);
  await answer(app, 'Health screening', 'Examen preventivo');
  // Pressed on the empty form on purpose, to bring up the message about the missing test.
  await app.press(/^Submit claim$/);
  await app.sees('Tell us which test it was.');
  await select(app, 'Patient', 'Daniel');
  await app.fill('Care provider', 'Northgate Laboratories');
  await app.press('Choose a test');
  await app.press(/^Other/);
  await expect(app.control(/^Save$/)).toBeDisabled();
  await app.fill('Name of the test', 'Bone density scan');
  await app.press(/^Save$/);
  await pickDates(app, 'Date of the test');
  await app.press(/^Submit claim$/);
  await app.sees('We’ve received your claim');
  await app.press('View submitted claims');
  await app.tab(/Supplemental/);
  await app.sees('Daniel');
});

/**
 * Checks the shape alone, two digits, two digits and four digits between slashes, and so accepts
 * any day written that way.
 */
const today = expect.stringMatching(/^\d\d\/\d\d\/\d{4}$/);
const stay = [{ admissionDate: today, dischargeDate: today, name: 'Valley Mercy Hospital' }];

/**
 * Each entry fills in its own first section and names the sections expected in the claim. The
 * facility list has a second use: when it isn't empty, the test also adds a facility on the way.
 */
const OTHER_BENEFITS = [
  {
    submissionType: 'SUPPLEMENTAL_CLAIMS_CRITICAL_ILLNESS',
    // Only Stroke is chosen, but the claim is expected to carry three disease categories with a
    // selected flag on the diseases. The empty objects below match whatever stands in their place,
    // yet still fix the position and number of the entries.
    async describe(app: App) {
      await answer(app, 'Critical illness', 'Enfermedad grave');
      await choosePatient(app);
      await app.press('Choose conditions');
      await app.press('Stroke');
      await app.press(/^Done$/);
      await app.fill('Describe the illness', 'Ischemic stroke');
      await pickDates(app, 'Date of the first treatment');
      await chooseRadio(app, 'similar condition', 'No');
    },
    sections: {
      CRITICAL_ILLNESS_CLAIM_INFO: {
        diseaseCategories: [{}, { diseases: [{ selected: false }, {}, { id: 'STROKE', selected: true }] }, {}],
        hasPreviousSimilarCondition: false,
        natureOfIllness: 'Ischemic stroke',
        treatmentDate: today,
      },
      FACILITY_INFORMATION: [],
    },
  },
  {
    submissionType: 'SUPPLEMENTAL_CLAIMS_HOSPITAL_CARE',
    // The stay is chosen before its reason, and the reason decides the submission type: pregnancy
    // leads to hospital care, another reason to hospital indemnity.
    async describe(app: App) {
      await app.press(/^Hospital stay/);
      await answer(app, 'For pregnancy', 'Por embarazo');
      await choosePatient(app);
      await pickDates(app, 'Date the pregnancy', 'Date of delivery', 'First day of the last period');
      await chooseRadio(app, 'pregnant before', 'Yes');
      await select(app, 'Type of delivery', 'Cesarean');
      await chooseRadio(app, 'complications', 'No');
    },
    sections: {
      PREGNANCY_CLAIM_INFO: {
        dateOfDelivery: today,
        expectedTypeOfDelivery: 'CESAREAN',
        hasBeenPregnantBefore: true,
        hasPregnancyComplications: false,
      },
      FACILITY_INFORMATION: stay,
    },
  },
  {
    submissionType: 'SUPPLEMENTAL_CLAIMS_HOSPITAL_INDEMNITY',
    async describe(app: App) {
      await app.press(/^Hospital stay/);
      await answer(app, 'For another reason', 'Por otro motivo');
      await choosePatient(app);
      await app.fill('Reason for the stay', 'Pneumonia');
      await pickDates(app, 'Date of the diagnosis');
    },
    sections: {
      OTHER_HOSPITAL_STAY_CLAIM_INFO: { diagnosisDate: today, instanceType: 'FIRST', natureOfStay: 'Pneumonia' },
      FACILITY_INFORMATION: stay,
    },
  },
];

test('illness, pregnancy and hospital claims each send their own sections', async ({ app, sandbox }) => {
  test.slow();
  await app.signIn('maria.alvarez');
  await openSubmission(app);

  for (const benefit of OTHER_BENEFITS) {
    const { sections, submissionType } = benefit;
    await startSupplemental(app);
    await benefit.describe(app);
    await select(app, 'first claim', 'Yes');
    await goOn(app);
    await app.press('Add a care provider');
    await addProvider(app);
    await goOn(app);
    // Where a stay is expected, the form must refuse to go on until a facility has been added. For
    // critical illness the list is empty and the section is passed over.
    if (sections.FACILITY_INFORMATION.length > 0) {
      await expect(app.control(/^Continue$/)).toBeDisabled();
      await app.press('Add a facility');
      await app.fill('Facility’s name', 'Valley Mercy Hospital');
      await pickDates(app, 'Date of admission', 'Date of discharge');
      await app.pressId('claims.addEntry.add');
    }
    await goOn(app);
    // The question about employment is left unanswered here and must not block the claim.
    await app.sees(/employed/);
    await goOn(app);
    await attachBill(app, 'clean');
    await goOn(app);
    await app.press('I certify that');
    await goOn(app);
    await app.sees('We’ve received your claim');

    // Requests pile up over the rounds of the loop, so the last one is the claim just sent.
    const sent = (await sandbox.requests('SUBMIT_SUPPLEMENTAL_CLAIM')).at(-1);
    // The details travel as JSON text inside the body. The schema makes the test fail clearly if
    // that text is absent, and parsing it allows a comparison by field, in which further fields
    // are ignored.
    const { claimDetails } = z.object({ claimDetails: z.string() }).parse(sent?.body);
    expect(JSON.parse(claimDetails)).toMatchObject({
      memberInfo: { patientFirstName: 'Maria' },
      sections: { ...sections, CARE_PROVIDER_INFORMATION: [{ name: 'Priya Raman', phoneNumber: '9165550142' }] },
      selfAttested: true,
      submissionType,
    });
    // Leads back to the start of a new claim, which the next round of the loop relies on.
    await app.press('Submit another claim');
  }
});
