/*
 * Defines the dropdown's token shape for the field, its menu and its text, and maps ten colours to
 * design names. States are part of the field names, as in focusedBorderColor, and are not nested
 * as they are for buttons and chips.
 */
import { z } from 'zod';

import { field } from './fields';

export const dropdown = z.object({
  backgroundColor: field.color,
  borderColor: field.color,
  borderRadius: field.number.optional(),
  disabledTextColor: field.color,
  errorBorderColor: field.color,
  errorColor: field.color,
  focusedBorderColor: field.color,
  helperTextVariant: field.typographyKey,
  hoverBackgroundColor: field.color,
  iconColor: field.color,
  itemPaddingHorizontal: field.number,
  itemPaddingVertical: field.number,
  labelVariant: field.typographyKey,
  menuMaxHeight: field.number,
  selectedBackgroundColor: field.color,
  selectedTextColor: field.color,
  textColor: field.color,
  textVariant: field.typographyKey,
});

/**
 * Only disabledTextColor, of all the colours, has no entry. Hover uses a state-layer name, unlike
 * the scheme names of the others.
 */
export const dropdownEntries = {
  backgroundColor: 'Schemes/Surface Container Lowest',
  borderColor: 'Schemes/Outline',
  errorBorderColor: 'Schemes/Error',
  errorColor: 'Schemes/Error',
  focusedBorderColor: 'Schemes/Primary',
  hoverBackgroundColor: 'State Layers/On Surface/Opacity-08',
  iconColor: 'Schemes/On Surface Variant',
  selectedBackgroundColor: 'Schemes/Secondary Container',
  selectedTextColor: 'Schemes/On Secondary Container',
  textColor: 'Schemes/On Surface',
};
