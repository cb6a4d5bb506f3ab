/*
 * Accepts a flat map of texts, numbers and booleans, or undefined; null and nested objects fail.
 */
import { z } from 'zod';

export const AttributesSchema = z
  .record(z.string(), z.union([z.string(), z.boolean(), z.number()]).optional())
  .optional()
  .describe('Attributes as flexible key-value pairs');
export type Attributes = z.infer<typeof AttributesSchema>;
