/*
 * Checks the opening rule at the edges of ordinary, round-the-clock and overnight hours, using one
 * week of timings for all cases.
 */
import { DateTime } from 'luxon';

import { isOpenAt } from './openingHours';

const hours = (openTime: string, closeTime: string) => ({ closeTime, open: true, openTime });
/**
 * Keeps valid times, so a wrong answer on such a day would show that the open flag was ignored.
 */
const closed = { ...hours('9:00 AM', '5:00 PM'), open: false };

const timings = {
  sunday: closed,
  monday: hours('8:30 AM', '5:00 PM'),
  tuesday: closed,
  wednesday: hours('12:00 AM', '12:00 AM'),
  thursday: closed,
  friday: closed,
  saturday: hours('7:00 PM', '7:00 AM'),
};

// Sunday 06:59 is open through Saturday's hours: counted from Saturday it is minute 419 + 1440 =
// 1859, and 7:00 AM the next day is 1860. Saturday 06:00 is closed, because its own hours start at
// 19:00 and Friday has none. Equal times on Wednesday mean a full day, which ends just as Thursday
// 00:00 begins.
test.each([
  ['Monday 08:29', false],
  ['Monday 08:30', true],
  ['Monday 17:00', false],
  ['Tuesday 12:00', false],
  ['Wednesday 23:59', true],
  ['Thursday 00:00', false],
  ['Saturday 06:00', false],
  ['Saturday 23:00', true],
  ['Sunday 06:59', true],
])('open on %s: %s', (moment, expected) => {
  expect(isOpenAt(timings, DateTime.fromFormat(moment, 'cccc HH:mm', { locale: 'en-US' }))).toBe(expected);
});
