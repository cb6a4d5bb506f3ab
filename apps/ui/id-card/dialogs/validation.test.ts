/*
 * Pins down which texts the two schemas accept and which message comes first for a refused one.
 */
import { emailIdCardValidationSchema, faxIdCardValidationSchema } from './validation';

const emailSchema = emailIdCardValidationSchema({
  emailEmptyError: 'empty',
  emailInvalidError: 'invalid',
  emailLengthInvalidError: 'too many',
});
const faxSchema = faxIdCardValidationSchema({
  faxNumberEmptyError: 'empty',
  faxNumberInvalidError: 'invalid',
  recipientNameEmptyError: 'empty',
  recipientNameInvalidError: 'invalid',
});
/**
 * Undefined stands for accepted text, since safeParse then returns no error.
 */
const problemOf = ({ error }: { error?: { issues: { message: string }[] } }) => error?.issues[0]?.message;

// Two spaces are not the empty string, so they count as one blank, invalid address. Three
// addresses pass and four don't.
test.each([
  ['', 'empty'],
  ['  ', 'invalid'],
  ['a@example.com,', 'invalid'],
  ['a@example.com,,b@example.com', 'invalid'],
  ['a@example.com, b@example.com ,c@example.com', undefined],
  ['a@example.com,b@example.com,c@example.com,d@example.com', 'too many'],
])('the addresses "%s" are %s', (email, expected) => {
  expect(problemOf(emailSchema.safeParse({ email }))).toBe(expected);
});

// The last number has ten digits but fails on its separators.
test.each([
  ['', 'empty'],
  ['916-555-0199', undefined],
  ['(916) 555-0199', undefined],
  ['19165550199', 'invalid'],
  ['916x555x0199', 'invalid'],
])('the fax number "%s" is %s', (faxNumber, expected) => {
  expect(problemOf(faxSchema.safeParse({ faxNumber, recipientName: 'Dr. Núñez' }))).toBe(expected);
});
