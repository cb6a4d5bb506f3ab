import { z } from 'zod';

import { CommonContentSchema } from './content';
import { AppTypeSchema, EnvironmentMode } from './environment';
import { MicroappDescriptorSchema, ThemeKeySchema } from './microapp';
import { ClientSchema, TenantOrBrandSchema } from './tenants';

/** What a host says about itself and its tenant. */
export const HostApplicationContextSchema = z.object({
  application: z.object({
    type: AppTypeSchema,
    version: z.string(),
    environmentMode: z.enum(EnvironmentMode).default(EnvironmentMode.Online),
  }),
  tenant: TenantOrBrandSchema,
  brand: z.string().optional(),
  client: ClientSchema,
  market: z.string().optional(),
});

/** The configuration that a host hands its micro apps. */
export const HostConfigurationSchema = z.object({
  features: z.array(z.string()),
  themeKey: ThemeKeySchema,
  microAppDomain: z.string(),
  environment: z.string(),
  content: CommonContentSchema.partial().optional(),
  microapps: z.array(MicroappDescriptorSchema),
  tenant: TenantOrBrandSchema,
  client: ClientSchema,
});
