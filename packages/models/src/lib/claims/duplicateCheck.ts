/*
 * Describes the answer to a check for duplicate claims, and the request for a claim document. The
 * answer must say whether the submission is a duplicate, while the date, identifiers and service
 * dates may be missing.
 */
import { z } from 'zod';

import { DatePeriodSchema } from '../common/period';
import { ClaimOrSubmissionIdentifierSchema } from './identifier';

/**
 * Accepts a single day, a period, both or neither, so readers must handle each case.
 */
export const ClaimServicedSchema = z.object({
  date: z.iso.date().optional(),
  period: DatePeriodSchema.optional(),
});

export const DuplicateCheckSupportingInfoSchema = z.object({ duplicateSubmission: z.boolean() });

export const DuplicateClaimCheckSchema = z.object({
  created: z.iso.date().optional().describe('Date when the claim was created'),
  identifier: z
    .array(ClaimOrSubmissionIdentifierSchema)
    .optional()
    .describe('Unique identifiers for the claim duplicate check including claim ID and submission ID'),
  serviced: ClaimServicedSchema.optional().describe('Service date and period information for the claim'),
  supportingInfo: DuplicateCheckSupportingInfoSchema.describe(
    'Supporting information for the claim duplicate check including duplicate submission status',
  ),
});

/**
 * The brand exists for the type checker alone. At run time any string passes, and nothing here
 * tests that it is encrypted.
 */
export const EncryptedDocumentIdSchema = z.string().brand<'EncryptedDocumentId'>();

export const ClaimDocumentRequestSchema = z.object({
  documentId: EncryptedDocumentIdSchema.describe('Encrypted Document ID containing memberId and documentId'),
});
