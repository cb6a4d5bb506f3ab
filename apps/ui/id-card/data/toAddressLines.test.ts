/*
 * Checks that street lines keep their order above the city and that an empty one leaves no gap.
 */
import { toAddressLines } from './toAddressLines';

test.each([
  [['12 Alder St', 'Apt 4'], '12 Alder St,\nApt 4,\nSacramento, CA 95814'],
  [['12 Alder St', ''], '12 Alder St,\nSacramento, CA 95814'],
])('the street lines %j stand above the city', (line, expected) => {
  expect(toAddressLines({ city: 'Sacramento', line, postalCode: '95814', state: 'CA' })).toBe(expected);
});
