/*
 * Requires a finished background color and two paddings, none with a default.
 */
import { z } from 'zod';

import { field } from './fields';

export const note = z.object({
  backgroundColor: field.color,
  paddingHorizontal: field.number,
  paddingVertical: field.number,
});
