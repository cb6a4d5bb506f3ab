/*
 * Pins down how an edit of a masked phone number becomes the next shown text, first as single
 * edits from a table and then as a run of key presses.
 */
import { editMasked } from './mask';

// Each row holds the case name, the text shown before, the text after the raw edit and the text
// that must be shown next.
test.each([
  ['writes no trailing punctuation', '(55', '(555', '(555'],
  ['writes punctuation before the next digit', '(555', '(5550', '(555) 0'],
  ['refuses an eleventh digit', '(555) 010-4477', '(555) 010-44779', '(555) 010-4477'],
  ['refuses a letter', '(555', '(555a', '(555'],
  ['takes a pasted number', '', '+1 555.010.4477', '(555) 010-4477'],
  ['refuses a number of another country', '', '+44 20 7946 0958', ''],
  ['keeps the sign of a country code', '', '+', '+'],
  ['keeps the sign of another country', '+', '+5', '+5'],
  ['refuses what follows it', '+5', '+51', '+5'],
  ['takes the code of this country', '+', '+1', '(1'],
  ['takes a number with its country code', '(155) 501-0447', '(155) 501-04477', '(555) 010-4477'],
  ['drops punctuation with its digit', '(555) 0', '(555) ', '(555'],
  ['deletes across punctuation', '(555) 012-4477', '(555) 0124477', '(555) 014-477'],
  ['can be emptied', '(5', '(', ''],
])('masked entry %s', (_case, previous, edited, expected) => {
  expect(editMasked('(___) ___-____', previous, edited)).toBe(expected);
});

// Every key is added to what the step before returned, so the refusals build on each other: "+"
// stays, "+5" stays, and the later keys leave "+5" as it is.
test('a number of another country that is typed key by key does not turn into one of this country', () => {
  const typed = Array.from('+52 1 55 1234 5678').reduce(
    (shown, key) => editMasked('(___) ___-____', shown, shown + key),
    '',
  );
  expect(typed).toBe('+5');
});
