import { DateTime } from 'luxon';

import { inBothLanguages } from '@core/content';

import { familyAccounts } from '../../content';
import { getAddedMemberStatus, getAddFamilyMemberValidationSchema } from './validation';

const content = inBothLanguages(familyAccounts).EN;
const errors = content.validationErrors;
const valid = {
  dateOfBirth: '06/15/2020',
  familyMember: 'A1',
  firstName: 'José',
  lastName: "O'Neil",
  memberId: 'tlv704',
};
const typed = (date: DateTime) => date.toFormat('MM/dd/yyyy');

test.each([
  [{}, undefined],
  [{ memberId: '' }, errors.memberId],
  [{ memberId: 'TLV 704' }, errors.invalidIdError],
  [{ firstName: '<b>' }, errors.invalidFirstName],
  [{ dateOfBirth: '' }, errors.dob],
  [{ dateOfBirth: '02/30/2020' }, errors.dateOfBirthInvalid],
  [{ dateOfBirth: '02/03/20' }, errors.dateOfBirthInvalid],
  [{ dateOfBirth: typed(DateTime.now().plus({ days: 1 })) }, errors.dateOfBirthInvalid],
])('%j gives %s', (values, message) => {
  const { error } = getAddFamilyMemberValidationSchema(content).safeParse({ ...valid, ...values });
  expect(error?.issues[0]?.message).toBe(message);
});

test('a member has to approve from their eighteenth birthday on', () => {
  const born = DateTime.now().minus({ years: 18 });
  expect([born, born.plus({ days: 2 })].map((date) => getAddedMemberStatus(typed(date)))).toEqual([
    'pending',
    'approved',
  ]);
});
