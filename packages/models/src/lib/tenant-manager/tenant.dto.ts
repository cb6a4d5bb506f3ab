import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { idAndAuthor, idInput, listQuery, stored } from './shared';

export const TenantRecordSchema = z.object({ id: z.string(), name: z.string(), ...stored });

export const TenantCreateSchema = TenantRecordSchema.omit({ id: true, created_at: true, updated_at: true });
export const TenantUpdateSchema = TenantRecordSchema.pick({ id: true, name: true, updated_by: true });
export const TenantIdInputSchema = idInput;
export const TenantIdAndAuthorSchema = idAndAuthor;
export const TenantListQuerySchema = listQuery;
export const TenantListResponseSchema = PaginatedResponseSchema(TenantRecordSchema);
