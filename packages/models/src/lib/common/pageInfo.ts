/*
 * Describes one page of results by its number, size and totals.
 */
import { z } from 'zod';

export const PageInfoSchema = z.object({
  currentPage: z.number(),
  pageSize: z.number(),
  totalPages: z.number(),
  totalElements: z.number(),
});
