/*
 * Checks what the content-management service answers for a tenant, as one tree: the tenant holds
 * its endpoint and its brands, and a brand holds its micro apps. Common fields are spread in from
 * plain objects, so a change to one of those reaches each schema that uses it. The inner schemas
 * come first because the outer ones read them while the module loads.
 */
import { z } from 'zod';

import { ContentMapSchema } from '../common/content';
import { MicroAppName } from '../common/microapp';

/**
 * Timestamps are plain strings here, so their format is not checked.
 */
const entry = { id: z.number(), documentId: z.string(), createdAt: z.string(), updatedAt: z.string() };
// Tenants and endpoints are published in a language of their own; what lies under a tenant never is.
const published = { publishedAt: z.string(), locale: z.string() };
/**
 * The keys must be present and hold null; leaving them out fails as surely as a date would.
 */
const unpublished = { publishedAt: z.null(), locale: z.null() };
/**
 * Kept as bare fields and not as a schema, so that it can be spread beside an `id` for a micro app
 * or wrapped alone for a brand's theme.
 */
const colors = { primaryColor: z.string(), secondaryColor: z.string() };

/** A micro app as the content-management service offers it to a brand. */
export const CmsMicroAppSchema = z.object({
  ...entry,
  ...unpublished,
  name: z.enum(MicroAppName),
  displayName: z.string(),
  tenantId: z.string(),
  brandId: z.string(),
  version: z.string(),
  featureConfig: z.object({ showClaimsFilters: z.boolean(), showClaimsSummary: z.boolean() }),
  themeOverrides: z.object({ id: z.number(), ...colors }),
  contentAttributes: ContentMapSchema,
  remoteEntry: z.object({ id: z.number(), web: z.string(), ios: z.string(), android: z.string() }),
  linkingConfig: z.array(z.object({ id: z.number(), screen: z.string(), path: z.string() })),
});

export const CmsEndpointSchema = z.object({
  ...entry,
  ...published,
  integrationApiEndpoints: z.object({ id: z.number(), apiBaseUrl: z.string() }),
  cmsEndpoints: z.object({ id: z.number(), cmsBaseUrl: z.string() }),
});

export const CmsBrandSchema = z.object({
  ...entry,
  ...unpublished,
  brandId: z.string(),
  name: z.string(),
  tenantId: z.string(),
  microApps: z.array(CmsMicroAppSchema),
  theme: z.object(colors).optional(),
  contentAttributes: z
    .object({ landingPage: z.object({ logoUrl: z.string(), welcomeMessage: z.string() }) })
    .optional(),
});

/**
 * One malformed micro app in any brand makes the whole tenant fail to parse.
 */
export const CmsTenantSchema = z.object({
  ...entry,
  ...published,
  tenantId: z.string(),
  name: z.string(),
  endpoint: CmsEndpointSchema,
  brands: z.array(CmsBrandSchema),
});
