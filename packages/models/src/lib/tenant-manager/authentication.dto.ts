/*
 * Describes how a tenant's sign-in settings are created, changed, read and listed. In the tenant
 * records `settings` is one string; the structured forms are separate schemas, so parsing a record
 * does not check what its settings contain.
 */
import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { author, listQuery, stored } from './shared';

export enum AuthenticationType {
  Basic = 'basic',
  OAuth = 'oauth',
  ReAuth = 'reauth',
}

export const BasicAuthenticationSettingsSchema = z.object({ authenticate_url: z.string(), vendor: z.string() });

export const OAuthAuthenticationSettingsSchema = z.object({
  client_id: z.string(),
  redirect_uri: z.string(),
  token_uri: z.string(),
  authorize_uri: z.string(),
  vendor: z.string(),
});

/**
 * The first match wins and unknown keys are dropped. An object that also has `authenticate_url`
 * would therefore come out as the basic form, without its OAuth fields.
 */
export const AuthenticationSettingsSchema = z.union([
  BasicAuthenticationSettingsSchema,
  OAuthAuthenticationSettingsSchema,
]);
export const AuthenticationSettingsMapSchema = z.record(z.string(), AuthenticationSettingsSchema);

export const AuthenticationListQuerySchema = listQuery;

export const TenantAuthenticationKeySchema = z.object({ id: z.string(), tenant_id: z.string() });

export const CreateTenantAuthenticationSchema = z.object({
  tenant_id: z.string(),
  settings: z.string(),
  type: z.enum(AuthenticationType),
  updated_by: author,
});

/**
 * `type` is not among the fields, so an update cannot change it: a `type` that is sent is dropped
 * in parsing.
 */
export const UpdateTenantAuthenticationSchema = TenantAuthenticationKeySchema.extend({
  settings: z.string(),
  updated_by: author,
});

export const TenantAuthenticationSchema = TenantAuthenticationKeySchema.extend({
  tenant_name: z.string(),
  type: z.string(),
  settings: z.string(),
  ...stored,
});

export const TenantAuthenticationListResponseSchema = PaginatedResponseSchema(TenantAuthenticationSchema);
