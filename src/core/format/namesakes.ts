import type { DateTime } from 'luxon';

import { formatDate } from './dates';
import { getFullName } from './text';

interface Person {
  dateOfBirth?: string | DateTime;
  firstName?: string;
  lastName?: string;
}

interface Wording<T> {
  /** What tells namesakes apart; by default their date of birth. */
  detailOf?: (person: T) => string;
  nameOf?: (person: T) => string;
}

/**
 * What to call each of the people among whom a member chooses. Father and son can have the same name, and only such
 * namesakes have a detail beside theirs.
 */
export function namesAmong<T extends Person>(
  people: readonly T[],
  { detailOf = ({ dateOfBirth }) => formatDate(dateOfBirth), nameOf = getFullName }: Wording<T> = {},
): (person: T) => string {
  const keyOf = (person: T) => nameOf(person).toLowerCase();
  const details = new Map<string, Set<string>>();
  for (const person of people)
    details.set(keyOf(person), (details.get(keyOf(person)) ?? new Set()).add(detailOf(person)));

  return (person) => {
    const detail = detailOf(person);
    const hasNamesake = (details.get(keyOf(person))?.size ?? 0) > 1;
    return hasNamesake && detail ? `${nameOf(person)} (${detail})` : nameOf(person);
  };
}
