import { z } from 'zod';

import { AddressListSchema } from '../common/address';
import { GoDigitalAcknowledgementSchema, GoDigitalPreferenceType, GoDigitalStatusSchema } from '../common/goDigital';
import { mutation, query, UnreadAnswerSchema } from './procedure';

/** How many addresses a card or a document can be sent to at once. */
export const MAX_EMAIL_ADDRESSES = 3;

/** Where a member's documents go: the mailing address, or no paper at all. */
export const deliveryProcedures = {
  'profile.v1.addresses': query(z.void(), AddressListSchema),
  'profile.v1.goDigital': query(
    z.object({ preferenceCode: z.array(z.enum(GoDigitalPreferenceType)) }),
    GoDigitalStatusSchema,
  ),
  'profile.v1.acceptGoDigital': mutation(
    GoDigitalAcknowledgementSchema.extend({
      preferenceCode: z.array(z.enum(GoDigitalPreferenceType)),
      /** For a member without one on file. */
      emailAddress: z.email().optional(),
    }),
    UnreadAnswerSchema,
  ),
};
