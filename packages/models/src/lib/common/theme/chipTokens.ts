/*
 * Defines the chip's token shape and the design names for its colours and corner radius. Base
 * fields gain the selected and disabled states first and are then repeated for the flat and
 * outlined variants. The entries mirror this with dotted keys, so "flat.selected.textColor" is the
 * text colour of a selected flat chip.
 */
import { z } from 'zod';

import { field } from './fields';
import { type TokenEntries, withStates, withVariants } from './variants';

export const chipVariants = ['flat', 'outlined'] as const;
export const chipStates = ['selected', 'disabled'] as const;

/**
 * Optional at two levels: the whole status may be missing, and so may either colour inside it, so
 * readers must handle both cases.
 */
const status = z.object({ backgroundColor: field.color.optional(), textColor: field.color.optional() }).optional();

/**
 * The minimum width is a number or the word "auto", so it must be tested before any arithmetic.
 * The status groups are part of the base and so pass through the state and variant helpers with
 * the plain fields.
 */
const base = z.object({
  backgroundColor: field.color,
  borderColor: field.color,
  borderRadius: field.number.optional(),
  borderWidth: field.number,
  minWidth: z.union([field.number, z.literal('auto')]).optional(),
  opacity: field.number.optional(),
  paddingHorizontal: field.number,
  paddingVertical: field.number,
  textColor: field.color,
  errorStatus: status,
  inactiveStatus: status,
  infoStatus: status,
  successStatus: status,
  warningStatus: status,
});

export const chip = withVariants(withStates(base, chipStates), chipVariants);

/**
 * Status colours are mapped for the flat variant only, and inactiveStatus has no entry at all. The
 * disabled keys stand at the top level alone and repeat the names of the plain colours, so a
 * change to a plain colour does not carry over to its disabled twin.
 */
export const chipEntries: TokenEntries = {
  backgroundColor: 'Schemes/On Secondary Container',
  borderColor: 'Schemes/Outline Variant',
  borderRadius: 'Component/Corner Radius/Chip',
  textColor: 'Schemes/On Surface Variant',
  'selected.backgroundColor': 'Schemes/Secondary Container',
  'selected.textColor': 'Schemes/On Secondary Container',
  'disabled.backgroundColor': 'Schemes/On Secondary Container',
  'disabled.borderColor': 'Schemes/Outline Variant',
  'disabled.textColor': 'Schemes/On Surface Variant',
  'flat.backgroundColor': 'Schemes/Surface Container',
  'flat.textColor': 'Schemes/On Surface Variant',
  'flat.selected.backgroundColor': 'Schemes/Secondary Container',
  'flat.selected.textColor': 'Schemes/On Secondary Container',
  'flat.errorStatus.backgroundColor': 'Extended Colors/Alert/Red Container',
  'flat.errorStatus.textColor': 'Extended Colors/Alert/On Red Container',
  'flat.infoStatus.backgroundColor': 'Extended Colors/Alert/Blue Container',
  'flat.infoStatus.textColor': 'Extended Colors/Alert/On Blue Container',
  'flat.successStatus.backgroundColor': 'Extended Colors/Alert/Green Container',
  'flat.successStatus.textColor': 'Extended Colors/Alert/On Green Container',
  'flat.warningStatus.backgroundColor': 'Extended Colors/Alert/Orange Container',
  'flat.warningStatus.textColor': 'Extended Colors/Alert/On Orange Container',
  'outlined.backgroundColor': 'Schemes/Surface Container Lowest',
  'outlined.borderColor': 'Schemes/Outline Variant',
  'outlined.textColor': 'Schemes/On Surface Variant',
  'outlined.selected.backgroundColor': 'Schemes/Secondary Container',
  'outlined.selected.textColor': 'Schemes/On Secondary Container',
};
