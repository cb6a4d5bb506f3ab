/*
 * Checks names, user names and passwords. User names have two routes: a fixed schema, and a
 * builder that turns a tenant's configuration into a schema with readable messages. Both draw on
 * the same patterns and length limits, so a change to one of these constants reaches both. The
 * search for parts of the user name in another text stands apart from the schemas, because it
 * needs two values.
 */
import { z } from 'zod';

/**
 * Takes unaccented letters, white space, apostrophes and hyphens, so "O'Neil-Smith" passes and a
 * digit does not.
 */
export const NAME_PATTERN = /^[a-z\s'-]+$/i;

const name = z.string().min(1).regex(NAME_PATTERN);

export const IdentificationSchema = z.object({ firstName: name, lastName: name, dateOfBirth: z.string().min(1) });

export const PASSWORD_MIN_LENGTH = 8;
export const PASSWORD_MAX_LENGTH = 20;
export const USERNAME_MIN_LENGTH = 6;
export const USERNAME_MAX_LENGTH = 19;
export const USERNAME_CONSECUTIVE_CHARS = 3;

/** Which rules a tenant has for user names. */
export interface UsernameConfig {
  /**
   * Both length limits are inclusive.
   */
  minLength: number;
  maxLength: number;
  /** The case of letters does not count. */
  allowedCharactersPattern: string;
  /**
   * Setting one of these flags to false drops its rule from the built schema.
   */
  noLeadingNumber: boolean;
  noSpaces: boolean;
  noTwoLettersFollowedByNumbers: boolean;
  noLeadingTrailingPeriod: boolean;
}

export const USERNAME_RULES: UsernameConfig = {
  minLength: USERNAME_MIN_LENGTH,
  maxLength: USERNAME_MAX_LENGTH,
  allowedCharactersPattern: '^[a-z0-9$!.@]+$',
  noLeadingNumber: true,
  noSpaces: true,
  noTwoLettersFollowedByNumbers: true,
  noLeadingTrailingPeriod: true,
};

const NO_SPACES = /^\S+$/;
const NO_LEADING_NUMBER = /^(?!\d)/;
/**
 * Looks at the whole name: 'ma1984' is refused, but 'ma1984x' and 'mar1984' pass.
 */
const NOT_TWO_LETTERS_AND_NUMBERS = /^(?![a-z]{2}\d+$)/i;
const NO_OUTER_PERIOD = /^(?!\.)(?!.*\.$)/s;

/**
 * Starts from the length checks and adds one regex for each rule that is on. The order of the list
 * is the order of the messages. The configured pattern has no switch and must bring its own
 * anchors, since without them one matching character would be enough.
 */
export function createBaseSchemaFromConfig(config: UsernameConfig) {
  const rules: [isOn: boolean, pattern: RegExp, message: string][] = [
    [true, new RegExp(config.allowedCharactersPattern, 'i'), 'Contains invalid characters'],
    [config.noSpaces, NO_SPACES, 'Username cannot contain spaces'],
    [config.noLeadingNumber, NO_LEADING_NUMBER, 'Username cannot start with a number'],
    [config.noTwoLettersFollowedByNumbers, NOT_TWO_LETTERS_AND_NUMBERS, 'Cannot be two letters followed by numbers'],
    [config.noLeadingTrailingPeriod, NO_OUTER_PERIOD, 'Username cannot start or end with a period'],
  ];
  return rules
    .filter(([isOn]) => isOn)
    .reduce(
      (schema, [, pattern, message]) => schema.regex(pattern, message),
      z
        .string()
        .min(config.minLength, `Username must be at least ${config.minLength} characters`)
        .max(config.maxLength, `Username cannot exceed ${config.maxLength} characters`),
    );
}

/** The fixed rules, which unlike the configured ones allow a period at either end. */
export const UsernameSchema = z
  .string()
  .min(USERNAME_MIN_LENGTH)
  .max(USERNAME_MAX_LENGTH)
  .regex(/^[a-z0-9$!.@]+$/i)
  .regex(NO_SPACES)
  .regex(NO_LEADING_NUMBER)
  .regex(NOT_TWO_LETTERS_AND_NUMBERS);

/**
 * Asks for a digit, a capital, a small letter and one of four signs. Three equal characters in a
 * row are refused, so '!!' passes and '!!!' does not. Case matters there, so 'aaA' is no repeat.
 */
export const PasswordSchema = z
  .string()
  .min(PASSWORD_MIN_LENGTH)
  .max(PASSWORD_MAX_LENGTH)
  .regex(/\d/)
  .regex(/[A-Z]/)
  .regex(/[a-z]/)
  .regex(/[$!.@]/)
  .regex(NO_SPACES)
  .regex(/^(?!.*(.)\1\1)/s);

/** Whether a text, such as a new password, repeats a part of the user name. */
export function hasConsecutiveUsernameChars(text: string, username: string): boolean {
  // Both sides are lowered, so a change of case can't hide a match.
  const [haystack, name] = [text.toLowerCase(), username.toLowerCase()];
  // Cuts the name into overlapping parts of three: five characters give 5 - 3 + 1 = 3 parts. A
  // shorter name gives none, and the result is false.
  return Array.from({ length: Math.max(0, name.length - USERNAME_CONSECUTIVE_CHARS + 1) }, (_, start) =>
    name.slice(start, start + USERNAME_CONSECUTIVE_CHARS),
  ).some((part) => haystack.includes(part));
}
