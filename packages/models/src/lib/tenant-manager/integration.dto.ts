/*
 * Describes integrations, their tokens and the check of an integration value. A record is created
 * for a user, while the form that is read back carries the tenant's name instead of `user_id`.
 */
import { z } from 'zod';

import { PaginatedResponseSchema } from '../common/pagination';
import { author, page, stored, timestamp } from './shared';

export enum IntegrationType {
  API_KEY = 'api_key',
  TOKEN_BASED = 'token',
}

/**
 * `tenant_id` may be null or absent, so an integration need not name a tenant.
 */
export const IntegrationIdInputSchema = z.object({ id: z.string(), tenant_id: z.string().nullish() });

export const IntegrationCreateSchema = z.object({
  user_id: z.string(),
  tenant_id: z.string().nullish(),
  settings: z.string().optional(),
  type: z.enum(IntegrationType),
  name: z.string(),
  updated_by: author,
});

export const IntegrationAuthorSchema = z.object({ updated_by: author });

/**
 * `type` is any string here but an enum member on creation, so a record of an unlisted type can
 * still be read.
 */
export const IntegrationSchema = IntegrationIdInputSchema.extend({
  type: z.string(),
  name: z.string(),
  settings: z.string().optional(),
  tenant_name: z.string().nullish(),
  ...stored,
});

export const IntegrationTokenSchema = z.object({
  user_id: z.string().optional(),
  token: z.string(),
  expire_at: timestamp.optional(),
});

export const IntegrationValidationRequestSchema = z.object({
  integration_type: z.enum(IntegrationType),
  integration_value: z.string(),
});
export const IntegrationValidationResultSchema = z.object({ valid: z.boolean() });

/**
 * A tenant filter must be a string or absent; unlike in the record, null fails.
 */
export const IntegrationListQuerySchema = z.object({ ...page, tenant_id: z.string().optional() });
export const IntegrationListResponseSchema = PaginatedResponseSchema(IntegrationSchema);
