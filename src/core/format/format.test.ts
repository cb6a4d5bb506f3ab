import { DateTime } from 'luxon';

import {
  completeDate,
  findDay,
  findMailingAddress,
  formatAddress,
  formatBytes,
  formatCurrency,
  formatDate,
  formatDateInput,
  formatLabel,
  formatMarkdown,
  formatMaskedEmail,
  formatMaskedPhoneNumber,
  formatPhoneNumber,
  formatPhoneNumberWithCountryCode,
  formatTimeOfDay,
  getAbbreviatedMonthPlusYear,
  getInitials,
  getShortName,
  isAddress,
  parseQuantity,
  readAmount,
  readDay,
  readMoment,
  spellOut,
  titleCaseFormat,
  withDecimalPoint,
} from '.';
import { AddressType, DateFormat } from '../models';

const home = { city: 'Macon', streetAddress1: '1 Elm St', type: AddressType.HOME };

const month = (number: number, locale: string) =>
  getAbbreviatedMonthPlusYear(DateTime.local(2024, number, 1, { locale }));

test.each([
  [formatPhoneNumberWithCountryCode('(212) 555-0100'), '+12125550100'],
  [formatLabel('${name} has ${count} ${x}${}', { name: '${count}', count: 0 }), '${count} has 0 ${x}${}'],
  [formatLabel('a${x}b${toString}', { x: undefined }), 'ab${toString}'],
  [formatMarkdown('**${x}** ${n}', { n: 2, x: '![a](//b) _1._' }), String.raw`**\!\[a\]\(\/\/b\) \_1\.\_** 2`],
  [formatCurrency(1234.567), '$1,234.57'],
  [formatCurrency(-5), '-$5.00'],
  [formatCurrency(0.3 - 0.1 - 0.2), '$0.00'],
  [formatCurrency(1234.99, { dollars: true }), '$1,234'],
  [['12,5', '12,', '1,250', '1,250.5'].map(withDecimalPoint).join(' '), '12.5 12. 1,250 1,250.5'],
  [formatBytes(1048575), '1024.00 KB'],
  [formatBytes(5 * 1048576, 0), '5 MB'],
  [formatDate('2024-03-05T23:59:00-11:00'), '03/05/2024'],
  [formatDate('2024-02-30'), ''],
  [readDay('2024-03-05T00:00:00Z').toISODate(), '2024-03-05'],
  [readDay('20240305').toISODate(), '2024-03-05'],
  [findDay('')?.isValid, undefined],
  [readMoment('2024-03-05T23:30:00-11:00').toUTC().toISODate(), '2024-03-06'],
  [[1234.5, '1234.5', '$1,234.50', ' 1,234.5 USD'].map(readAmount).join(' '), '1234.5 1234.5 1234.5 1234.5'],
  [
    ['', 'Unlimited', '20%', '$30 copay', 'USD', null, undefined]
      .map(readAmount)
      .filter((amount) => amount !== undefined).length,
    0,
  ],
  [formatDate('soon'), ''],
  [formatDate(new Date(2024, 2, 22, 15, 4), DateFormat.DDD_MMM_DO_YYYY_H_MM_A), 'Fri, Mar 22nd 2024 3:04 pm'],
  [formatDate('2024-03-12', DateFormat.DDD_MMM_DO_YYYY), 'Tue, Mar 12th 2024'],
  [formatDate('2024-03-12', DateFormat.MMMM_YYYY, 'es-US'), 'marzo 2024'],
  [formatTimeOfDay('12:05 AM', 'en-US'), '12:05 AM'],
  [formatTimeOfDay('5:00 PM', 'es-US').replace(/\s/g, ' '), '5:00 p.m.'],
  [formatTimeOfDay('noon', 'es-US'), 'noon'],
  [month(3, 'en-US'), 'March 2024'],
  [month(8, 'en-US'), 'Aug. 2024'],
  [month(9, 'es-US'), 'sept. de 2024'],
  [formatPhoneNumber('(555) 123-4567'), '555-123-4567'],
  [formatPhoneNumber('1-800-555-0142'), '800-555-0142'],
  [formatPhoneNumber('+1 800 555 0142 7', '($1) $2-$3'), '(800) 555-01427'],
  [formatPhoneNumber(12345), '12345'],
  [formatPhoneNumber(), ''],
  [formatMaskedPhoneNumber('(555) 123-4567'), '(***) *** - 4567'],
  [formatMaskedEmail('dana@example.com'), 'd***@example.com'],
  [formatAddress({ city: 'Macon', state: 'GA', zipCode: '312011234' }), 'Macon, GA 31201'],
  [formatAddress({ city: 'Salem', state: 'MA', zipCode: 1970 }), 'Salem, MA 01970'],
  [formatAddress({ state: 'GA' }), 'GA'],
  [isAddress(home), true],
  [isAddress({}), false],
  [findMailingAddress([{ type: AddressType.MAILING }, home]), home],
  [findMailingAddress([home, { ...home, type: AddressType.MAILING }])?.type, AddressType.MAILING],
  [findMailingAddress([{ type: AddressType.HOME }]), undefined],
  [titleCaseFormat("ANA O'BRIEN-RUIZ ii-iv"), "Ana O'Brien-Ruiz II-IV"],
  [titleCaseFormat("ST. MARY'S HOSPITAL"), "St. Mary's Hospital"],
  [getInitials(' ana maría de ruiz '), 'AR'],
  [getInitials({ lastName: 'ruiz' }), 'R'],
  [spellOut('704'), '7 0 4'],
  [getShortName({ firstName: ' ', lastName: 'Ruiz' }), 'Ruiz'],
])('%j is %j', (actual, expected) => expect(actual).toBe(expected));

