import { z } from 'zod';

type EnumValue<E extends object> = E[keyof E];

/** A guard for the values of an enum: exactly those, without conversion. */
export function isOfEnumType<E extends object>(enumeration: E) {
  const values: ReadonlySet<unknown> = new Set(Object.values(enumeration));
  return (value: unknown): value is EnumValue<E> => values.has(value);
}

export function asEnumOrUndefined<E extends object>(enumeration: E) {
  const isMember = isOfEnumType(enumeration);
  return (value: unknown): EnumValue<E> | undefined => (isMember(value) ? value : undefined);
}

/** For a field that a record cannot do without. What the enum lacks is read as `other`. */
export function enumOr<E extends Readonly<Record<string, string>>>(enumeration: E, other: E[keyof E]) {
  const toMember = asEnumOrUndefined(enumeration);
  return z.string().transform((value) => toMember(value) ?? other);
}
