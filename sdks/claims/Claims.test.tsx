/*
 * Checks the claims screens through their navigator, with canned answers in place of the service.
 * A test opens one screen with the answers and features it needs, acts as a member would, and
 * looks at the text and roles on show. Answers are keyed by request and may be data, an HTTP error
 * or a function that returns a promise. Where something must be absent, most tests first wait for
 * content that proves the screen has loaded.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { Claims } from '@core/models';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { ClaimsNavigator } from './ClaimsNavigator';
import { ClaimsFeatures as Flag, Screen } from './contract';
import { claimLines, medicalClaim } from './mocks/claims';

/**
 * `options` is spread last, so whatever a test passes there wins over the defaults.
 */
const open = (name: Screen, options: Parameters<typeof renderScreen>[1], params?: object) =>
  renderScreen(<ClaimsNavigator />, { hosted: true, params: { screen: name, params }, ...options });

/**
 * `findByRole` waits for the element, so a press may directly follow a step that is still loading.
 */
const press = async (role: 'button' | 'link', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));

// Neither case gives a line the member's share or the paid amount, so adding up the lines would
// come to zero for both.
test.each([
  ['no amounts', undefined],
  ['only their charge', { totalChargeAmt: 100 }],
])('a claim whose lines carry %s shows its own, not zero', async (_case, ofLine) => {
  // The claim's own figures agree with each other: 31.50 and 68.50 make the charge of 100.
  const amount = { mbrResponsibilityAmt: 31.5, paidAmt: 68.5, totalChargeAmt: 100 };
  const GET_CLAIM_DETAILS = { ...medicalClaim, amount, services: [{ amount: ofLine, serviceDesc: 'Office visit' }] };
  await open(Screen.CLAIM_DETAILS, { answers: { GET_CLAIM_DETAILS } }, { claimNumber: medicalClaim.clmId });
  expect(await screen.findAllByText('$31.50')).toHaveLength(2);
  expect(screen.getByText('-$68.50')).toBeVisible();
});

test('a service that costs nothing says so', async () => {
  // Zero is falsy, so a plain truth test on the amount would drop it. The second service costs 12,
  // which leaves exactly one line to match $0.00; `findByText` fails on several.
  const services = [0, 12].map((mbrResponsibilityAmt) => ({ amount: { mbrResponsibilityAmt }, serviceDesc: 'Visit' }));
  await open(
    Screen.CLAIM_DETAILS,
    {
      answers: { GET_CLAIM_DETAILS: { ...medicalClaim, services } },
      features: [Flag.CLAIMS_SHOW_ME_MATH_DETAILED_PLAN],
    },
    { claimNumber: medicalClaim.clmId },
  );
  expect(await screen.findByText('What you pay: $0.00')).toBeVisible();
});

test('the list tells no price of a claim that is still pending, not even zero', async () => {
  const pending = { code: Claims.ClaimStatusCode.PENDING, name: 'Pending' };
  // The zero is deliberate: an amount is there, and only the pending status keeps it from being
  // shown.
  const claim = { ...medicalClaim, amount: { mbrResponsibilityAmt: 0 }, clmStatusCd: pending };
  const answers = { GET_CLAIMS_SUMMARY: { claims: [claim] } };
  await open(Screen.CLAIMS_SUMMARY, { answers }, { claimType: 'medical' });
  const row = await screen.findByRole('link', { name: /Pending/ });
  // The pattern allows no dollar sign between "Received" and the end of the row's name, so a price
  // of any size would fail here, not just zero.
  expect(row).toHaveAccessibleName(/Received [^$]*$/);
  expect(screen.queryByText('$0.00')).toBeNull();
});

test('a claim without a date of service does not keep the others away', async () => {
  // The explicit undefined removes the date that the spread brought in. The claims have different
  // ids, so both must show up as rows of their own.
  const claims = [{ ...medicalClaim, clmId: '1', clmStartDt: undefined }, medicalClaim];
  await open(Screen.LANDING, { answers: { GET_CLAIMS_SUMMARY: { claims } } });
  expect(await screen.findAllByTestId('claims.summary.claim')).toHaveLength(2);
});

