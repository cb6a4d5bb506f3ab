/*
 * Accepts a markdown set only if its content gap is a number.
 */
import { z } from 'zod';

import { field } from './fields';

export const markdownRenderer = z.object({ contentGap: field.number });
