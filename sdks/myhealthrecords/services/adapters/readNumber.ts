const THOUSANDS = String.raw`\d{1,3}(?:,\d{3})+(?![\d,])(?:\.\d+)?`;
const NUMBER = new RegExp(String.raw`^\s*([+-]?(?:${THOUSANDS}|\d+(?:\.\d+)?|\.\d+)(?:e[+-]?\d+)?)(.*)$`, 'is');
/** As in "1:160", "3 - 5", "120/80" and "2+". */
const JOINED_TO_ANOTHER = /^(?:\+|\s*[-–—:/.,^*×x~]\s*\d)/i;
/** What a laboratory thinks of the number, but not the hour of "24 h" and the liter of "14 g / L". */
const FLAG = /(?:^|(?<!\/)\s)\(?(HH?|LL?|AA?|N|HIGH|[Hh]igh|LOW|[Ll]ow|(?:AB)?NORMAL|(?:[Aa]b)?[Nn]ormal)\)?$/;
const UNIT = /^(?:%|[a-zµμ°][a-z\d%/^.* µμ°]{0,19})$/i;

/** The number that a text begins with, as in "5.4 H", unless a sign joins it to another one. */
export function readNumber(text: string | null | undefined): number | undefined {
  const [, number, rest = ''] = NUMBER.exec(text ?? '') ?? [];
  return number === undefined || JOINED_TO_ANOTHER.test(rest) ? undefined : Number(number.replaceAll(',', ''));
}

/** A measured value. What follows its number can be the unit, the laboratory's verdict or both. */
export function readMeasurement(text: string | null | undefined, statedUnit?: string | null) {
  const value = readNumber(text);
  if (value === undefined) return { value: text || null };
  const rest = NUMBER.exec(text ?? '')?.[2]?.trim() ?? '';
  // The liter of "3.1 L" says nothing about the value, unless the unit is another one.
  const isLiter = rest === 'L' && /^l?$/i.test(statedUnit ?? '');
  if (rest && (rest === statedUnit || isLiter)) return { unit: rest, value };
  const unit = rest.replace(FLAG, '').trim();
  return { interpretation: FLAG.exec(rest)?.[1], unit: UNIT.test(unit) ? unit : undefined, value };
}

/** The number of a measured value or limit, also of one that is out of the instrument's reach, such as ">500". */
export function readBound(value: number | string | null | undefined): { number: number; sign: string } | undefined {
  if (typeof value === 'number') return { number: value, sign: '' };
  const [, sign = '', rest] = /^\s*([<>]=?|[≤≥]|)(.*)$/s.exec(value ?? '') ?? [];
  const number = readNumber(rest);
  return number === undefined ? undefined : { number, sign };
}
