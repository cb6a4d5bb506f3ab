import { z } from 'zod';

import { areaDataSchemaOf } from '../common/area';
import { PublicMicroappContextDataSchema } from '../common/microapp';
import { Feature } from './features';

export const IdCardMicroappDataSchema = areaDataSchemaOf(Feature);

/** Signed out, where the saved cards are shown. */
export const IdCardPublicMicroappDataSchema = PublicMicroappContextDataSchema.extend({ brand: z.string().optional() });
