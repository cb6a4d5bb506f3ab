/*
 * Checks the look of an error screen: colors as finished values, distances as numbers, title and
 * message styles as typography keys. Every field is required.
 */
import { z } from 'zod';

import { field } from './fields';

export const screenError = z.object({
  containerPadding: field.number,
  gap: field.number,
  ghostBackgroundColor: field.color,
  iconColor: field.color,
  illustrationMarginBottom: field.number,
  messageColor: field.color,
  messageMarginBottom: field.number,
  messageVariant: field.typographyKey,
  retryButtonMarginTop: field.number,
  titleColor: field.color,
  titleMarginBottom: field.number,
  titleVariant: field.typographyKey,
});
