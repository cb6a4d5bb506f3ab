import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { author, listQuery, stored } from './shared';

export const MicroAppVersionTenantKeySchema = z.object({
  tenant_id: z.string(),
  microapp_version_id: z.string(),
  updated_by: author,
});

/** The rule is a JSON document carried as text. */
export const MicroAppVersionTenantAssignmentSchema = MicroAppVersionTenantKeySchema.extend({ rule_json: z.string() });

export const MicroAppVersionTenantLinkSchema = MicroAppVersionTenantAssignmentSchema.extend({
  tenant_name: z.string(),
  microapp_name: z.string().optional(),
  microapp_version: z.string(),
  rule_hash: z.string().nullable(),
  ...stored,
});

export const MicroAppVersionTenantListQuerySchema = listQuery.extend({
  tenant_id: z.string().optional(),
  microapp_version_id: z.string().optional(),
});
export const MicroAppVersionTenantListResponseSchema = PaginatedResponseSchema(MicroAppVersionTenantLinkSchema);
