import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { archivable, plainListQuery } from './shared';

/** Gives a permission to a role, or takes it away. */
export const RolePermissionKeySchema = z.object({ role_id: z.string(), permission_id: z.string() });

export const RolePermissionSchema = RolePermissionKeySchema.extend(archivable);
export const RolePermissionUpdateSchema = RolePermissionKeySchema.extend({ archived: z.boolean().optional() });
export const RolePermissionListQuerySchema = plainListQuery.extend({ role_id: z.string().optional() });
export const RolePermissionListResponseSchema = PaginatedResponseSchema(RolePermissionSchema);
