import { isOfEnumType } from '../models/isOfEnumType';
import type { MemberContext, MemberProfile } from '../models/memberContext';

export function isDefined<T>(value: T): value is NonNullable<T> {
  return value !== undefined && value !== null;
}

export function hasProp<K extends PropertyKey>(value: unknown, key: K): value is Record<K, unknown> {
  return typeof value === 'object' && value !== null && key in value;
}

/** The field `key` of a value of unknown shape, when it is a text. */
export function getStringProp(value: unknown, key: string): string | undefined {
  const field = hasProp(value, key) ? value[key] : undefined;
  return typeof field === 'string' ? field : undefined;
}

/** Some back ends send "true" as a text, others as it is. */
export const isTrue = (value: unknown): boolean => String(value) === 'true';

/** True for object literals and parsed JSON; false for lists, dates and class instances. */
export function isPlainObject(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

export function asEnumOrUndefined<T extends string>(enumRecord: Record<string, T>): (value: unknown) => T | undefined {
  const isMember = isOfEnumType(enumRecord);
  return (value) => (isMember(value) ? value : undefined);
}

export type LoggedInMemberContext = MemberContext & { profile: MemberProfile & { primaryId: string } };

export function isLoggedInMemberContext(
  memberContext: MemberContext | undefined,
): memberContext is LoggedInMemberContext {
  return Boolean(memberContext?.profile?.primaryId);
}
