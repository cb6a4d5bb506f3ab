/*
 * Defines the tenants, brands, environments and clients, and builds the schemas that validate
 * them. The table of environments by tenant is the source for both the environment type and the
 * list behind its schema. That list is built while the module loads, so a table with too few
 * environments stops the import with an error.
 */
import { z } from 'zod';

export enum TenantBrand {
  ORLITH = 'orlith',
}

export enum Tenant {
  ORLITH_COMMERCIAL = 'orlith-commercial',
  ORLITH_MEDICAID = 'orlith-medicaid',
  UNKNOWN = 'unknown',
}

/**
 * The const assertion keeps the literal strings from which TenantEnvironment is derived; without
 * it that type would widen to string.
 */
const makerEnvironments = [
  'local',
  'mock',
  'dev',
  'sit',
  'zqn-dev',
  'zqn-sit',
  'zqn-uat',
  'zqn-prod',
  'zqn-prodoffline',
  'feature',
] as const;

/** The environments in which each tenant may run. */
export const environmentsByTenant = {
  [TenantBrand.ORLITH]: makerEnvironments,
  [Tenant.ORLITH_COMMERCIAL]: makerEnvironments,
  [Tenant.ORLITH_MEDICAID]: makerEnvironments,
  [Tenant.UNKNOWN]: ['local', 'mock', 'dev', 'sit', 'unknown'],
} as const;

/**
 * Flattens the tenants' lists and drops duplicates, keeping first-seen order. For
 * environmentsByTenant, ten values recur in three lists and the unknown tenant adds only
 * "unknown", which gives eleven.
 */
export function listEnvironments<T extends string>(byTenant: Readonly<Record<string, readonly T[]>>): T[] {
  const environments = [...new Set(Object.values(byTenant).flat())];
  if (environments.length < 2) {
    throw new Error('tenantEnvironments must contain at least 2 unique environment values');
  }
  return environments;
}

export type TenantEnvironment = (typeof environmentsByTenant)[keyof typeof environmentsByTenant][number];
export const tenantEnvironments = listEnvironments<TenantEnvironment>(environmentsByTenant);
/**
 * Accepts an environment of any tenant; whether a given tenant may run in it must be looked up in
 * environmentsByTenant.
 */
export const TenantEnvironmentSchema = z.enum(tenantEnvironments);

export const TenantSchema = z.enum(Tenant);
export const TenantBrandSchema = z.enum(TenantBrand);
export const TenantOrBrandSchema = z.union([TenantSchema, TenantBrandSchema]);
export type TenantOrBrand = z.infer<typeof TenantOrBrandSchema>;

/** The applications on whose behalf a tenant is served. */
export enum Client {
  Plexmont = 'plexmont',
  Tavrin = 'tavrin',
}

export enum UnknownTenantClient {
  Unknown = 'unknown',
}

/**
 * The values are whole enum objects, so Object.values lists a tenant's clients. The brand has no
 * entry.
 */
export const tenantClients = {
  [Tenant.ORLITH_COMMERCIAL]: Client,
  [Tenant.ORLITH_MEDICAID]: Client,
  [Tenant.UNKNOWN]: UnknownTenantClient,
} as const;

/**
 * Merging both enums lets known clients and "unknown" pass, as does a missing client.
 */
export const ClientSchema = z.enum({ ...Client, ...UnknownTenantClient }).optional();
export const TenantClientSchema = z.enum(Client).optional();
export const UnknownClientSchema = z.enum(UnknownTenantClient).optional();
