/*
 * Defines a card's token shape: common spacing and text fields, an optional avatar group and a
 * group for each of three looks. The looks are separate objects with different fields: only the
 * elevated one has shadow values, and only the outlined one has a border.
 */
import { z } from 'zod';

import { avatar } from './avatarTokens';
import { field } from './fields';

export const card = z.object({
  avatar: avatar.optional(),
  borderRadius: field.number,
  contentPadding: field.number,
  mediaHeight: field.number,
  paddingHorizontal: field.number,
  paddingVertical: field.number,
  subtitleColor: field.color.optional(),
  subtitleVariant: field.typographyKey,
  titleColor: field.color.optional(),
  titleVariant: field.typographyKey,
  elevated: z.object({
    backgroundColor: field.color,
    elevation: field.number,
    shadowColor: field.color,
    shadowOffset: z.object({ height: field.number, width: field.number }),
    shadowOpacity: field.number,
    shadowRadius: field.number,
  }),
  filled: z.object({ backgroundColor: field.color }),
  outlined: z.object({ backgroundColor: field.color, borderColor: field.color, borderWidth: field.number }),
});

/**
 * Both paddings named here point to one design value, so they change together. Vertical padding,
 * media height and the title and subtitle fields have no entry.
 */
export const cardEntries = {
  borderRadius: 'Corner/Medium',
  contentPadding: 'Paddings/Paddings/Cards/16',
  paddingHorizontal: 'Paddings/Paddings/Cards/16',
  'elevated.backgroundColor': 'Schemes/Surface Container Low',
  'elevated.shadowColor': 'Schemes/Shadow',
  'filled.backgroundColor': 'Schemes/Surface Container Highest',
  'outlined.backgroundColor': 'Schemes/Surface Container Lowest',
  'outlined.borderColor': 'Schemes/Outline Variant',
};
