/*
 * Pairs the token shape of an account navigation item with design names for some of its colours.
 * The entries cover six of the twelve fields, leaving out the typography keys and the plain
 * background.
 */
import { z } from 'zod';

import { field } from './fields';

export const accountsNavItem = z.object({
  accountTypeVariant: field.typographyKey,
  backgroundColor: field.color,
  balanceAmountVariant: field.typographyKey,
  balanceLabelVariant: field.typographyKey,
  borderBottomColor: field.color,
  dateRangeVariant: field.typographyKey,
  iconColor: field.color,
  selectedBackgroundColor: field.color,
  selectedIconColor: field.color,
  selectedTextColor: field.color,
  textColor: field.color,
  vendorNameVariant: field.typographyKey,
});

/**
 * No type ties these keys to the schema, so renaming a field there means renaming its key here by
 * hand.
 */
export const accountsNavItemEntries = {
  borderBottomColor: 'Schemes/Outline Variant',
  iconColor: 'Schemes/On Surface Variant',
  selectedBackgroundColor: 'Schemes/Secondary Container',
  selectedIconColor: 'Schemes/On Secondary Container',
  selectedTextColor: 'Schemes/On Secondary Container',
  textColor: 'Schemes/On Surface Variant',
};
