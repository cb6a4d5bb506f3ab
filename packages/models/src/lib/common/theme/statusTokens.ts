/*
 * Checks the values of a status, once for the set itself and once more for each of six variants,
 * and derives the variants' color entries from one map.
 */
import { z } from 'zod';

import { field } from './fields';
import { type TokenEntries, withVariants } from './variants';

/**
 * The keys must equal the variant names below, since they become the first part of each path.
 */
const colors = {
  error: 'Extended Colors/Alert/Red',
  future: 'Extended Colors/Alert/Blue',
  inactive: 'Schemes/On Surface Variant',
  pending: 'Extended Colors/Alert/Orange',
  regular: 'Schemes/On Surface',
  success: 'Extended Colors/Alert/Green',
};

const base = z.object({
  gap: field.number,
  iconColor: field.color.optional(),
  iconSize: field.number,
  textColor: field.color.optional(),
  typographyKey: field.typographyKey.optional(),
});

export const status = withVariants(base, ['success', 'regular', 'error', 'pending', 'inactive', 'future']);

/**
 * The error variant, for example, yields 'error.iconColor' and 'error.textColor' with the same
 * red; six variants make twelve entries besides gap.
 */
export const statusEntries: TokenEntries = {
  gap: 'Spacings/half',
  ...Object.fromEntries(
    Object.entries(colors).flatMap(([variant, color]) => [
      [`${variant}.iconColor`, color],
      [`${variant}.textColor`, color],
    ]),
  ),
};
