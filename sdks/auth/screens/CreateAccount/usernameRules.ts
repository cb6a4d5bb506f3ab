/*
 * Tests a typed user name against a table of format rules and returns a message with a pass or
 * fail for each rule in force. The caller supplies the texts and the feature switches, and no
 * state is kept between calls.
 */
import type { AuthContent } from '../../content';
import { AuthFeatures } from '../../contract';

type Messages = AuthContent['createAccount']['memberFields']['usernameValidations'];

const usernameCorrectLength = (name: string) => name.length >= 6 && name.length <= 20;
const usernameNoSpaces = (name: string) => !/\s/.test(name);
/**
 * Admits white space, so that a space is reported by its own rule alone: "ab cdef" passes here and
 * fails usernameNoSpaces. An empty name passes too and is left to the length rule.
 */
const usernameValidCharacters = (name: string) => /^[A-Za-z\d._@\s-]*$/.test(name);
const usernameDoesNotHaveTwoLettersFollowedByAllNumbers = (name: string) => !/^[A-Za-z]{2}\d+$/.test(name);
const usernameDoesNotStartOrEndWithPeriod = (name: string) => !/^\.|\.$/.test(name);
const usernameDoesNotStartWithNumber = (name: string) => !/^\d/.test(name);

/**
 * The order here is the order of the returned items. A rule without a flag is in force for
 * everyone.
 */
const RULES: [message: keyof Messages, test: (name: string) => boolean, flag?: AuthFeatures][] = [
  ['characterCount', usernameCorrectLength],
  ['spaces', usernameNoSpaces],
  ['specialCharacters', usernameValidCharacters],
  [
    'twoLettersFollowedByAllNumbers',
    usernameDoesNotHaveTwoLettersFollowedByAllNumbers,
    AuthFeatures.REGISTRATION_USERNAME_DOES_NOT_HAVE_TWO_LETTERS_FOLLOWED_BY_ALL_NUMBERS,
  ],
  [
    'startsOrEndsWithPeriod',
    usernameDoesNotStartOrEndWithPeriod,
    AuthFeatures.REGISTRATION_USERNAME_DOES_NOT_START_OR_END_WITH_PERIOD,
  ],
  ['startsWithNumber', usernameDoesNotStartWithNumber, AuthFeatures.REGISTRATION_USERNAME_DOES_NOT_START_WITH_A_NUMBER],
];

export function getUsernameValidationItems(
  messages: Messages,
  username: string,
  features: { isEnabled: (flag: AuthFeatures) => boolean },
) {
  return RULES.filter(([, , flag]) => !flag || features.isEnabled(flag)).map(([key, test]) => ({
    message: messages[key],
    valid: test(username),
  }));
}
