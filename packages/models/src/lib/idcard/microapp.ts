import { z } from 'zod';

import { MicroappContextDataSchema, PublicMicroappContextDataSchema } from '../common/microapp';
import { Feature } from './features';

export const IdCardMicroappDataSchema = MicroappContextDataSchema.extend({ features: z.array(z.enum(Feature)) });

/** Signed out, where the saved cards are shown. */
export const IdCardPublicMicroappDataSchema = PublicMicroappContextDataSchema.extend({ brand: z.string().optional() });
