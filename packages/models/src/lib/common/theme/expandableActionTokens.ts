/*
 * Defines the expandable action's tokens and maps all but the text variant to design names.
 */
import { z } from 'zod';

import { field } from './fields';

export const expandableAction = z.object({
  dividerColor: field.color,
  gap: field.number,
  textColor: field.color,
  textVariant: field.typographyKey,
});

export const expandableActionEntries = {
  dividerColor: 'Schemes/Outline Variant',
  gap: 'Spacings/1',
  textColor: 'Schemes/Primary',
};
