/** The first letter in upper case, the rest as it is. */
export function capitalize(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** The first letter in upper case, the rest in lower. */
export const capitalizeOnly = (word: string) => capitalize(word.toLowerCase());

/** A numeral from I to X, or two of them joined by a hyphen. */
export function isRomanNumeral(word: string): boolean {
  const numerals = word.split('-');
  return numerals.length <= 2 && numerals.every((numeral) => /^(i{1,3}|iv|vi{0,3}|ix|x)$/i.test(numeral));
}

const capitalizeParts = (word: string) => word.replace(/[^'-]+/g, capitalize).replace(/'S(?=-|$)/g, "'s");

/** "O'BRIEN-SMITH III" becomes "O'Brien-Smith III", and "MARY'S" "Mary's". */
export function titleCaseFormat(text: string): string {
  return text
    .toLowerCase()
    .split(' ')
    .map((word) => (isRomanNumeral(word) ? word.toUpperCase() : capitalizeParts(word)))
    .join(' ');
}

/** Compares without case or accents, which few members type. */
export function matchesSearch(text: string, search: string): boolean {
  const fold = (value: string) =>
    value
      .normalize('NFD')
      .replace(/[\u0300-\u036f]/g, '')
      .toLowerCase();
  return fold(text).includes(fold(search.trim()));
}

/** For a screen reader, which would take the digits of a code for one large number. */
export const spellOut = (code: string) => code.split('').join(' ');

interface Name {
  firstName?: string;
  lastName?: string;
}

/** Without the part that is missing. */
export function getFullName({ firstName, lastName }: Name = {}): string {
  return [firstName, lastName].filter(Boolean).join(' ');
}

/** How a screen that has little room calls somebody. A newborn may have no first name yet. */
export const getShortName = (person: Name = {}): string => person.firstName?.trim() || (person.lastName ?? '');

export function getInitials(person: string | Name): string {
  const name = typeof person === 'string' ? person : getFullName(person);
  const [first = '', ...rest] = name.trim().split(' ');
  return (first.charAt(0) + (rest.at(-1) ?? '').charAt(0)).toUpperCase();
}
