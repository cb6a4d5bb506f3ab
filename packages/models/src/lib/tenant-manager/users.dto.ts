import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { archivable, idInput, listQuery } from './shared';

export const UserSchema = z.object({
  id: z.string(),
  email: z.email(),
  full_name: z.string().optional(),
  tenant_id: z.string().nullish(),
  role_id: z.string().optional(),
  ...archivable,
});

/** An e-mail address never changes. */
export const UserUpdateSchema = z.object({
  id: z.string(),
  password_hash: z.string().optional(),
  full_name: z.string().optional(),
  tenant_id: z.string().nullish(),
  role_id: z.string().optional(),
});

export const UserIdInputSchema = idInput;
export const UserListQuerySchema = listQuery;
export const UserListResponseSchema = PaginatedResponseSchema(UserSchema);
