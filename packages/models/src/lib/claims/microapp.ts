/*
 * Narrows a micro app's context data so that `features` accepts claims flags only.
 */
import { z } from 'zod';

import { MicroappContextDataSchema } from '../common/microapp';
import { Feature } from './features';

export const ClaimsMicroappDataSchema = MicroappContextDataSchema.extend({ features: z.array(z.enum(Feature)) });
