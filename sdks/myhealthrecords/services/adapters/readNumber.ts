const NUMBER = /^\s*([+-]?(?:\d+(?:\.\d+)?|\.\d+)(?:e[+-]?\d+)?)(.*)$/is;
/** As in "1:160", "3 - 5", "120/80" and "1,200". */
const JOINED_TO_ANOTHER = /^\s*[-–—:/.,^*×x~]\s*\d/i;

/** The number that a text begins with, as in "5.4 H", unless a sign joins it to another one. */
export function readNumber(text: string | null | undefined): number | undefined {
  const [, number, rest = ''] = NUMBER.exec(text ?? '') ?? [];
  return number === undefined || JOINED_TO_ANOTHER.test(rest) ? undefined : Number(number);
}
