import { capitalize } from '@core/format';

const WORD = /\d+(?:st|nd|rd|th|ST|ND|RD|TH)(?![a-zA-Z])|\d+|\p{Lu}+\p{Ll}*|[\p{Ll}\p{Lo}]+/gu;
const ORDINAL = /^\d+(st|nd|rd|th)$/i;
const UNIT = /^(mg|mcg|g|gm|ml|l|iu|meq|units?)(\/|$)/i;

/** "O'BRIEN, MARY-KATE" becomes "Obrien Mary Kate". */
export function formatName(text: string): string {
  const plain = text.normalize('NFD').replace(/['’]|\p{M}/gu, '');
  return (plain.match(WORD) ?? []).map((word) => capitalize(word.toLowerCase())).join(' ');
}

/** Like `formatName`, but a strength stays as it is written: without its point, "12.5MG" is another dose. */
export function formatDrugName(text: string): string {
  const isStrength = (part: string) => (/\d/.test(part) && !ORDINAL.test(part)) || UNIT.test(part) || part === '%';
  return text
    .split(/\s+/)
    .map((part) => (isStrength(part) ? part : formatName(part)))
    .filter(Boolean)
    .join(' ');
}
