/*
 * Checks the mended Spanish dates on iOS, after showing that the imitated Hermes labels break
 * them.
 */
import { DateTime, Info } from 'luxon';

import { labelDatesAsHermes } from '@platform/browser/hermesDates';
import { fakeDevice } from '@testing/platform/device';

import { installPolyfills } from './polyfills';

// A Tuesday in March: Spanish shortens both to "mar".
const write = (pattern: string) => DateTime.local(2026, 3, 3, 17, 5, { locale: 'es-US' }).toFormat(pattern);

test('an iPhone writes the words of a Spanish date', () => {
  labelDatesAsHermes();
  expect(write('cccc d LLLL')).toBe('null 3 null');

  fakeDevice.os = 'ios';
  installPolyfills();
  expect(write('cccc d LLLL')).toBe('martes 3 marzo');
  // The first 'mar' is labelled as the weekday and is then no longer a literal, so the search for
  // the month finds the second.
  expect(write('EEE d MMM, h:mm a')).toBe('mar 3 mar, 5:05 p.m.');
  expect(Info.weekdays('narrow', { locale: 'es' })).toEqual(['L', 'M', 'X', 'J', 'V', 'S', 'D']);
  expect(Info.months('short', { locale: 'en-GB' })[8]).toBe('Sept');
});
