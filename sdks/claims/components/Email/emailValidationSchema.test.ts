import { emailValidationSchema } from './emailValidationSchema';

const schema = emailValidationSchema({
  emailInputEmptyError: 'empty',
  emailInputInvalidError: 'invalid',
  emailInputLengthInvalidError: 'too many',
});

test.each([
  [' a@example.com ,, b@example.com,c@example.com', ['a@example.com', 'b@example.com', 'c@example.com']],
  ['a@example.com,b@example.com,c@example.com,d@example.com', 'too many'],
  ['', 'empty'],
  ['a@example.com,', 'empty'],
  ['a@example.com b@example.com', 'invalid'],
])('"%s" gives %j', (email, expected) => {
  const { data, error } = schema.safeParse({ email });
  expect(data?.email ?? error?.issues[0]?.message).toEqual(expected);
});
