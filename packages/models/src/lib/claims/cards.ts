/*
 * Describes the cards from which a member starts a submission. Each card needs a card type, while
 * its identifiers, action, tags and display type may be missing. The list schema puts no limit on
 * the number of cards, so an empty list passes.
 */
import { z } from 'zod';

import { CodeSchema } from '../common/codeSchema';
import { SubmissionType } from './submissionType';

/**
 * Both keys are required: a value without the type 'submissionType' is refused, even if the value
 * itself is a known one.
 */
export const SubmissionCardIdentifierSchema = z.object({
  type: z.literal('submissionType').describe('Type of identifier (submissionType)'),
  value: z.enum(SubmissionType).describe('Value associated with the identifier type'),
});

export const SubmissionCardSchema = z.object({
  cardType: CodeSchema.describe('Classification and display information for this claim submission card'),
  identifier: z
    .array(SubmissionCardIdentifierSchema)
    .optional()
    .describe('Array of identifiers that categorize and classify this card for system processing'),
  actionLabel: z
    .string()
    .optional()
    .describe(`Text displayed on the card's call-to-action button (e.g., "Get Started", "Continue")`),
  actionUrl: z
    .string()
    .optional()
    .describe('Navigation URL when the card action is clicked (for cards that navigate to external pages)'),
  tag: z
    .array(z.string())
    .optional()
    .describe('Tags indicating which claim types or user segments this card applies to (e.g., "MEDICAL ONLY")'),
  displayType: z.string().optional().describe('Type of display for the card (e.g., "single", "group")'),
});
/**
 * Derived from the schema, so a field added there appears here without a second edit.
 */
export type SubmissionCard = z.infer<typeof SubmissionCardSchema>;

export const SubmissionCardListSchema = z
  .array(SubmissionCardSchema)
  .describe('Array of claim submission cards displayed in the submission center interface');
