/*
 * Describes statements of benefits and the claims listed on them. Each list level may be missing
 * as well as empty, so readers need a fallback at both. The claims here have a smaller shape than
 * the full claim schema and carry one amount, what the patient owes.
 */
import { z } from 'zod';

import { getCodeSchemaEnum } from '../common/codeSchema';
import { PersonNameSchema } from '../common/patient';
import { DatePeriodSchema } from '../common/period';
import { ClaimType, EobLevelType, EobSubType } from './codes';
import { ClaimIdentifierSchema } from './identifier';

const ProviderSchema = z.object({ professionalName: z.object({ text: z.string().optional() }).optional() });

/**
 * The patient and the patient's name are required, but the birth date is not. The provider object
 * is required too, though it may be empty.
 */
export const EobClaimSchema = z.object({
  identifier: z.array(ClaimIdentifierSchema),
  type: getCodeSchemaEnum(ClaimType).optional(),
  provider: z.object({ service: ProviderSchema.optional(), billing: ProviderSchema.optional() }),
  financialSummary: z.object({ patientResponsibility: z.number().optional() }).optional(),
  billablePeriod: DatePeriodSchema,
  patient: z.object({ birthDate: z.iso.date().optional(), name: PersonNameSchema }),
});
export type EobClaim = z.infer<typeof EobClaimSchema>;

/**
 * The subtype can stand at the top, in supportingInfo, in both or in neither, and the schema
 * doesn't compare the two. The patient's name is plain text here, unlike the structured name on a
 * claim.
 */
export const EobSummarySchema = z.object({
  identifier: z.string().optional(),
  /** The statement date. */
  created: z.iso.date().optional(),
  name: z.string().optional(),
  eobSubType: z.enum(EobSubType).optional(),
  supportingInfo: z
    .object({
      eobSubType: z.enum(EobSubType).optional(),
      eobLevelType: z.enum(EobLevelType).optional(),
      claimProcessDate: z.iso.date().optional(),
    })
    .optional(),
  patient: z.object({ name: z.string().optional() }).optional(),
  claim: z.array(EobClaimSchema).optional(),
});
export type EobSummary = z.infer<typeof EobSummarySchema>;

/**
 * An object around the list and not a bare array. The list itself may be missing.
 */
export const EobSummaryListSchema = z.object({ eobList: z.array(EobSummarySchema).optional() });
