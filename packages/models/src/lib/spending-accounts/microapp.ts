/*
 * Adds the enabled features to the common context; one unknown name fails the parse.
 */
import { z } from 'zod';

import { MicroappContextDataSchema } from '../common/microapp';
import { Feature } from './features';

export const SpendingAccountsMicroappDataSchema = MicroappContextDataSchema.extend({
  features: z.array(z.enum(Feature)),
});
