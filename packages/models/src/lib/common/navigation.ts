/*
 * Describes where a navigation leads as one of three shapes: a single sign-on target, an external
 * address or an internal path. The literal in the type field tells them apart, so code holding the
 * inferred union can narrow on it. All three carry attributes checked by one shared schema.
 */
import { z } from 'zod';

import { AttributesSchema } from './attribute';
import { SsoType } from './sso';

export enum NavigationType {
  External = 'external',
  Internal = 'internal',
  Sso = 'sso',
}

export const SsoNavigationTargetSchema = z.object({
  type: z.literal(NavigationType.Sso).describe('Navigation type for single sign-on integrations'),
  ssoType: z.enum(SsoType).describe('Type of single sign-on integration, e.g. SAML or OIDC'),
  vendor: z.string().optional().describe('Vendor name for the single sign-on integration'),
  attribute: AttributesSchema.describe('Provider-specific attributes and parameters for the SSO integration'),
});

/**
 * The address must be absolute: a path such as "/claims" fails here and belongs in an internal
 * target.
 */
export const ExternalNavigationTargetSchema = z.object({
  type: z.literal(NavigationType.External).describe('Navigation type for external hyperlink navigation'),
  url: z.url().describe('External URL to navigate to'),
  attribute: AttributesSchema.describe('Provider-specific attributes and parameters for the external navigation'),
});

/**
 * The brand exists only at compile time. Any string passes at run time, but a plain string is not
 * assignable to the parsed type without parsing or a cast.
 */
export const InternalNavigationTargetSchema = z.object({
  type: z.literal(NavigationType.Internal).describe('Navigation type for internal system navigation'),
  destination: z.string().brand<'InternalDestination'>().describe('Internal route or path within the system'),
  attribute: AttributesSchema.describe('Provider-specific attributes and parameters for the internal navigation'),
});

/**
 * The type literals differ, so at most one member of the union can match.
 */
export const NavigationTargetSchema = z.union([
  SsoNavigationTargetSchema,
  ExternalNavigationTargetSchema,
  InternalNavigationTargetSchema,
]);
export type NavigationTarget = z.infer<typeof NavigationTargetSchema>;
