const slashCount = (text: string) => text.split('/').length - 1;
const insertAt = (text: string, index: number, insert: string) => text.slice(0, index) + insert + text.slice(index);

function padMonthAndDay(text: string): string {
  if (text.length <= 6 || slashCount(text) < 2) return text;
  return text
    .split('/')
    .map((part, index) => (index < 2 ? part.padStart(2, '0') : part))
    .join('/');
}

function closeMonth(text: string): string {
  if (text[1] === '/') return `0${text}`;
  return text.length === 2 ? `${text}/` : text;
}

/** Whoever types quickly is ahead of the slashes: a phone takes the next key before one is back in the field. */
const addMissedSlashes = (text: string) => text.replace(/^(\d\d)(?=\d)/, '$1/').replace(/^(\d\d\/\d\d)(?=\d)/, '$1/');

/** As it is pasted or filled in at once. */
const WHOLE_DATE = /^\s*(\d{1,2})\D?(\d{1,2})\D?(\d{4})\s*$/;

const toFullDate = ([month = '', day = '', year = '']: string[]) =>
  [month.padStart(2, '0'), day.padStart(2, '0'), year].join('/');

/** Shapes a field into MM/DD/YYYY as the member types, adding slashes and leading zeros. Deleting is left alone. */
export function formatDateInput(text: string, previous: string | undefined): string {
  if (!previous) return text.replace(WHOLE_DATE, (_, ...parts: string[]) => toFullDate(parts));
  if (previous.length > text.length) return text;

  const allowed = padMonthAndDay(text).replace(/[^\d/]/g, '');
  const typed = addMissedSlashes(slashCount(allowed) > 2 ? allowed.replace(/\/+/g, '/') : allowed);
  if (typed.length < 2) return typed;

  const shaped = closeMonth(typed);
  if (shaped.length < 5) return shaped;
  if (shaped[4] === '/' && typed.length < 6) return insertAt(shaped, 3, '0');
  return shaped.length < 6 && slashCount(shaped) <= 1 ? `${shaped}/` : shaped;
}
