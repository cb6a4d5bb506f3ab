/*
 * Checks which channels or languages a member has chosen for each kind of message. `preferenceOf`
 * adds a literal `type` and its permitted choices to the shared base fields, and the union uses
 * that `type` to pick the one branch to check against.
 */
import { z } from 'zod';

import { GoDigitalPreferenceType } from '../common/goDigital';
import { Language } from '../common/language';

export enum CommunicationChannel {
  Digital = 'DIGITAL',
  Email = 'EMAIL',
  Mail = 'MAIL',
  Push = 'PUSH',
  Sms = 'SMS',
}

export enum PreferenceIdentifierType {
  PreferenceUid = 'preferenceUid',
}

export enum OptInStatus {
  OptIn = 'OPTIN',
  OptOut = 'OPTOUT',
}

export const GoDigitalPreferenceTypeSchema = z.enum(GoDigitalPreferenceType);
export const CommunicationChannelSchema = z.enum(CommunicationChannel);
export const OptInStatusSchema = z.enum(OptInStatus);
export const PreferenceIdentifierTypeSchema = z.enum(PreferenceIdentifierType);

export const PreferenceBaseSchema = z.object({
  identifier: z.array(z.object({ value: z.string(), type: PreferenceIdentifierTypeSchema })),
  /** The member may leave it without any choice. */
  allowClearSelection: z.boolean(),
  defaulted: z.boolean(),
});

const { Digital, Email, Mail, Push, Sms } = CommunicationChannel;
const Type = GoDigitalPreferenceType;

/**
 * `V` is inferred as the exact strings passed in, so the parsed `value` is typed to those choices
 * and not to any string. An empty `value` array passes.
 */
const preferenceOf = <T extends GoDigitalPreferenceType, V extends string>(type: T, choices: readonly V[]) =>
  PreferenceBaseSchema.extend({
    type: z.literal(type),
    value: z.array(z.object({ identifier: z.string().optional(), value: z.enum(choices) })),
  });

/**
 * Each `type` may occur once, since it selects the branch. `PUSH` passes under `Notification` but
 * fails under `Billing`, although it is a valid channel.
 */
export const CommunicationPreferenceSchema = z.discriminatedUnion('type', [
  preferenceOf(Type.Billing, [Digital, Email, Mail]),
  preferenceOf(Type.Communication, [Digital, Email, Mail, Push, Sms]),
  preferenceOf(Type.Eob, [Digital, Email, Mail]),
  preferenceOf(Type.IdCard, [Digital, Email, Mail]),
  preferenceOf(Type.Language, [Language.English, Language.Spanish]),
  preferenceOf(Type.Notification, [Email, Push, Sms]),
]);

/**
 * A preference with an unknown `type` fails the whole list, not just its own entry.
 */
export const CommunicationPreferencesSchema = z.object({
  preference: z.array(CommunicationPreferenceSchema),
  paperless: z.boolean().optional(),
});
