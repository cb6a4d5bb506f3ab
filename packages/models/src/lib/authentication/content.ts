/*
 * Requires a content map under the key content.
 */
import { z } from 'zod';

import { ContentMapSchema } from '../common/content';

export const AuthenticationContentSchema = z.object({ content: ContentMapSchema });
