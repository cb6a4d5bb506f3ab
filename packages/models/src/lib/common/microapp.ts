import { z } from 'zod';

import { MemberSchema } from '../member/models';
import { ContentMapSchema } from './content';
import { LanguageSchema } from './language';
import { ClientSchema, TenantEnvironmentSchema, TenantOrBrandSchema } from './tenants';

/** Also the `x-microapp` header; in camel case, the name of the micro app's router. */
export enum MicroAppName {
  AUTHENTICATION = 'authentication',
  CLAIMS = 'claims',
  IDCARD = 'idcard',
  SPENDING_ACCOUNTS = 'spending-accounts',
}

/** Names a theme of the micro apps' kit, which gives its default theme for a key that it does not know. */
export const ThemeKeySchema = z.string();

const service = z.string().optional();

/** Where a micro app's back end is and how it introduces itself there. */
export const MicroappConfigurationSchema = z.object({
  name: z.enum(MicroAppName),
  version: z.string(),
  tenant: TenantOrBrandSchema,
  environment: z.string(),
  client: ClientSchema,
  /** In milliseconds. */
  defaultStaleTime: z.number().optional(),
  endpoints: z.object({
    apiDomain: z.string(),
    authentication: z.string(),
    authenticationApiVersion: z.string(),
    claims: service,
    claimsApiVersion: service,
    idcard: service,
    idcardApiVersion: service,
    spendingAccounts: service,
    spendingAccountsApiVersion: service,
  }),
  sso: z.object({ spendingAccountTarget: z.string() }).optional(),
});
export type MicroappConfiguration = z.infer<typeof MicroappConfigurationSchema>;

/** What a host changes in a micro app's configuration. */
export const MicroappConfigurationOverrideSchema = MicroappConfigurationSchema.partial().extend({
  endpoints: MicroappConfigurationSchema.shape.endpoints.partial().optional(),
});
export type MicroappConfigurationOverride = z.infer<typeof MicroappConfigurationOverrideSchema>;

export const MicroappDescriptorSchema = z.object({
  config: MicroappConfigurationOverrideSchema.optional(),
  contentVersion: z.string(),
  name: z.string(),
  platformVersions: z.record(z.string(), z.string()),
  version: z.string(),
});
export type MicroappDescriptor = z.infer<typeof MicroappDescriptorSchema>;

/** What a host tells a micro app when nobody is signed in. */
export const PublicMicroappContextDataSchema = z.object({
  themeKey: ThemeKeySchema,
  tenant: TenantOrBrandSchema,
  features: z.array(z.string()),
  microapps: z.array(MicroappDescriptorSchema).optional(),
  // A member makes the context a secure one, which must not pass as public when something else in it is wrong.
  member: z.undefined().optional(),
});

/** What a host tells a micro app about the signed-in member. Each area narrows `features` and `content`. */
export const MicroappContextDataSchema = PublicMicroappContextDataSchema.extend({
  member: MemberSchema.pick({ id: true, firstName: true, lastName: true }),
  accessToken: z.string().optional(),
  refreshToken: z.string().optional(),
  content: ContentMapSchema,
});

/** The performance-test environment is served although no tenant lists it. */
export const ContextEnvironmentSchema = z.enum([...TenantEnvironmentSchema.options, 'zqn-perf']);
export type ContextEnvironment = z.infer<typeof ContextEnvironmentSchema>;

const handler = z.custom<object>((value) => typeof value === 'object' && value !== null, 'Handler is missing');

/** The whole context of a micro app: its data and, unchecked beyond their presence, the host's handlers. */
export const microappContextSchemaOf = <T extends z.ZodType>(data: T) =>
  z.looseObject({
    data,
    environment: ContextEnvironmentSchema,
    language: LanguageSchema,
    logger: handler,
    navigationHandler: handler,
    persistentStorageAdapter: handler,
  });
