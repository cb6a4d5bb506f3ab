/*
 * Pins down how age ranges are worded and which record supplies a member's cost and the bill.
 * Tables of cases call the helpers directly, without rendering, and small fixtures vary the prices
 * between numbers, texts and zeros.
 */
import type { OfficeVisitCost } from '../../services/types';
import { getMemberCost, getProviderBill } from '../../utils/providerCosts';
import { getAgePreferenceContent } from './agePreference';

const texts = {
  birthOlder: 'all ages',
  birthTo: 'birth to',
  notAvailable: 'none',
  yearOlder: 'and older',
  years: 'years',
};

test.each([
  [0, 99, 'all ages'],
  [18, 99, '18 and older'],
  [0, 17, 'birth to 17 years'],
  [18, 65, '18 - 65 years'],
  [30, 20, 'none'],
  [undefined, undefined, 'none'],
])('patients from %s to %s: %s', (minimum, maximum, expected) =>
  expect(getAgePreferenceContent(texts, minimum, maximum)).toBe(expected),
);

/**
 * The bill defaults to 200, so visitFor(0) is a free visit with a known price, whereas visitFor(0,
 * 0) is expected to be passed over for the procedure.
 */
const visitFor = (memberResponsibility: number | string, estimatedBill: number | string = 200): OfficeVisitCost => ({
  providerList: [{ addressId: 'a', costInfo: { estimatedBill, memberResponsibility }, providerId: 'p' }],
  serviceNames: [],
});
const procedure = { affiliationList: [], costInfo: { memberResponsibility: 80 }, id: 'p' };
const freeProcedure = { affiliationList: [], costInfo: { estimatedBill: 90, memberResponsibility: 0 }, id: 'p' };
/**
 * With an estimate of 1890 beside it, a totalYouPay of 0 is expected as $0.00; the case below that
 * has an average alone expects $900.00 instead.
 */
const colonoscopy = { totalAverageCost: 2100, totalEstimateCost: 1890, totalYouPay: 0 };

test.each([
  ['an office visit', procedure, visitFor(30), '$30.00'],
  ['a text of the back end', procedure, visitFor('Not yet known'), 'Not yet known'],
  ['a free visit', procedure, visitFor(0), '$0.00'],
  ['a free treatment', { eycCostInfo: colonoscopy, id: 'p' }, undefined, '$0.00'],
  ['a free procedure', freeProcedure, undefined, '$0.00'],
  ['a procedure, where nothing is known of a visit', procedure, visitFor(0, 0), '$80.00'],
  ['a procedure, where a visit’s bill is a word', procedure, visitFor(0, 'Not Available'), '$80.00'],
  ['a procedure, where a visit’s bill is a text of 0', procedure, visitFor('0.00', '0.00'), '$80.00'],
  ['an average treatment', { eycCostInfo: { totalAverageCost: 900, totalYouPay: 0 }, id: 'p' }, undefined, '$900.00'],
  ['a visit whose price is a text', { id: 'p' }, visitFor('25'), '$25.00'],
  ['a visit without any price', { id: 'p' }, visitFor('Not available'), 'Not available'],
  ['nothing', { id: 'p' }, undefined, undefined],
])('the cost is that of %s', (_case, provider, visit, expected) =>
  expect(getMemberCost(provider, visit)).toBe(expected),
);

test('the bill comes from the same record, and is never nothing', () => {
  // The member pays nothing here, yet the bill is the visit's 200.
  expect(getProviderBill(procedure, visitFor(0))).toBe('$200.00');
  // The visit is passed over, and procedure has a member cost but no bill, so no text is expected.
  expect(getProviderBill(procedure, visitFor('0.00', '0.00'))).toBeUndefined();
});
