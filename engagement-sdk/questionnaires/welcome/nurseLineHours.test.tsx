/*
 * Fixes the rules for reading opening hours. At exactly 08:00 and 20:00 a line open from 8 to 8
 * counts as closed, and a minute after opening it is open. The answer is undefined when no entry
 * covers the day or its name is not understood, as with 'Weekend'.
 */
import { describeHours, isClosedToday } from './nurseLineHours';

const weekdays = { closeTime: '8 p.m.', openTime: '8 a.m.', scheduleDay: 'Monday-Friday', timeZone: 'ET' };
/**
 * Midnight to midnight means open all day, so 23:59 on a Saturday is not closed.
 */
const always = { closeTime: '12 a.m.', openTime: '12 a.m.', scheduleDay: 'Monday-Sunday', timeZone: 'ET' };

afterEach(() => jest.useRealTimers());

// The first is a Wednesday, the second the Saturday after it.
test.each([
  ['2026-03-04T08:00', [weekdays], true],
  ['2026-03-04T08:01', [weekdays], false],
  ['2026-03-04T20:00', [weekdays], true],
  ['2026-03-07T12:00', [weekdays], undefined],
  ['2026-03-07T23:59', [weekdays, always], false],
  ['2026-03-04T12:00', [always, { ...weekdays, closeTime: '11:30 AM' }], true],
  ['2026-03-07T12:00', [{ ...weekdays, closeTime: '12:00 AM', scheduleDay: 'Saturday-Sunday' }], false],
  ['2026-03-07T12:00', [{ ...weekdays, scheduleDay: 'Weekend' }], undefined],
])('at %s the line is closed: %#', (now, schedule, expected) => {
  // The function takes only the schedule and reads the clock itself, so the time is set here.
  jest.useFakeTimers({ now: new Date(now) });
  expect(isClosedToday(schedule)).toBe(expected);
});

test('equal lines are told once, in the language of the labels', () => {
  // The repeated weekday line is told once. Sunday has no label below and keeps its English name.
  const schedule = [weekdays, weekdays, { ...always, scheduleDay: 'Sunday' }];
  const labels = { available247: '', closed: '', days: { Friday: 'Viernes', Monday: 'Lunes' }, to: 'a' };
  expect(describeHours(schedule, labels)).toBe('Lunes a Viernes 08:00 am-08:00 pm ET\nSunday 12:00 am-12:00 am ET');
});
