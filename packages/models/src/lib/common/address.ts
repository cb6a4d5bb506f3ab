/*
 * Defines postal addresses, their uses and kinds, and the list of state codes. In an address each
 * field is optional, so even {} passes, and code that needs a city or a postal code must check for
 * it.
 */
import { z } from 'zod';

import { identifierListOf } from '../identifier';
import { DatePeriodSchema } from './period';

export enum AddressIdentifierType {
  AddressUid = 'addressUid',
}

export enum AddressType {
  Both = 'both',
  Physical = 'physical',
  Postal = 'postal',
}

/**
 * Parsing goes by the value, not the name: 'temp' is accepted and 'Temporary' is refused.
 */
export enum AddressUse {
  Billing = 'billing',
  Home = 'home',
  Old = 'old',
  Temporary = 'temp',
  Work = 'work',
}

/**
 * `as const` keeps each code a literal, through the spreads too. Without it the codes would widen
 * to string and `StateCode` would no longer be a union.
 */
const stateCodes = [
  ...['AK', 'AL', 'AR', 'AS', 'AZ', 'CA', 'CO', 'CT', 'DC', 'DE', 'FL', 'FM', 'GA', 'GU', 'HI', 'IA', 'ID', 'IL', 'IN'],
  ...['KS', 'KY', 'LA', 'MA', 'MD', 'ME', 'MH', 'MI', 'MN', 'MO', 'MP', 'MS', 'MT', 'NC', 'ND', 'NE', 'NH', 'NJ', 'NM'],
  ...['NV', 'NY', 'OH', 'OK', 'OR', 'PA', 'PR', 'PW', 'RI', 'SC', 'SD', 'TN', 'TX', 'UT', 'VA', 'VI', 'VT', 'WA', 'WI'],
  ...['WV', 'WY'],
] as const;

/** The states, DC, the territories and the freely associated states. An address itself holds any text. */
export const StateCodeSchema = z.enum(stateCodes);
/**
 * Maps each code to itself, so StateCode.CA is 'CA'. The type below shares the name, and one
 * import brings both.
 */
export const StateCode = StateCodeSchema.enum;
export type StateCode = z.infer<typeof StateCodeSchema>;

export const AddressSchema = z.object({
  use: z.enum(AddressUse).optional(),
  type: z.enum(AddressType).optional(),
  text: z.string().optional(),
  line: z.array(z.string()).optional(),
  city: z.string().optional(),
  district: z.string().optional(),
  state: z.string().optional(),
  postalCode: z.string().optional(),
  country: z.string().optional(),
  period: DatePeriodSchema.optional(),
  identifier: identifierListOf(AddressIdentifierType).optional(),
});
export type Address = z.infer<typeof AddressSchema>;

export const AddressListSchema = z.object({ addresses: z.array(AddressSchema) });
export type AddressList = z.infer<typeof AddressListSchema>;
