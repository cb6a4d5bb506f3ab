/*
 * Defines the bottom sheet's token shape, three colours and three measurements, without mapping
 * design names.
 */
import { z } from 'zod';

import { field } from './fields';

export const bottomSheet = z.object({
  backgroundColor: field.color,
  contentPaddingBottom: field.number,
  dragHandlerColor: field.color,
  dragHandlerHeight: field.number,
  dragHandlerWidth: field.number,
  footerBackgroundColor: field.color,
});
