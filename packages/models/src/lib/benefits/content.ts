/*
 * Describes content entries whose content key must be present but may be null.
 */
import { z } from 'zod';

import { ContentMapSchema } from '../common/content';

export const BenefitsContentEntrySchema = z.object({ content: ContentMapSchema.nullable() });
export const BenefitsContentListSchema = z.array(BenefitsContentEntrySchema);
