import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { PermissionCreateSchema, PermissionUpdateSchema } from './permissions.dto';
import { archivable, idInput, plainListQuery } from './shared';

export const RoleSchema = z.object({
  id: z.string(),
  name: z.string(),
  description: z.string().nullish(),
  ...archivable,
});

export const RoleCreateSchema = PermissionCreateSchema;
export const RoleUpdateSchema = PermissionUpdateSchema;
export const RoleIdInputSchema = idInput;
export const RoleListQuerySchema = plainListQuery;
export const RoleListResponseSchema = PaginatedResponseSchema(RoleSchema);
