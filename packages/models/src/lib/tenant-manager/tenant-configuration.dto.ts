import { z } from 'zod';

import { ContentMapSchema } from '../common/content';
import { MicroAppName } from '../common/microapp';
import { page, platformVersions } from './shared';

export const TenantAttributesConfigSchema = z.object({ attributes: ContentMapSchema });

export const ServedMicroAppSchema = z.object({
  name: z.enum(MicroAppName),
  platform_versions: platformVersions,
  version: z.string(),
  content_version: z.string(),
});

/** What a tenant's micro apps are served with; it may name micro apps that this build does not know. */
export const TenantConfigurationSchema = z.object({
  microapps: z.array(ServedMicroAppSchema.extend({ name: z.string() })),
  features: z.array(z.string()),
});

export const TenantConfigurationQuerySchema = z.object({ tenant_name: z.string(), ...page });

export const MicroAppVersionSelectorSchema = z.object({
  tenant_name: z.string(),
  microapp_name: z.string(),
  microapp_version: z.string(),
});

export const BulkMicroAppVersionAssignmentSchema = z.object({
  tenant_names: z.array(z.string()).min(1),
  microapp_name: z.string(),
  version: z.string(),
});

export const BulkMicroAppVersionAssignmentResultSchema = z.object({
  microapp_id: z.string(),
  microapp_version_id: z.string(),
  assigned_tenants: z.array(z.string()),
  skipped_tenants: z.array(z.string()),
});
