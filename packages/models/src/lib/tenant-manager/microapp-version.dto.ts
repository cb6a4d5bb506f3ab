/*
 * Describes the versions of a micro app. The create and update forms are derived from the record,
 * so a field added there also reaches both of them unless it is omitted.
 */
import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { idInput, listQuery, platformVersions, stored } from './shared';

export const MicroAppVersionSchema = z.object({
  id: z.string(),
  microapp_id: z.string(),
  microapp_name: z.string(),
  version: z.string(),
  content_version: z.string(),
  platform_versions: platformVersions,
  ...stored,
});

/**
 * Leaves out the id, the timestamps and the app's name; `microapp_id` alone says which app it is.
 */
export const MicroAppVersionCreateSchema = MicroAppVersionSchema.omit({
  id: true,
  microapp_name: true,
  created_at: true,
  updated_at: true,
});
/**
 * The order matters: `partial` frees every field, then `required` takes `id` back.
 */
export const MicroAppVersionUpdateSchema = MicroAppVersionSchema.partial().required({ id: true });
export const MicroAppVersionIdInputSchema = idInput;
export const MicroAppVersionListQuerySchema = listQuery.extend({ microapp_id: z.string().optional() });
export const MicroAppVersionListResponseSchema = PaginatedResponseSchema(MicroAppVersionSchema);