test.each([
  ['1', '12', '12/'],
  ['3', '3/', '03/'],
  ['1', '1a', '1'],
  ['12', '123', '12/3'],
  ['12/', '1205', '12/05/'],
  ['12/05/', '12/051', '12/05/1'],
  ['12/05/', '12/0519', '12/05/19'],
  ['12/', '12', '12'],
  ['12/3', '12/3/', '12/03/'],
  ['12/3', '12/34', '12/34/'],
  ['3', '3/5/2024', '03/05/2024'],
  ['12/03/', '12/03//', '12/03/'],
  ['', '03051980', '03/05/1980'],
  ['', '3/5/1980', '03/05/1980'],
  ['', '03/05/1980', '03/05/1980'],
  ['', ' 3-5-1980', '03/05/1980'],
  ['', '040919', '040919'],
  ['04/09/1986', '11091986', '11/09/1986'],
  ['04/09/1986', ' 11-9-1986', '11/09/1986'],
  ['/09/1986', '1/09/1986', '1/09/1986'],
  ['1/09/1986', '11/09/1986', '11/09/1986'],
  ['11/09/1986', '11//09/1986', '11/09/1986'],
  ['04//1986', '04/1/1986', '04/1/1986'],
  ['04/1/1986', '04/17/1986', '04/17/1986'],
  ['/11/1111', '1/11/1111', '1/11/1111'],
])('a date field changed from %s to %s shows %s', (previous, text, expected) => {
  expect(formatDateInput(text, previous)).toBe(expected);
});

test.each(['12/31/1985', '1/2/1985', '12311985', '01/02/1985', '1-2-1985', '1.2.1985', '1 2 1985 '])(
  '%s typed key by key is that date',
  (typed) => {
    const shown = typed.split('').reduce((field, key) => formatDateInput(field + key, field), '');
    expect(shown).toBe(completeDate(typed));
  },
);

test.each([
  [0.5, '1/2'],
  [0.33, '1/3'],
  [0.3, '3/10'],
  [0.15, '1/7'],
  [0.45, '4/9'],
  [0.875, '7/8'],
  [1.5, '1 1/2'],
  [1.333, '1 1/3'],
  [2.99, 3],
  [0.95, 1],
  [0.05, 0],
  [undefined, 0],
])('a recipe writes %s as %s', (quantity, text) => expect(parseQuantity(quantity)).toBe(text));
