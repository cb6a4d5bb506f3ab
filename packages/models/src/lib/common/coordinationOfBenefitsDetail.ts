/*
 * Describes a member's other health insurance as a list of cases, each with a coverage period and,
 * where known, identifiers, a status and an insurer.
 */
import { z } from 'zod';

import { DatePeriodSchema } from './period';

export enum OhiCaseIdentifierType {
  CaseID = 'caseID',
}

/**
 * Sent and compared in exactly this spelling, without spaces.
 */
export enum OhiCaseStatus {
  AutoResolved = 'AutoResolved',
  Completed = 'Completed',
  PendingUpdate = 'PendingUpdate',
  WaitingReview = 'WaitingReview',
}

export const OhiInsurerSchema = z.object({
  name: z.string().describe('Name of the insurer providing other health insurance coverage'),
});

const OhiCaseIdentifierSchema = z.object({
  type: z.enum(OhiCaseIdentifierType).describe('Type of identifier for the Other Health Insurance (OHI) case'),
  value: z.string().describe('Value of the identifier for the OHI case'),
});

/**
 * Only `period` is required, so a case may arrive without a status or an insurer and readers must
 * allow for that.
 */
export const OhiCaseSchema = z.object({
  identifier: z
    .array(OhiCaseIdentifierSchema)
    .optional()
    .describe('Unique identifiers for the Other Health Insurance (OHI) case'),
  status: z.enum(OhiCaseStatus).optional().describe('Current status of the Other Health Insurance (OHI) case'),
  period: DatePeriodSchema.describe('Coverage period for this enrollee'),
  insurer: OhiInsurerSchema.optional().describe(
    'Information about the insurer providing other health insurance coverage',
  ),
});

/**
 * Both {} and an empty `case` list pass, so having no cases can look either way.
 */
export const CoordinationOfBenefitsDetailSchema = z.object({
  case: z
    .array(OhiCaseSchema)
    .optional()
    .describe('List of Other Health Insurance (OHI) cases for coordination of benefits'),
});
