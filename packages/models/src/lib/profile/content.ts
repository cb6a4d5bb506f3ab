/*
 * Checks a list of content entries, each possibly without its map.
 */
import { z } from 'zod';

import { ContentMapSchema } from '../common/content';

export const ProfileContentEntrySchema = z.object({ content: ContentMapSchema.optional() });
export const ProfileContentListSchema = z.array(ProfileContentEntrySchema);
