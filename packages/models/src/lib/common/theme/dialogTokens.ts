/*
 * Defines the dialog's token shape, largely spacing, and maps three of its ten fields to design
 * names.
 */
import { z } from 'zod';

import { field } from './fields';

export const dialog = z.object({
  actionsGap: field.number,
  actionsPaddingBottom: field.number,
  actionsPaddingTop: field.number,
  backgroundColor: field.color,
  borderRadius: field.number,
  contentGap: field.number,
  contentPaddingVertical: field.number,
  marginHorizontal: field.number,
  paddingHorizontal: field.number,
  titleGap: field.number,
});

/**
 * The content gap uses the same design value as the card paddings, so changing that value affects
 * both.
 */
export const dialogEntries = {
  backgroundColor: 'Schemes/Surface Container Lowest',
  borderRadius: 'Corner/Medium',
  contentGap: 'Paddings/Paddings/Cards/16',
};
