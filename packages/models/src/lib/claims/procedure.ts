/*
 * Describes a procedure on a claim. `recordedDate` needs a time and a zone:
 * 2024-05-01T10:00:00+02:00 or a trailing Z passes, a bare date fails.
 */
import { z } from 'zod';

import { ConditionSubCategorySchema } from './condition';

export const ProcedureSubCategorySchema = ConditionSubCategorySchema;

export const ProcedureSchema = z.object({
  category: z.string().describe('Procedure category'),
  subCategory: ProcedureSubCategorySchema.optional().describe('Subcategory with coding'),
  recordedDate: z.iso.datetime({ offset: true }).optional().describe('Recorded Date & time of procedure'),
});
