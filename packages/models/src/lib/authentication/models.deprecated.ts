/*
 * Describes login requests and the session and user that belong to a login. One request schema
 * wraps the basic, OAuth and repeated login, with a type beside them. The wrapper doesn't tie the
 * type to its part.
 */
import { z } from 'zod';

import { AppTypeSchema } from '../common/environment';
import { TenantSchema } from '../common/tenants';
import { AuthenticationType } from '../tenant-manager/authentication.dto';

const application = z.object({ type: AppTypeSchema, version: z.string() });
/**
 * May be left out, but null is refused.
 */
const text = z.string().optional();

export const OAuthLoginRequestSchema = z.object({
  code: z.string(),
  redirectUri: text,
  clientId: text,
  state: z.string(),
  codeVerifier: text,
  refreshToken: text,
  application,
  tenant: TenantSchema,
  brand: z.string(),
  groupId: text,
  deeplinkId: text,
});

export const BasicLoginRequestSchema = z.object({
  username: z.string(),
  password: z.string(),
  tenant: TenantSchema,
  brand: text,
  groupId: text,
  deeplinkId: text,
  application,
});

export const ReAuthRequestSchema = z.object({ tenant: TenantSchema, accessToken: z.string(), application });

/**
 * Each part may be null or absent whatever the type says, so a reader must check for the one it
 * needs.
 */
export const AuthenticationRequestSchema = z.object({
  type: z.enum(AuthenticationType),
  basic: BasicLoginRequestSchema.nullish(),
  oauth: OAuthLoginRequestSchema.nullish(),
  reauth: ReAuthRequestSchema.nullish(),
});

export const LoginSessionSchema = z.object({ username: z.string(), sessionId: z.string() });
export const AuthenticatedUserSchema = z.object({ userId: z.string(), firstName: z.string(), lastName: z.string() });
