/*
 * Pins down the rules of the plain functions behind the claim screens, without rendering a
 * component. Small records are built through the schemas by line and claimWith, so that a case
 * names little more than the fields it is about. Several expectations compare whole results, which
 * also proves that nothing else is in them.
 */
import { ClaimSchema, ClaimStatus, ClaimSubType, ClaimType, ServiceLineSchema } from '@models/lib/claims';
import { PATIENT_VIEW_ONLY } from '@models/lib/common';
import { DateTime } from 'luxon';

import { toClaimSummaryItem, toClaimSummaryItems } from '../claim/toClaimSummaryItem';
import { claimsContent } from '../content';
import { sumAmounts } from '../costs/columns';
import { describeService } from '../costs/describeService';
import { eobEmailValidationSchema } from '../documents/eobEmailValidation';
import { selectBillingTerms } from '../money/useBillingTermsData';
import { getPrescriptionFacts } from '../pharmacy/PrescriptionDetails';
import { reorderColumns } from '../pharmacy/usePharmacyCostBreakdown';
import { getDenialReasons } from './ClaimInfoFeedback';
import { getTimelineDates, toSteps } from './getTimelineDates';

/**
 * Takes just the amounts, as the rest is the same for each line.
 */
const line = (financialSummary: object) =>
  ServiceLineSchema.parse({ explanationCodes: [], financialSummary, traceNumber: '1' });

// Two equal lines carry six explanations between them. The text for the patient alone turns into
// the given 'hidden', repeats fall together, and the entry with a code but no display adds
// nothing.
test('each reason for a denial is told once, and none that only the patient may see', () => {
  const explanationCodes = [{ display: PATIENT_VIEW_ONLY }, { display: 'Too late' }, { code: 'C' }];
  const servicesRendered = [0, 1].map(() => ({ ...line({}), explanationCodes }));
  expect(getDenialReasons({ servicesRendered }, 'hidden')).toEqual(['hidden', 'Too late']);
});

// Fields without a value are dropped by the flatMap. The one '0' left is the refill number, for
// which zero is a real answer, unlike for the days of supply.
test('a medicine for no number of days has none to show', () => {
  const facts = getPrescriptionFacts({ daysSupply: 0, refillNumber: 0 }, claimsContent.EN.prescriptionDetails);
  expect(facts.flatMap(({ value }) => value ?? [])).toEqual(['0']);
});

// The discounts make 10 + 5.25 = 15.25, and the 30 billed on one line is enough for a total. The 4
// in coveredInPlan stands on the first line alone, so no total comes of it. toEqual ignores keys
// that are undefined, so an unknown total may be either undefined or absent.
test('totals add up, and one is unknown if no service tells its part, or not every one a reduction', () => {
  const lines = [line({ billedByProvider: 30, coveredInPlan: 4, planDiscount: 10 }), line({ planDiscount: 5.25 })];
  expect(sumAmounts(lines)).toEqual({ amountBilled: 30, billedByProvider: 30, planDiscount: 15.25 });
});

// Facility and institutional services go by their revenue entry, with display ahead of text. An
// empty display still wins over 'Room', so it counts as given. A professional service, or one
// without revenue, falls back to the procedure.
test.each([
  [{ claimSubType: ClaimSubType.Facility, revenue: { text: 'Room' } }, 'Room'],
  [{ claimSubType: ClaimSubType.Institutional, revenue: { display: '', text: 'Room' } }, ''],
  [{ claimSubType: ClaimSubType.Professional, revenue: { display: 'Room' } }, 'Visit'],
  [{ claimSubType: ClaimSubType.Facility }, 'Visit'],
])('a service is described by whoever bills it (%#)', (fields, description) =>
  expect(describeService({ procedure: { code: '1', display: 'Visit' }, ...fields })).toBe(description),
);

// The last column names the terms that go missing compared with a claim for which all four amounts
// are known. A coinsurance of 0 is a known amount, so its term stays. For a medical claim the
// spending account is the one term that depends on these amounts.
test.each([
  ['EN', ClaimType.Pharmacy, {}, ['Spending account paid', 'Last price paid', 'Coinsurance', 'Copayment']],
  ['EN', ClaimType.Pharmacy, { coinsurance: 0 }, ['Spending account paid', 'Last price paid', 'Copayment']],
  ['ES', ClaimType.Pharmacy, { lastPricePaid: 4 }, ['Cuenta de gastos pagada', 'Coseguro', 'Copago']],
  ['ES', ClaimType.Medical, {}, ['Cuenta de gastos pagada']],
] as const)('in %s the terms of a %s claim with %j leave out %j', (language, type, amounts, left) => {
  const texts = claimsContent[language].billingTermsData;
  const all = { coinsurance: 1, copay: 1, lastPricePaid: 1, spendingAccountPaid: 1 };
  const names = selectBillingTerms(texts, type, amounts).map(({ name }) => name);
  const missing = selectBillingTerms(texts, type, all).filter(({ name }) => !names.includes(name));
  // Both sides are sorted, so the order of the terms is not tested here. The expected names are
  // copied first because they are readonly.
  expect(missing.map(({ name }) => name).sort()).toEqual([...left].sort());
});

