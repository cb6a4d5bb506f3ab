/*
 * Checks similarity in both argument orders, with and without regard to case.
 */
import { similarity } from './similarity';

// "flaw" and "lawn" are two edits apart over four letters, hence 0.5.
test.each([
  ['', '', false, 1],
  ['dose', '', false, 0],
  ['flaw', 'lawn', false, 0.5],
  ['vaccine', 'vaccines', false, 0.875],
  ['CARD', 'Car', false, 0.75],
  ['CARD', 'Car', true, 0.25],
])('"%s" and "%s" (case-sensitive: %s) are %d alike, either way round', (first, second, caseSensitive, expected) => {
  expect(similarity(first, second, caseSensitive)).toBe(expected);
  expect(similarity(second, first, caseSensitive)).toBe(expected);
});
