/*
 * Describes content entries whose content may be left out but not null.
 */
import { z } from 'zod';

import { ContentMapSchema } from '../common/content';

export const ClaimsContentEntrySchema = z.object({ content: ContentMapSchema.optional() });
export const ClaimsContentListSchema = z.array(ClaimsContentEntrySchema);
