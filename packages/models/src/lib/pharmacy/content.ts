/*
 * Wraps the pharmacy's texts, which must come under content.
 */
import { z } from 'zod';

import { ContentMapSchema } from '../common/content';

export const PharmacyContentSchema = z.object({ content: ContentMapSchema });
