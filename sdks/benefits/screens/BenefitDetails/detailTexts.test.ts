/*
 * Pins down that only the first stretch with a hash sign is cut, along with the whitespace around
 * it.
 */
import { displayGroupRetireeSolutionsLimitations } from './detailTexts';

test.each([
  ['#L12  20 visits a year', '20 visits a year'],
  ['Covered #A1\n\nonce #B2  a year', 'Coveredonce #B2  a year'],
  ['Up to 20  visits', 'Up to 20  visits'],
  ['Up to 20  visits: #L3  see your plan', 'Up to 20  visits:see your plan'],
])('the limitation %j reads %j', (text, expected) => {
  expect(displayGroupRetireeSolutionsLimitations(text)).toBe(expected);
});
