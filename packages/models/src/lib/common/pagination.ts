/*
 * Defines offset-based paging: query schemas that fill in defaults, and a response wrapper that
 * pairs items with their paging numbers.
 */
import { z } from 'zod';

export const PAGINATION_DEFAULTS = {
  OFFSET: 0,
  LIMIT: 10,
  MAX_LIMIT: 1000,
  PAGE_SIZE_OPTIONS: [5, 10, 20, 50, 100, 1000],
} as const;

/**
 * An empty object parses to offset 0 and limit 10. A limit of 0 or 1001 is rejected, not clamped.
 */
export const PaginationQuerySchema = z.object({
  offset: z.number().min(0).default(PAGINATION_DEFAULTS.OFFSET),
  limit: z.number().min(1).max(PAGINATION_DEFAULTS.MAX_LIMIT).default(PAGINATION_DEFAULTS.LIMIT),
});

export const ListQuerySchema = PaginationQuerySchema.extend({
  search: z.string().optional(),
  sortBy: z.string().optional(),
  sortDirection: z.enum(['asc', 'desc']).default('asc'),
  filters: z.record(z.string(), z.unknown()).optional(),
});

export const PaginationMetaSchema = z.object({
  offset: z.number().min(0),
  limit: z.number().min(1),
  totalItems: z.number().min(0),
});

/**
 * A response without items parses to an empty list, but meta must be present.
 */
export const PaginatedResponseSchema = <T extends z.ZodType>(item: T) =>
  z.object({ items: z.array(item).default([]), meta: PaginationMetaSchema });
