/*
 * Builds the button's token shape from base fields nested by variant and state, then adds optional
 * size groups beside the variants. The entries name design values by dotted path, from general
 * keys down to one state of a variant, such as "filled.disabled.labelColor". Sizes sit at the top
 * level only, so they do not differ by variant or state.
 */
import { z } from 'zod';

import { field } from './fields';
import { type TokenEntries, withStates, withVariants } from './variants';

/**
 * The entries below repeat these names in their keys, so a rename must be made in both places.
 */
export const buttonVariants = ['elevated', 'filled', 'outlined', 'text', 'tonal'] as const;
export const buttonStates = ['hover', 'focus', 'press', 'disabled'] as const;
/**
 * The button schema spells out the same five sizes by hand, so a new size must be added there too.
 */
export const buttonSizes = ['xs', 'sm', 'md', 'lg', 'xl'] as const;

const base = z.object({
  backgroundColor: field.color,
  borderColor: field.color.optional(),
  borderRadius: field.number.optional(),
  desktopMaxWidth: field.number.optional(),
  labelColor: field.color,
  paddingHorizontal: field.number,
  paddingVertical: field.number,
  typographyKey: field.typographyKey,
});

/**
 * The group as a whole may be missing, but a size that is given has all its fields checked.
 */
const size = z
  .object({
    iconSize: field.number,
    paddingHorizontal: field.number,
    paddingVertical: field.number,
    typographyKey: field.typographyKey,
  })
  .optional();

export const button = withVariants(withStates(base, buttonStates), buttonVariants).extend({
  xs: size,
  sm: size,
  md: size,
  lg: size,
  xl: size,
});

/**
 * Of the states, only disabled is mapped; hover, focus and press have no keys here. The outlined
 * and text variants name no background of their own.
 */
export const buttonEntries: TokenEntries = {
  backgroundColor: 'Schemes/Primary',
  borderRadius: 'Component/Corner Radius/Button',
  labelColor: 'Schemes/On Primary',
  'elevated.backgroundColor': 'Schemes/Surface Container Low',
  'elevated.borderColor': 'Schemes/Outline',
  'elevated.labelColor': 'Schemes/Primary',
  'elevated.disabled.backgroundColor': 'Schemes/On Surface',
  'elevated.disabled.labelColor': 'Schemes/On Surface',
  'filled.backgroundColor': 'Schemes/Primary',
  'filled.labelColor': 'Schemes/On Primary',
  'filled.disabled.backgroundColor': 'Schemes/On Surface',
  'filled.disabled.labelColor': 'Schemes/On Surface',
  'outlined.borderColor': 'Schemes/Primary',
  'outlined.labelColor': 'Schemes/Primary',
  'outlined.disabled.borderColor': 'Schemes/Outline',
  'outlined.disabled.labelColor': 'Schemes/On Surface',
  'text.labelColor': 'Schemes/Primary',
  'text.disabled.labelColor': 'Schemes/On Surface',
  'tonal.backgroundColor': 'Schemes/Secondary Container',
  'tonal.labelColor': 'Schemes/On Secondary Container',
  'tonal.disabled.backgroundColor': 'Schemes/On Surface',
  'tonal.disabled.labelColor': 'Schemes/On Surface',
};
