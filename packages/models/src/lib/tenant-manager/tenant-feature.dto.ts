import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { author, listQuery, stored } from './shared';

export const TenantFeatureKeySchema = z.object({
  tenant_id: z.string(),
  feature_flag_id: z.string(),
  updated_by: author,
});

/** The rule is a JSON document carried as text. */
export const TenantFeatureAssignmentSchema = TenantFeatureKeySchema.extend({ rule_json: z.string() });

export const TenantFeatureSchema = TenantFeatureAssignmentSchema.extend({
  tenant_name: z.string(),
  feature_name: z.string(),
  rule_hash: z.string().nullable(),
  ...stored,
});

export const TenantFeatureListQuerySchema = listQuery.extend({
  tenant_id: z.string().optional(),
  feature_flag_id: z.string().optional(),
});
export const TenantFeatureListResponseSchema = PaginatedResponseSchema(TenantFeatureSchema);
