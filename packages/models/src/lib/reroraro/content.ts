/*
 * Checks a list of content entries, each possibly without its map.
 */
import { z } from 'zod';

import { ContentMapSchema } from '../common/content';

export const ReroRaroContentEntrySchema = z.object({ content: ContentMapSchema.optional() });
export const ReroRaroContentListSchema = z.array(ReroRaroContentEntrySchema);
