/*
 * Describes a member's paperless choices: which kinds of mail they cover, and whether the choice
 * was accepted or acknowledged.
 */
import { z } from 'zod';

import { getCodeSchemaEnum } from './codeSchema';

/** What can be delivered without paper, and the kinds of communication preferences. */
export enum GoDigitalPreferenceType {
  Billing = 'BILLING',
  Communication = 'COMMUNICATION',
  Eob = 'EOB',
  IdCard = 'IDCARD',
  Language = 'LANGUAGE',
  Notification = 'NOTIFICATION',
}

/**
 * `code` is already limited to these types by the helper; it is stated again only to carry a
 * description.
 */
export const GoDigitalPreferenceCodeSchema = getCodeSchemaEnum(GoDigitalPreferenceType).extend({
  code: z.enum(GoDigitalPreferenceType).describe('Preference code value'),
});

export const GoDigitalStatusSchema = z.object({
  accepted: z.boolean(),
  preferenceCode: z.array(GoDigitalPreferenceCodeSchema),
  emailAvailable: z.boolean(),
});
export type GoDigitalStatus = z.infer<typeof GoDigitalStatusSchema>;

/**
 * `paperless` may be absent, which differs from false: an acknowledgement need not include a
 * choice.
 */
export const GoDigitalAcknowledgementSchema = z.object({
  paperless: z.boolean().optional(),
  acknowledged: z.boolean(),
});
