type Options = Intl.DateTimeFormatOptions;
type Part = Intl.DateTimeFormatPart;
interface Word {
  type: 'weekday' | 'month' | 'dayPeriod';
  write: Intl.DateTimeFormat['format'];
}

const NUMBER_AT_THE_EDGE = /^\d+\s*|\s*\d+$/g;

/** The words that this format writes into a date, each written alone. */
function wordsOf(format: Intl.DateTimeFormat): Word[] {
  const { hour12, locale, month, timeZone, weekday } = format.resolvedOptions() as Options & { locale: string };
  const alone = (options: Options) => new Intl.DateTimeFormat(locale, { ...options, timeZone }).format;
  const words: Word[] = [];
  if (weekday) words.push({ type: 'weekday', write: alone({ weekday }) });
  if (month && month !== 'numeric' && month !== '2-digit') words.push({ type: 'month', write: alone({ month }) });
  if (hour12) {
    const writeHour = alone({ hour: 'numeric', hour12 });
    words.push({ type: 'dayPeriod', write: (date) => writeHour(date).replace(NUMBER_AT_THE_EDGE, '') });
  }
  return words;
}

function labelWord(parts: Part[], type: Word['type'], word: string): Part[] {
  const index = parts.findIndex((part) => part.type === 'literal' && part.value.includes(word));
  const { value } = parts[index] ?? { value: '' };
  const start = value.indexOf(word);
  const labelled: Part[] = [
    { type: 'literal', value: value.slice(0, start) },
    { type, value: word },
    { type: 'literal', value: value.slice(start + word.length) },
  ];
  return index < 0
    ? parts
    : [...parts.slice(0, index), ...labelled.filter((part) => part.value), ...parts.slice(index + 1)];
}

/**
 * On iOS Hermes labels the words of a date wrongly in every language but English, and Luxon finds them by their labels.
 * It writes numbers by itself, so these stay without one.
 */
export function mendDateParts(): void {
  const { formatToParts } = Intl.DateTimeFormat.prototype;
  const words = new WeakMap<Intl.DateTimeFormat, Word[]>();

  Intl.DateTimeFormat.prototype.formatToParts = function (date) {
    if (this.resolvedOptions().locale.startsWith('en')) return formatToParts.call(this, date);
    const own = words.get(this) ?? wordsOf(this);
    words.set(this, own);
    return own.reduce((parts, { type, write }) => labelWord(parts, type, write(date)), [
      { type: 'literal', value: this.format(date) },
    ] as Part[]);
  };
}
