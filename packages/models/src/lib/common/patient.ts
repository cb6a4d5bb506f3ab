/*
 * Models a patient by name, identifiers and optional personal details, with the identifier list
 * built for the kinds declared here.
 */
import { z } from 'zod';

import { identifierListOf } from '../identifier';
import { Gender } from './gender';
import { Relationship } from './relationship';

export enum PatientIdentifierType {
  EncryptedMemberId = 'encryptedMemberId',
  HealthCardId = 'healthCardId',
  MemberId = 'memberId',
}

/**
 * A name without given names parses to an empty list, so readers need no undefined check.
 */
export const PersonNameSchema = z.object({
  given: z.array(z.string()).default([]),
  family: z.string(),
  prefix: z.string().optional(),
  suffix: z.string().optional(),
});
export type PersonName = z.infer<typeof PersonNameSchema>;

export const PatientRelationshipSchema = z.object({ code: z.enum(Relationship) });

/**
 * The birth date stays a string such as "1990-02-28", so no time zone can shift the day.
 */
export const PatientSchema = z.object({
  name: PersonNameSchema,
  birthDate: z.iso.date().optional(),
  gender: z.enum(Gender).optional(),
  identifier: identifierListOf(PatientIdentifierType),
  relationship: PatientRelationshipSchema.optional(),
});
export type Patient = z.infer<typeof PatientSchema>;
