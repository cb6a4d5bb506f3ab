type FieldOf<T> = Extract<keyof T, string>;

/** What an answer cannot do without. Where it lacks that, it counts as a failure, and the log names the field. */
export function requireField<T extends object, K extends FieldOf<T>>(answer: T, field: K): NonNullable<T[K]> {
  const value = answer[field];
  if (value === undefined || value === null) throw new TypeError(`The answer lacks "${field}"`);
  return value;
}

/** The same for a list. */
export function requireList<T extends object, K extends FieldOf<T>>(answer: T, field: K): NonNullable<T[K]> {
  const list = requireField(answer, field);
  if (!Array.isArray(list)) throw new TypeError(`"${field}" of the answer is no list`);
  return list;
}

/**
 * A list that back ends leave out when it is empty. Then the answer holds nothing at all, or `others` of its fields.
 * Anything else is no such answer, and must not look like an empty list.
 */
export function findList<T extends object, K extends FieldOf<T>>(
  answer: T | undefined,
  field: K,
  ...others: FieldOf<T>[]
): NonNullable<T[K]> | never[] {
  const isEmpty = !answer || Object.keys(answer).length === 0;
  if (isEmpty || (answer[field] === undefined && others.some((other) => other in answer))) return [];
  return requireList(answer, field);
}
