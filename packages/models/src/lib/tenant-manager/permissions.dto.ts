/*
 * Lists the permission names and describes permissions as they are created, changed, read and
 * listed. Names are held to the enum only in the record that is read, so a new permission needs a
 * member here before its record will parse.
 */
import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { archivable, idInput, plainListQuery } from './shared';

/**
 * Permissions, roles and tenants have only `manage` and `view`; workflows add `apply` and
 * `approve`, and the other subjects add `assign`. The string values are what gets parsed, so
 * changing one makes records with the old name fail.
 */
export enum PermissionName {
  APPLY_WORKFLOWS = 'apply_workflows',
  APPROVE_WORKFLOWS = 'approve_workflows',
  ASSIGN_ATTRIBUTES = 'assign_attributes',
  ASSIGN_FEATURES = 'assign_features',
  ASSIGN_MICROAPP_VERSIONS = 'assign_microapp_versions',
  ASSIGN_MICROAPPS = 'assign_microapps',
  ASSIGN_USERS = 'assign_users',
  MANAGE_ATTRIBUTES = 'manage_attributes',
  MANAGE_FEATURES = 'manage_features',
  MANAGE_MICROAPP_VERSIONS = 'manage_microapp_versions',
  MANAGE_MICROAPPS = 'manage_microapps',
  MANAGE_PERMISSIONS = 'manage_permissions',
  MANAGE_ROLES = 'manage_roles',
  MANAGE_TENANTS = 'manage_tenants',
  MANAGE_USERS = 'manage_users',
  MANAGE_WORKFLOWS = 'manage_workflows',
  VIEW_ATTRIBUTES = 'view_attributes',
  VIEW_FEATURES = 'view_features',
  VIEW_MICROAPP_VERSIONS = 'view_microapp_versions',
  VIEW_MICROAPPS = 'view_microapps',
  VIEW_PERMISSIONS = 'view_permissions',
  VIEW_ROLES = 'view_roles',
  VIEW_TENANTS = 'view_tenants',
  VIEW_USERS = 'view_users',
  VIEW_WORKFLOWS = 'view_workflows',
}

export const PermissionSchema = z.object({
  id: z.string(),
  name: z.enum(PermissionName),
  description: z.string().optional(),
  ...archivable,
});

export const PermissionCreateSchema = z.object({ name: z.string(), description: z.string().optional() });
/**
 * Only `id` is needed. `archived` can be set here, but not on creation, where the key would be
 * dropped.
 */
export const PermissionUpdateSchema = z.object({
  id: z.string(),
  name: z.string().optional(),
  description: z.string().optional(),
  archived: z.boolean().optional(),
});
export const PermissionIdInputSchema = idInput;
export const PermissionListQuerySchema = plainListQuery;
/**
 * One record with a name outside the enum fails the whole page.
 */
export const PermissionListResponseSchema = PaginatedResponseSchema(PermissionSchema);
