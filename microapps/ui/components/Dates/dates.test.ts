/*
 * Checks the shaping of typed dates and their validation with tables of inputs, including both
 * limits of the range and a pattern with another separator.
 */
import { formatDateInput } from './formatDateInput';
import { validateDateInput } from './validateDateInput';

test.each([
  ['', '', ''],
  ['//', '', ''],
  ['1', '1', '1'],
  ['12', '12/', '12'],
  ['123', '12/3', '12/3'],
  ['1231', '12/31/', '12/31'],
  ['12-31-2024', '12/31/2024', '12/31/2024'],
  ['12/31/20245', '12/31/2024', '12/31/2024'],
])('%j is typed as %j, or %j while deleting', (text, typed, deleted) => {
  // A full part gains its separator while typing, but not while deleting: '12' becomes '12/' or
  // stays '12'.
  expect(formatDateInput(text)).toBe(typed);
  expect(formatDateInput(text, undefined, { addTrailingSeparator: false })).toBe(deleted);
});

/**
 * Months count from 0, so this is the whole of 2024. Both limits are accepted below.
 */
const [min, max] = [new Date(2024, 0, 1), new Date(2024, 11, 31)];

test.each([
  ['12/31/24', 'invalidFormat', undefined],
  ['2/3/2024', 'invalidFormat', undefined],
  ['02/30/2024', 'invalidDate', undefined],
  ['13/01/2024', 'invalidDate', undefined],
  ['01/01/2025', 'dateOutOfRange', new Date(2025, 0, 1)],
  ['01/01/2024', null, min],
  ['12/31/2024', null, max],
])('%s is judged %s', (text, error, date) => {
  expect(validateDateInput(text, 'MM/dd/yyyy', min, max)).toEqual({ error, isValid: !error, ...(date && { date }) });
});

test('the separator of a pattern is matched as the character that it is', () => {
  // A dot used as a regular expression would match the slash too, and the second input would pass.
  expect(validateDateInput('31.12.2024', 'dd.MM.yyyy', min, max).isValid).toBe(true);
  expect(validateDateInput('31/12/2024', 'dd.MM.yyyy', min, max).error).toBe('invalidFormat');
});
