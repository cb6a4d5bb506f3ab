/**
 * Decides which rules a password meets and pairs each rule with its text.
 * `getPasswordValidationItems` picks the checks that suit the options and returns the results in
 * display order, valid ones included, so that a checklist can show them all. The checks are pure
 * functions of the password, and of the username where it matters.
 */
export interface PasswordValidationContent {
  allowedCharacters: string;
  /** `allowedCharacters` as it is spoken. */
  allowedCharactersAccessible: string;
  caseSensitive: string;
  charactersLength: string;
  lettersAndNumbers: string;
  mixedCharacters?: string;
  spaces: string;
  userNameCharacters: string;
}

export interface PasswordOptions {
  atLeastOneSpecialCharacter?: boolean;
  mixedCharacters?: boolean;
}

/**
 * Both ends count: 8 and 20 characters pass, 7 and 21 fail.
 */
const lengthValidation = (value: string, min = 8, max = 20) => value.length >= min && value.length <= max;
/**
 * An empty text passes, because `*` allows no characters; the length rule is what rejects it.
 */
const containsValidCharacters = (value: string) => /^[A-Za-z\d!@$*?|]*$/.test(value);
/**
 * Differs from the set above in both directions: the full stop is allowed, but `*`, `?` and `|`
 * are not.
 */
const containsValidCharactersTolva = (value: string) => /^[A-Za-z\d!@$.]*$/.test(value);
const meetsCharacterRequirements = (value: string) => /[A-Za-z]/.test(value) && /\d/.test(value);
const containsMixedCharacters = (value: string) => /[a-z]/.test(value) && /[A-Z]/.test(value);
/**
 * The special characters here must stay within the set allowed above, or a password could satisfy
 * one rule only by breaking the other.
 */
const containsNumberUppercaseLetterAndSpecialCharacter = (value: string) =>
  containsMixedCharacters(value) && /\d/.test(value) && /[$!@.]/.test(value);
/**
 * Finds a character followed by itself twice, so `444` fails and `4424` passes.
 */
const doesNotRepeatCharactersThreeTimes = (value: string) => !/([\s\S])\1\1/.test(value);
const noSpacesValidation = (value: string) => !value.includes(' ');

/**
 * Slides a window of three characters over the password. For `zephy42riv` the last window is
 * `riv`, which `dana.rivers` contains. A password or username of fewer than three characters never
 * matches, so an empty username switches the rule off.
 */
function passwordContainsThreeConsecutiveUsernameCharacters(password: string, username: string): boolean {
  for (let start = 0; start + 3 <= password.length; start++) {
    if (username.includes(password.slice(start, start + 3))) return true;
  }
  return false;
}

/**
 * Both sides are lowered here because the search itself is case-sensitive.
 */
const doesNotContainThreeConsecutiveUsernameCharacters = (password: string, username: string) =>
  !passwordContainsThreeConsecutiveUsernameCharacters(password.toLowerCase(), username.toLowerCase());

export function getPasswordValidationItems(
  content: PasswordValidationContent,
  password: string,
  username = '',
  { atLeastOneSpecialCharacter, mixedCharacters }: PasswordOptions = {},
): { message: string; valid: boolean }[] {
  // The two checks are swapped as a pair, since the stricter one asks for a special character from
  // its own set.
  const [isAllowed, isVaried] = atLeastOneSpecialCharacter
    ? [containsValidCharactersTolva, containsNumberUppercaseLetterAndSpecialCharacter]
    : [containsValidCharacters, meetsCharacterRequirements];
  // The case-sensitive item is a notice, not a check, and is therefore always valid. A space
  // breaks two rules, the allowed characters and the spaces. The order here is the order on
  // screen.
  const items = [
    { message: content.charactersLength, valid: lengthValidation(password) },
    { message: content.caseSensitive, valid: true },
    { message: content.allowedCharacters, valid: isAllowed(password) },
    { message: content.lettersAndNumbers, valid: isVaried(password) },
    { message: content.spaces, valid: noSpacesValidation(password) },
    {
      message: content.userNameCharacters,
      valid:
        doesNotContainThreeConsecutiveUsernameCharacters(password, username) &&
        doesNotRepeatCharactersThreeTimes(password),
    },
  ];
  // The extra rule needs its text. Turning the option on without one throws, so that a password is
  // never refused for a reason that nobody can read.
  if (!mixedCharacters) return items;
  if (!content.mixedCharacters)
    throw new Error('check mixed characters is enabled but no message is present in content');
  return [...items, { message: content.mixedCharacters, valid: containsMixedCharacters(password) }];
}
