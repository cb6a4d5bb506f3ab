/*
 * Checks an icon button's theme values and names the theme entries for its colors and corner
 * radius. The five sizes have no entry here.
 */
import { z } from 'zod';

import { field } from './fields';
import { type TokenEntries, withStates } from './variants';

const size = z.object({ containerSize: field.number, iconSize: field.number });
const filled = z.object({ containerColor: field.color, iconColor: field.color });

export const iconButton = z.object({
  borderRadius: field.number.optional(),
  filled: withStates(filled, ['selected', 'unselected']),
  xs: size,
  sm: size,
  md: size,
  lg: size,
  xl: size,
});

/**
 * Keys are dotted paths into the schema above: 'filled.selected.iconColor' is iconColor in the
 * selected layer of filled.
 */
export const iconButtonEntries: TokenEntries = {
  borderRadius: 'Component/Corner Radius/Button',
  'filled.containerColor': 'Schemes/Primary',
  'filled.iconColor': 'Schemes/On Primary',
  'filled.selected.containerColor': 'Schemes/Primary',
  'filled.selected.iconColor': 'Schemes/On Primary',
  'filled.unselected.containerColor': 'Schemes/Surface Container',
  'filled.unselected.iconColor': 'Schemes/On Surface Variant',
};
