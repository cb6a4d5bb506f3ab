import { z } from 'zod';

import { field } from './fields';

/** Its two colors are names of theme entries, which the list looks up itself. */
export const textList = z.object({
  itemSpacing: field.number,
  markerColor: z.string().optional(),
  markerSpacing: field.number,
  textColor: z.string().optional(),
  textVariant: field.typographyKey,
});
