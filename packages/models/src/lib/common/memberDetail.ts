/*
 * Describes a member as a list of patients with optional addresses and one optional telecom entry.
 * The schemas nest, so a fault in a single patient or address fails the whole member.
 */
import { z } from 'zod';

import { AddressSchema } from './address';
import { PatientSchema } from './patient';

export enum TelecomSystem {
  Email = 'email',
  Fax = 'fax',
}

export const TelecomSchema = z.object({
  system: z.enum(TelecomSystem).describe('Telecom system (email, etc.)'),
  value: z.string().describe('Telecom value'),
});

/**
 * The patient key must be present, though an empty array passes.
 */
export const MemberDetailSchema = z.object({
  patient: z.array(PatientSchema).describe('Patient Details'),
  address: z.array(AddressSchema).optional().describe('Address Details'),
  telecom: TelecomSchema.optional().describe('Telecom Details'),
});
export type MemberDetail = z.infer<typeof MemberDetailSchema>;
