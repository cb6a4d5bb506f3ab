/*
 * Checks the password rules one by one, then the schema that combines them with the confirmation.
 * Both tables compare whole lists of messages, so an extra broken rule or a changed order fails a
 * case too.
 */
import { createPasswordSchema } from './createPasswordSchema';
import { getPasswordValidationItems, type PasswordOptions } from './passwordRules';

/**
 * Each text is a short tag for its rule, which lets the tables name the rules that a password
 * breaks.
 */
const content = {
  allowedCharacters: 'allowed',
  allowedCharactersAccessible: '',
  caseSensitive: 'case',
  charactersLength: 'length',
  lettersAndNumbers: 'variety',
  mixedCharacters: 'mixed',
  spaces: 'spaces',
  userNameCharacters: 'username',
};
const strict = { atLeastOneSpecialCharacter: true, mixedCharacters: true };

// The username is `Dana.Rivers` throughout. The cases sit on the edges: 20 characters pass and 21
// fail, `RIV` matches the username without regard to case, and `RI` is too short to count.
// `zephyr444` breaks the username rule by its three equal digits, as both checks share one
// message.
test.each<[string, PasswordOptions, string[]]>([
  ['zephyr42', {}, []],
  ['zephyr4', {}, ['length']],
  ['zephyr42zephyr42zeph', {}, []],
  ['zephyr42zephyr42zephy', {}, ['length']],
  ['zephyr42*', {}, []],
  ['zephyr42.', {}, ['allowed']],
  ['zephyrous', {}, ['variety']],
  ['zephyr 42', {}, ['allowed', 'spaces']],
  ['zephyr444', {}, ['username']],
  ['zephy42RIV', {}, ['username']],
  ['zephy42RI', {}, []],
  ['Zephyr42.', strict, []],
  ['Zephyr42*', strict, ['allowed', 'variety']],
  ['zephyr42.', strict, ['variety', 'mixed']],
])('%s with %j breaks %j', (password, options, broken) => {
  const items = getPasswordValidationItems(content, password, 'Dana.Rivers', options);
  expect(items.filter(({ valid }) => !valid).map(({ message }) => message)).toEqual(broken);
});

// `undefined` stands for a form that passes, since a successful parse has no error.
test.each([
  ['', '', ['required', 'invalid', 'confirm']],
  ['short', 'short', ['invalid']],
  ['zephyr42', 'Zephyr42', ['mismatch']],
  ['zephyr42', 'zephyr42', undefined],
])('the form with "%s" and "%s" gives %j', (password, confirmPassword, messages) => {
  const errorMessages = {
    confirmPasswordRequired: 'confirm',
    newPasswordInvalid: 'invalid',
    newPasswordRequired: 'required',
    passwordMismatch: 'mismatch',
  };
  const schema = createPasswordSchema({ errorMessages }, { passwordValidationErrorMessages: content });
  expect(schema.safeParse({ confirmPassword, password }).error?.issues.map(({ message }) => message)).toEqual(messages);
});
