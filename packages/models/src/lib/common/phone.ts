/*
 * Describes a phone or fax entry and the object that wraps a list of them.
 */
import { z } from 'zod';

import { identifierListOf } from '../identifier';

export enum PhoneIdentifierType {
  AlternateContactUid = 'AlternateContactUid',
  ContactUid = 'ContactUid',
  PrimaryContactUid = 'PrimaryContactUid',
}

export enum PhoneType {
  Fax = 'fax',
  Phone = 'phone',
}

export enum PhoneUse {
  Home = 'home',
  Mobile = 'mobile',
  Work = 'work',
}

/**
 * Use, rank and identifiers may be missing, so readers must handle entries with only a system and
 * a value.
 */
export const PhoneSchema = z.object({
  system: z.enum(PhoneType),
  value: z.string(),
  use: z.enum(PhoneUse).optional(),
  rank: z.number().optional(),
  identifier: identifierListOf(PhoneIdentifierType).optional(),
});
export type Phone = z.infer<typeof PhoneSchema>;

/**
 * The phones key is required, but its array may be empty.
 */
export const PhoneListSchema = z.object({ phones: z.array(PhoneSchema) });
