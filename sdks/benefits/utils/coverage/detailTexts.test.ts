/*
 * Pins down how limitations, flags and network values are turned into readable text, down to the
 * exact blanks.
 */
import { displayGroupRetireeSolutionsLimitations, formatNetworkValues, isYes } from './detailTexts';

// In the last row ' 20  ' fits the pattern too but has no '#', so it stays. The later ' #L3  '
// goes with its blanks, which joins 'visits:' to 'see'.
test.each([
  ['#L12  20 visits a year', '20 visits a year'],
  ['Covered #A1\n\nonce #B2  a year', 'Coveredonce #B2  a year'],
  ['Up to 20  visits', 'Up to 20  visits'],
  ['Up to 20  visits: #L3  see your plan', 'Up to 20  visits:see your plan'],
])('the limitation %j reads %j', (text, expected) => {
  expect(displayGroupRetireeSolutionsLimitations(text)).toBe(expected);
});

test('a flag can arrive as a letter, a word or a boolean', () => {
  expect(['Y', 'Yes', true, 'N', false, undefined].map(isYes)).toEqual([true, true, true, false, false, false]);
});

// Visits before ' :' move to the front, and the label then loses its own colon.
test.each([
  [[{ label: 'Copay: ', value: '$25 per visit' }], 'Copay: $25 per visit'],
  [[{ label: 'Copay: ', value: '1st visit :  $25 + 10% coinsurance' }], '1st visit: Copay $25 + 10% coinsurance'],
  [[{ label: '20% Coinsurance: ', value: '4+ visits :' }], '4+ visits: 20% Coinsurance'],
  [[{ label: '20% Coinsurance: ', value: '4+ visits :  [[30%]]' }], '4+ visits: 20% Coinsurance (30%)'],
  [[], '$0'],
])('the cell %j reads %j', (values, expected) => {
  expect(formatNetworkValues(values)).toEqual([expected]);
});
