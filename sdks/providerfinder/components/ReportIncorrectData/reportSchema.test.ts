/*
 * Checks that an empty correction fails validation with an empty message.
 */
import { validateCorrectedProviderData } from './reportSchema';

test('a report without a correction is held back without a message', () => {
  const messages = { invalidEmail: 'email', invalidPhoneNumber: 'phone', onlyLettersError: 'letters', tooLong: 'long' };
  // The other fields pass, the empty e-mail included, so the single issue must be the
  // correction's.
  const report = { emailAddress: '', firstName: 'Ann', lastName: 'Lee', phoneNumber: '9165550142' };
  const { error } = validateCorrectedProviderData(messages).safeParse({ ...report, correctedInformation: '' });
  expect(error?.issues.map(({ message }) => message)).toEqual(['']);
});
