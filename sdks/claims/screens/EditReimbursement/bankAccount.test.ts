/*
 * Checks the validation schema by changing one thing at a time in a valid account and comparing
 * the first message reported. The first row changes nothing and expects no error, which shows that
 * the base account is valid by itself.
 */
import { BankAccountTypeCode } from '@core/models';

import { defaultContent } from '../../content';
import { type BankAccountValues, reimbursementValidationSchema } from './bankAccount';

const texts = defaultContent.EN.onlineClaimsSubmission.uploadClaim.addReimbursement;
/**
 * Sets both number fields alike, so that a row about the number's format does not also fail as a
 * mismatch.
 */
const both = (accountNumber: string) => ({ accountNumber, confirmAccountNumber: accountNumber });
const valid = {
  ...both('55500012'),
  bankAccountType: BankAccountTypeCode.PERSONAL_CHECKING,
  firstName: 'Maria',
  lastName: 'Alvarez',
  routingNumber: '123456780',
};

test.each<[Partial<BankAccountValues>, keyof typeof texts | undefined]>([
  [{}, undefined],
  [{ routingNumber: '' }, 'invalidRoutingNumber'],
  [{ routingNumber: '12345678' }, 'invalidRoutingNumber'],
  [{ routingNumber: '12345678a' }, 'onlyNumbersError'],
  [both('123'), 'invalidAccountNumber'],
  [both('12300001234'), 'invalidAccountNumber'],
  [both('123456789012345678'), 'invalidAccountNumber'],
  [{ confirmAccountNumber: '55500013' }, 'unmatchedAccountNumber'],
  [{ bankAccountType: undefined }, 'accountTypeError'],
  [{ firstName: 'Ana Maria' }, 'onlyLettersError'],
  [{ firstName: '' }, 'requiredField'],
])('an account with %j gets %s', (change, message) => {
  const { error } = reimbursementValidationSchema(texts).safeParse({ ...valid, ...change });
  // For the row without a message both sides are undefined.
  expect(error?.issues[0]?.message).toBe(message && texts[message]);
});
