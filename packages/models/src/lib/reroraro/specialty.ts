/*
 * Describes specialties and the categories that group them, and the contact for rides. A specialty
 * refers to its categories by code, so their names have to be looked up separately.
 */
import { z } from 'zod';

import { ProviderTypeCode } from './providerTypeCode';

export const SpecialtyCategoryCodeSchema = z.string().brand<'SpecialtyCategoryCode'>();
export const SpecialtyCodeSchema = z.string().brand<'SpecialtyCode'>();

export const SpecialtyCategorySchema = z.object({
  /** Another name under which it is found. */
  alias: z.string().optional(),
  code: SpecialtyCategoryCodeSchema,
  name: z.string(),
  precedence: z.number(),
  providerTypes: z.array(z.enum(ProviderTypeCode)),
});

/**
 * Takes over the category's fields but replaces `code`, so the compiler does not accept a category
 * code as a specialty code.
 */
export const SpecialtySchema = SpecialtyCategorySchema.extend({
  code: SpecialtyCodeSchema,
  categories: z.array(SpecialtyCategoryCodeSchema),
});

/** Whom to call about rides to care. */
export const TransportationContactSchema = z.object({
  location: z.string(),
  phone: z.string(),
  planCategory: z.string(),
  reservations: z.string(),
  rideassist: z.string(),
  stateCode: z.unknown().optional(),
  tty: z.string(),
});
