/*
 * Describes feature flags as they are written, read and listed. The micro app schemas reuse these
 * objects, so a change here applies to both.
 */
import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { author, idAndAuthor, listQuery, stored } from './shared';

export const FeatureUpdateSchema = z.object({
  id: z.string(),
  name: z.string().min(1),
  description: z.string().optional(),
  updated_by: author,
});

/**
 * Only `id` becomes optional; an empty `name` is refused, as in an update.
 */
export const FeatureCreateSchema = FeatureUpdateSchema.partial({ id: true });
export const FeatureIdAndAuthorSchema = idAndAuthor;

export const FeatureFlagSchema = z.object({
  id: z.string(),
  name: z.string(),
  description: z.string().optional(),
  ...stored,
});

export const FeatureFlagListQuerySchema = listQuery;
export const FeatureFlagListResponseSchema = PaginatedResponseSchema(FeatureFlagSchema);
