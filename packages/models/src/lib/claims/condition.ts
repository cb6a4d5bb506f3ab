/*
 * Describes a medical condition by its category, with an optional subcategory and time of
 * recording. That time needs a zone, either Z or an offset such as +02:00.
 */
import { z } from 'zod';

import { DisplayCodeSchema } from '../common/codeSchema';

export const ConditionSubCategorySchema = z.object({
  coding: z.array(DisplayCodeSchema).describe('List of coding displays for the subcategory'),
});

export const ConditionSchema = z.object({
  category: z.string().describe('Condition category'),
  subCategory: ConditionSubCategorySchema.optional().describe('Subcategory with coding'),
  recordedDate: z.iso.datetime({ offset: true }).optional().describe('Recorded Date & time of condition'),
});
