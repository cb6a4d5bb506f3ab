/*
 * Checks a link's look; pressedColor may be absent, and only color has an entry.
 */
import { z } from 'zod';

import { field } from './fields';

export const textLink = z.object({
  color: field.color,
  pressedColor: field.color.optional(),
  textVariant: field.typographyKey,
  underline: field.flag,
});

export const textLinkEntries = { color: 'Schemes/Primary' };
