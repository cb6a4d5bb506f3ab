/*
 * Checks a list of content entries whose `content` may be null but not left out.
 */
import { z } from 'zod';

import { ContentMapSchema } from '../common/content';

export const SpendingAccountsContentEntrySchema = z.object({ content: ContentMapSchema.nullable() });
export const SpendingAccountsContentListSchema = z.array(SpendingAccountsContentEntrySchema);
