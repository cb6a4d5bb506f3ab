import { z } from 'zod';

import { SubmissionCardListSchema } from './cards';
import { SubmissionType } from './submissionType';

const SubmissionOptionSchema = z.object({
  value: z.string(),
  label: z.string(),
  subText: z.string().optional(),
  /** Another question follows, the one named in `reference`. */
  hasNext: z.boolean().optional(),
  reference: z
    .object({ identifier: z.array(z.object({ type: z.literal('nextQuestionId'), value: z.string() })) })
    .optional(),
  /** Where the last answer leads. */
  subType: z.enum(SubmissionType).optional(),
  supportingInfo: z.record(z.string(), z.unknown()).optional(),
});
export type SubmissionOption = z.infer<typeof SubmissionOptionSchema>;

const SubmissionQuestionSchema = z.object({
  linkId: z.string(),
  text: z.string(),
  /** Of the first question for a submission type. */
  type: z.enum(SubmissionType).optional(),
  answerOption: z.array(SubmissionOptionSchema),
});
export type SubmissionQuestion = z.infer<typeof SubmissionQuestionSchema>;

/** The cards from which a claim is started, and the questions that lead to its form. */
export const SubmissionCenterSchema = z.object({
  claimSubmissionCard: SubmissionCardListSchema,
  questionnaire: z.object({ item: z.array(SubmissionQuestionSchema) }),
});
export type SubmissionCenter = z.infer<typeof SubmissionCenterSchema>;
