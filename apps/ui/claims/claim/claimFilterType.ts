/*
 * Translates the type name in a link to a `ClaimType`, once the guard has accepted it.
 */
import { ClaimType } from '@models/lib/claims';

/** A claim type as links name it. */
const types = {
  chiropractic: ClaimType.Chiropractic,
  dental: ClaimType.Dental,
  medical: ClaimType.Medical,
  pharmacy: ClaimType.Pharmacy,
  vision: ClaimType.Vision,
};

export type ClaimFilterType = keyof typeof types;

/**
 * Looks at own keys only, so `toString` is refused, and so is `Dental` with a capital.
 */
export const isValidClaimFilterType = (type: unknown): type is ClaimFilterType =>
  typeof type === 'string' && Object.hasOwn(types, type);

export const getClaimTypeFromFilter = (type: ClaimFilterType): ClaimType => types[type];
