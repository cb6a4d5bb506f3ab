import { type Address, AddressType, PhoneCountryCode } from '../models';
import { maskText } from '../utils/text';

const PHONE_PUNCTUATION = /[\s()-]/g;

export const PHONE_MASK = '(___) ___-____';

export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Its first ten digits would be somebody else's number in this country. */
export const isForeignNumber = (text: string) => /^\s*(\+(?!\s*1)|00|011)/.test(text);

/**
 * In `pattern`, "$1", "$2" and "$3" stand for the groups of three, three and four digits. The country code is left out:
 * no area code begins with 1.
 */
export function formatPhoneNumber(value: string | number | null = '', pattern = '$1-$2-$3'): string {
  return digitsOf(String(value)).replace(/^1?(\d{3})(\d{3})(\d{4})/, pattern);
}

export function formatPhoneNumberWithCountryCode(value: string | number, code: string = PhoneCountryCode.US): string {
  return code + String(value).replace(PHONE_PUNCTUATION, '');
}

export function formatMaskedPhoneNumber(phone: string): string {
  const masked = maskText(phone.replace(PHONE_PUNCTUATION, ''), { from: 0, until: -4 });
  return `(${masked.slice(0, 3)}) ${masked.slice(3, 6)} - ${masked.slice(6)}`;
}

export function formatMaskedEmail(email: string): string {
  return email.replace(/^[^@]*/, (localPart) => maskText(localPart, { from: 1 }));
}

/** A ZIP code as a text. As a number, which some back ends send, it has lost its leading zeros. */
export function readZipCode(zipCode: number | string): string;
export function readZipCode(zipCode: number | string | undefined): string | undefined;
export function readZipCode(zipCode: number | string | undefined): string | undefined {
  return typeof zipCode === 'number' ? String(zipCode).padStart(5, '0') : zipCode;
}

/** "<city>, <state> <zip>", without the parts that are missing. */
export function formatAddress({
  city,
  state,
  zipCode,
}: {
  city?: string;
  state?: string;
  zipCode?: number | string;
}): string {
  const region = [state, readZipCode(zipCode)?.slice(0, 5)].filter(Boolean).join(' ');
  return [city, region].filter(Boolean).join(', ');
}

/** Some profiles have an entry for each kind of address, and leave those empty that they don't know. */
export const isAddress = ({ city, streetAddress1, zipCode }: Address): boolean =>
  Boolean(streetAddress1 && (city || zipCode));

/** Where the member gets mail. */
export function findMailingAddress<T extends Address & { type: string }>(addresses: readonly T[]): T | undefined {
  const known = addresses.filter(isAddress);
  return known.find(({ type }) => type === AddressType.MAILING) ?? known[0];
}
