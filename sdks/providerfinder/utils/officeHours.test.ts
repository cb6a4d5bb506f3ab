import { formatOfficeHours } from './officeHours';

const weekdays = {
  friday: 'viernes',
  monday: 'lunes',
  saturday: 'sábado',
  sunday: 'domingo',
  thursday: 'jueves',
  tuesday: 'martes',
  wednesday: 'miércoles',
};
const dayPeriods = { am: 'a.m.', pm: 'p.m.' };
const texts = { dayPeriods, notAvailable: 'sin datos', notOpen: 'cerrado', weekdays };
const format = (hours: string[], open24Hours?: boolean) => formatOfficeHours(hours, open24Hours, texts);
const shown = (hours: string[]) => format(hours).expandedHours.map((day) => day.hours);
const closed = (count: number) => Array<string>(count).fill('cerrado');

test.each([
  ['a day by itself', ['M 08:00 AM to 05:00 pm'], ['08:00 a.m. - 05:00 p.m.', ...closed(6)]],
  [
    'two entries, the second with two days',
    ['Mon 9am-5pm', 'Tue 9am-1pm, Sat 10am-12pm'],
    ['9a.m. - 5p.m.', '9a.m. - 1p.m.', ...closed(3), '10a.m. - 12p.m.', 'cerrado'],
  ],
  ['notes after a semicolon', ['Tu 00:00 am to 00:00 am; by phone'], ['cerrado', 'sin datos', ...closed(5)]],
  ['nothing', [], closed(7)],
])('office hours written as %s', (_case, hours, expected) => expect(shown(hours)).toEqual(expected));

test('a place is always open if it says so, or if every day says so', () => {
  const days = ['M', 'Tu', 'W', 'Th', 'F', 'Sa', 'Su'].map((day) => `${day} 12:00 am to 11:59 pm`);
  expect(format(days).alwaysOpen).toBe(true);
  expect(format(days, false).alwaysOpen).toBe(false);
  expect(format([], true)).toMatchObject({ alwaysOpen: true, available: false });
});

test('today is found whatever the language', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 23, 12) });
  expect(format(['W 08:00 am to 05:00 pm']).todaysHours).toEqual({
    day: 'miércoles',
    hours: '08:00 a.m. - 05:00 p.m.',
  });
  jest.useRealTimers();
});