// The named columns come first in the order given, and 'c', which is not named, follows them. 'x'
// has no column and 'd' has no label, so neither shows up.
test('columns keep their order, without those that have no label', () => {
  expect(reorderColumns({ b: 'B', a: 'A', c: 'C', d: null }, ['a', 'x', 'b'])).toEqual([
    ['a', 'A'],
    ['b', 'B'],
    ['c', 'C'],
  ]);
});

// A lone comma counts as invalid and not as empty, and a semicolon does not part two addresses.
// With four entries the number is reported first, although the last is no address either. Capitals
// and dots are accepted.
test.each([
  ['', 'required'],
  [' , ', 'invalid'],
  ['Ana@Example.com; x', 'invalid'],
  ['ana@example', 'invalid'],
  ['ana@-example.com', 'invalid'],
  ['a@b.co, c@d.co, e@f.co, nothing', 'too many'],
  ['Ana@Example.com, bo.b@mail.example.org', undefined],
])('the addresses "%s" are %s', (email, message) => {
  // The arguments are the messages themselves, so a case can name the rule that failed. Only the
  // first issue is compared.
  const { error } = eobEmailValidationSchema('invalid', 'too many', 'required').safeParse({ email });
  expect(error?.issues[0]?.message).toBe(message);
});

/**
 * A medical claim with a start date, a price of zero, and neither an identifier nor the later
 * dates. Tests that need more spread their own fields over it.
 */
const claimWith = (code: ClaimStatus) =>
  ClaimSchema.parse({
    billablePeriod: { start: '2026-01-02' },
    financialSummary: { patientResponsibility: 0 },
    identifier: [],
    insurance: { coverage: {} },
    patient: { name: { family: '', given: [] } },
    provider: {},
    status: { code },
    supportingInfo: {},
    type: { code: ClaimType.Medical },
  });

// None of the three has an identifier, so the row ids have to differ without the help of one.
test('a claim that is listed twice under its number has two rows', () => {
  const claims = [ClaimStatus.Denied, ClaimStatus.Approved, ClaimStatus.Pending].map(claimWith);
  const rows = toClaimSummaryItems(claims, { patientViewOnly: '', providerNotAvailable: '' });
  expect(new Set(rows.map(({ rowId }) => rowId)).size).toBe(3);
});

// Both claims carry a patientResponsibility of 0. The pending one has to lose it, while the
// approved one keeps the zero as a real price.
test('a pending claim has no price yet, not even zero', () => {
  const texts = { patientViewOnly: '', providerNotAvailable: '' };
  const priceOf = (code: ClaimStatus) => toClaimSummaryItem(claimWith(code), texts).whatYouPay;
  expect([priceOf(ClaimStatus.Pending), priceOf(ClaimStatus.Approved)]).toEqual([undefined, 0]);
});

// Both dates are filled in, so there are three steps for each status and the icon can be checked
// by position. A denial shows 'close-circle', which is the icon of its status without '-outline'.
test.each([
  [ClaimStatus.Approved, undefined],
  [ClaimStatus.Denied, 'close-circle'],
  [ClaimStatus.Pending, undefined],
])('a claim with the status %s ends with an icon of its own: %s', (code, icon) => {
  const claim = { ...claimWith(code), supportingInfo: { processDate: '2026-05-04', receiveDate: '2026-05-02' } };
  const steps = toSteps(getTimelineDates(claim, claimsContent.EN.claimsHistorySummary, ''), claim.status);
  expect(steps.map((step) => step.icon?.name)).toEqual([undefined, undefined, icon]);
});

// There is no receive date, so two of the three steps remain, and the last of those is the current
// one.
test('a pending claim stands at today, and a step without a date is left out', () => {
  const claim = claimWith(ClaimStatus.Pending);
  const steps = toSteps(getTimelineDates(claim, claimsContent.ES.claimsHistorySummary, 'Pendiente'), claim.status);
  expect(steps.map(({ current, title }) => [title, current])).toEqual([
    ['Fecha del servicio', false],
    ['Reclamación pendiente', true],
  ]);
  // Worked out from the clock, as the step is. The month comes first here too, although the texts
  // are Spanish.
  expect(steps[1]?.subtitle).toBe(DateTime.now().toFormat('MM/dd/yyyy'));
});