describe('the price of a pharmacy claim', () => {
  // `claimLines` comes after the medical claim and wins over it, and the class code then makes it
  // a pharmacy claim. Only the pharmacy's name varies between the tests.
  const detailsAt = (organizationNm: string) => ({
    ...medicalClaim,
    ...claimLines,
    clmClassCd: { code: Claims.ClaimTypeCode.PHARMACY },
    pharmacyProvider: { organizationNm },
    prescriptions: [{ refillNbr: 1, rxNbr: '7001' }],
  });
  const params = { claimNumber: medicalClaim.clmId };

  test('can be asked for again after a failure', async () => {
    // Kept in a variable because the test changes it after the screen is open.
    const answers: CannedAnswers = {
      GET_CLAIM_DETAILS: detailsAt('Corner Pharmacy'),
      GET_TRUE_PATIENT_RESPONSIBILITY: httpError(500),
    };
    await open(Screen.CLAIM_DETAILS, { answers }, params);
    await press('button', 'View price');
    expect(await screen.findByText(/couldn’t get the price/)).toBeVisible();

    // Replaces the failure in the same object, without a new render, so the second press is a
    // retry on the same screen. The old error has to go once the price arrives.
    answers.GET_TRUE_PATIENT_RESPONSIBILITY = { details: { responsibilityCost: '7.25' } };
    await press('button', 'View price');
    expect(await screen.findByText('$7.25')).toBeVisible();
    expect(screen.queryByText(/couldn’t get the price/)).toBeNull();
  });

  test('is not offered for the specialty pharmacy', async () => {
    await open(
      Screen.CLAIM_DETAILS,
      { answers: { GET_CLAIM_DETAILS: detailsAt('NORVIX SPECIALTY PHCY SER LLC') } },
      params,
    );
    // Waits for the breakdown, since before the claim has loaded the price would be missing for
    // any pharmacy.
    await screen.findByText('Cost Breakdown');
    expect(screen.queryByText('Last price paid')).toBeNull();
  });
});

test.each([
  [Screen.LANDING, 'claims.landing'],
  [Screen.ONLINE_CLAIMS, 'claims.viewOnlineClaims.claim'],
])('%s offers to submit a claim only to members who may', async (name, always) => {
  // A function, so that each call searches what is on screen at that moment. The pattern takes
  // "Submit a claim" as well as wordings with something before "claim".
  const offers = () => screen.queryAllByText(/^Submit an? .*claim$/i);
  const { unmount } = await open(name, {});
  // `always` is a test ID that is present with or without the feature. Finding it first shows that
  // the offers are missing, not merely late.
  await screen.findAllByTestId(always);
  expect(offers()).toEqual([]);
  // Takes the first render down, so that the second is judged on its own.
  await unmount();

  await open(name, { features: [ChatbotFeatures.CLAIMS_SUBMIT] });
  await screen.findAllByTestId(always);
  expect(offers()).not.toEqual([]);
});

// A 404 means that there are none, so the button is disabled. A 500 leaves the question open, so
// the button stays usable.
test.each([
  ['has no statements', 404, /no statements of this kind/, true],
  ['cannot be checked', 500, /couldn’t check for these statements/, false],
])('an EOB card that %s says so', async (_case, status, message, disabled) => {
  await open(Screen.EOB_LANDING, { answers: { GET_EOB_SUMMARY: httpError(status) }, features: [Flag.EOB_DENTAL] });
  expect(await screen.findByText(message)).toBeVisible();
  expect(screen.getByRole('button', { disabled, name: 'View dental EOBs' })).toBeVisible();
  // Only the dental feature is switched on, so no medical card may appear.
  expect(screen.queryByText('Medical EOBs')).toBeNull();
});

test('who may no longer submit claims still finds those already sent', async () => {
  // Viewing is switched on without CLAIMS_SUBMIT: the way to claims already sent must not depend
  // on the right to send new ones.
  await open(Screen.LANDING, { features: [Flag.VIEW_ONLINE_CLAIMS] });
  await press('button', 'View submitted claims');
  expect(await screen.findByTestId(/^claims.viewOnlineClaims/)).toBeVisible();
});

test('an EOB that is e-mailed late is not taken for that of the next claim', async () => {
  // Holds the answer back until the test resolves it, which fixes the order: send, move on to
  // another claim, and only then let the e-mail succeed.
  const answer = Promise.withResolvers<object>();
  const answers = { EMAIL_PENDING_EOB: () => answer.promise };
  const { navigation } = await open(Screen.EMAIL_EOB, { answers }, { claimId: 'earlier' });
  await userEvent.paste(await screen.findByTestId('claim.emailEob.emailInput'), 'a@example.com');
  await press('button', 'Send');

  const { clmId: claimNumber } = medicalClaim;
  await act(async () => navigation.navigate(Screen.CLAIM_DETAILS, { claimNumber }));
  await screen.findByTestId('claims.details.eob');
  // By now the details of the other claim are on screen. `act` lets the updates that follow from
  // the late answer finish before the check; without it the confirmation could be missed.
  await act(async () => answer.resolve({}));
  expect(screen.queryByText(/^We’ll email your explanation/)).toBeNull();
});

test('a failed e-mail of the required documents keeps the addresses', async () => {
  const { calls } = await open(Screen.EMAIL_DOCUMENTS, { answers: { EMAIL_CLAIM_REQUIREMENTS: httpError(500) } });
  const field = await screen.findByTestId('claim.emailDoc.emailInput');
  await userEvent.paste(field, 'a@example.com, b@example.com');
  await press('button', 'Send');
  expect(await screen.findByText('We couldn’t send the email')).toBeVisible();
  expect(field).toHaveDisplayValue('a@example.com, b@example.com');
  // One press, one request: the failure is reported without a silent second try.
  expect(calls('EMAIL_CLAIM_REQUIREMENTS')).toHaveLength(1);
});
