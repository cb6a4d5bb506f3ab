import { digitsOf, isForeignNumber } from '@core/format';

const SLOT = '_';
/**
 * Whoever types "+" is about to name a country. Another one's first digit stays with it, or the rest of that number would be
 * taken for one of this country.
 */
const COUNTRY = /^\+[02-9]?$/;

/** Lays the digits of `text` into the mask's slots. Punctuation is written only once a digit follows it. */
export function applyMask(mask: string, text: string): string {
  if (COUNTRY.test(text)) return text;
  const punctuation = mask.split(SLOT).slice(0, -1);
  const digits = digitsOf(text);
  return punctuation.map((before, slot) => (slot < digits.length ? before + digits.charAt(slot) : '')).join('');
}

/** The masked text after the member has changed `previous` into `edited`. */
export function editMasked(mask: string, previous: string, edited: string): string {
  if (COUNTRY.test(edited)) return edited;
  if (isForeignNumber(edited)) return previous;
  const deletedPunctuation = edited.length === previous.length - 1 && digitsOf(edited) === digitsOf(previous);
  if (deletedPunctuation) {
    // The punctuation would come straight back, so the digit before it goes instead.
    const at = previous.split('').findIndex((character, index) => character !== edited[index]);
    return applyMask(mask, digitsOf(previous.slice(0, at)).slice(0, -1) + previous.slice(at));
  }
  // Phone numbers can come with their country code, from autofill or from the member.
  const [, withoutCountryCode] = /^1(\d{10})/.exec(digitsOf(edited)) ?? [];
  return applyMask(mask, withoutCountryCode ?? edited);
}
