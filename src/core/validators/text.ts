/** An absent value is tested as the empty text. */
const matching = (pattern: RegExp) => (value?: string | null) => pattern.test(value ?? '');

export const noSpaces = matching(/^[^ ]*$/);
export const alphabetsDigitsHypenSpace = matching(/^[A-Za-z0-9 -]+$/);
export const nonSpecialCharacter = matching(/^[a-z0-9.'‘\u00C0-\u00FF -]+$/i);
export const numbersAndLetters = matching(/^[a-z0-9]+$/i);
export const onlyLetters = matching(/^[a-z\s]+$/i);
export const nonSpecialCharacterWithoutNull = matching(/^[a-zA-Z0-9 \u00C0-\u00FF.,/-]*$/);
/** Also ".5" and "5.", as people write them. */
export const isDecimal = matching(/^\s*-?(\d+\.?\d*|\.\d+)\s*$/);
export const numberValidator = matching(/^\d+$/);
export const validPhoneNumberFormat = matching(/^[2-9]\d*$/);
export const addressValidator = matching(/^[a-zA-Z0-9 #.,/:-]*$/);
/** Admits no full stop, and so no domain name. */
export const notContainingDomains = matching(/^[a-zA-Z\d\s,/'-]+$/);
export const validZipCode = matching(/^\d{5}(?:-\d{4})?$/);

/** A valid number has ten digits, and neither its area code nor its exchange starts with 0 or 1. */
export function isPhoneNumberInvalid(value: string | number | undefined): boolean {
  const digits = String(value).replace(/[\s()-]/g, '');
  return digits.length !== 10 || !validPhoneNumberFormat(digits) || !validPhoneNumberFormat(digits.slice(3));
}

/** How many addresses a card or a document can be sent to at once. */
export const MAX_EMAIL_ADDRESSES = 3;

export const splitEmailAddresses = (text: string) => text.split(/,+/).map((address) => address.trim());
