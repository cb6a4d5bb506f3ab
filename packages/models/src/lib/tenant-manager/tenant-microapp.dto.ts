import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { listQuery, platformVersions } from './shared';

const key = z.object({ tenant_id: z.string(), microapp_id: z.string() });

/** The one request that must name its author, if only as nobody. */
export const MicroAppTenantAssignmentSchema = key.extend({ updated_by: z.string().nullable() });

export const MicroAppTenantLinkSchema = key.extend({ tenant_name: z.string(), microapp_name: z.string() });

export const TenantWithMicroAppsSchema = z.object({
  id: z.string(),
  name: z.string(),
  microapps: z.array(
    z.object({
      id: z.string(),
      name: z.string(),
      versions: z.array(z.object({ id: z.string(), version: z.string(), platform_versions: platformVersions })),
    }),
  ),
});

export const MicroAppTenantListQuerySchema = listQuery;
export const MicroAppTenantListResponseSchema = PaginatedResponseSchema(MicroAppTenantLinkSchema);
export const TenantWithMicroAppsListResponseSchema = PaginatedResponseSchema(TenantWithMicroAppsSchema);
