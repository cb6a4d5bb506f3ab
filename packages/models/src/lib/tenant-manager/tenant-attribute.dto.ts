import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { listQuery } from './shared';

export const TenantAttributeKeySchema = z.object({ tenant_id: z.string(), attribute_id: z.string() });

export const TenantAttributeSchema = TenantAttributeKeySchema.extend({
  tenant_name: z.string(),
  attribute_name: z.string(),
  attribute_data_type: z.string(),
});

export const TenantAttributeListQuerySchema = listQuery.extend({ tenant_id: z.string().optional() });
export const TenantAttributeListResponseSchema = PaginatedResponseSchema(TenantAttributeSchema);
