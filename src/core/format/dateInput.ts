const EIGHT_DIGITS = /^\s*(\d\d)(\d\d)(\d{4})\s*$/;
const WHOLE_DATE = /^\s*(\d{1,2})\D+(\d{1,2})\D+(\d{4})\s*$/;

/** A whole date as MM/DD/YYYY, however it was written. Any other text stays. */
export const completeDate = (text: string) =>
  text
    .replace(EIGHT_DIGITS, '$1/$2/$3')
    .replace(WHOLE_DATE, (_, month: string, day: string, year: string) =>
      [month.padStart(2, '0'), day.padStart(2, '0'), year].join('/'),
    );

const digitsIn = (text: string) => text.replaceAll('/', '');
const slashCount = (text: string) => text.length - digitsIn(text).length;

/** Its digits decide: a phone takes the next key before a slash of ours is back in the field. */
const hasGrown = (text: string, previous: string) =>
  digitsIn(text).startsWith(digitsIn(previous)) && !/^\/|\/\//.test(previous);

/** Hyphens, points and blanks part a date, too, but nothing follows its year. */
const withSlashes = (text: string) =>
  text
    .trimStart()
    .replace(/[-.\s]/g, '/')
    .replace(/[^\d/]|(?<=\/\d{4})\/$/g, '');

/** "3/" is March, and a second digit ends the month or the day. */
const closePart = (text: string) =>
  text
    .replace(/^(\d\d)\/?(?=\d|$)/, '$1/')
    .replace(/^(\d)\//, '0$1/')
    .replace(/^(\d\d\/)(\d)\//, '$10$2/')
    .replace(/^(\d\d\/\d\d)(?=\d|$)/, '$1/');

/**
 * Shapes a field into MM/DD/YYYY as the member types, adding slashes and leading zeros. Deleting is left alone, and so is
 * what is typed within a date: "1" for another month may be followed by a second digit.
 */
export function formatDateInput(text: string, previous = ''): string {
  const isPasted = previous === '' || !text.includes('/') || /[^\d/]/.test(text.trim());
  const pasted = isPasted ? completeDate(text) : text;
  if (pasted !== text || previous === '' || previous.length > text.length) return pasted;

  const allowed = withSlashes(text);
  const grows = hasGrown(allowed, previous);
  const typed = grows || slashCount(allowed) > 2 ? allowed.replace(/\/+/g, '/') : allowed;
  return grows ? closePart(typed) : typed;
}
