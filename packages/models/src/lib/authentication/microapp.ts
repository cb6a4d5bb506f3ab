/*
 * Builds the data schemas for this area: one from its feature flags, and a public one that adds an
 * optional brand and market.
 */
import { z } from 'zod';

import { areaDataSchemaOf } from '../common/area';
import { PublicMicroappContextDataSchema } from '../common/microapp';
import { AuthenticationFeature } from './features';

export const AuthenticationMicroappDataSchema = areaDataSchemaOf(AuthenticationFeature);

export const AuthenticationPublicMicroappDataSchema = PublicMicroappContextDataSchema.extend({
  brand: z.string().optional(),
  market: z.string().optional(),
});
