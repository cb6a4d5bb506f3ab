/*
 * Checks the snackbar's measures, background and text style. Six of the nine fields are paired
 * with theme entries; iconSize, maxWidth and textVariant are not, though the schema requires them
 * as well.
 */
import { z } from 'zod';

import { field } from './fields';

export const snackbar = z.object({
  borderRadius: field.number,
  bottomOffset: field.number,
  containerBackgroundColor: field.color,
  gap: field.number,
  iconSize: field.number,
  maxWidth: field.number,
  paddingHorizontal: field.number,
  paddingVertical: field.number,
  textVariant: field.typographyKey,
});

export const snackbarEntries = {
  borderRadius: 'Corner/Extra-small',
  bottomOffset: 'Spacings/4',
  containerBackgroundColor: 'Schemes/Inverse Surface',
  gap: 'Spacings/1',
  paddingHorizontal: 'Paddings/Paddings/Cards/16',
  paddingVertical: 'Paddings/Paddings/Cards/16',
};
