/*
 * Checks the theme values of the side navigation and pairs many of them with theme entries. The
 * keys of the second object must match the schema's field names, since they are what ties an entry
 * to its field.
 */
import { z } from 'zod';

import { field } from './fields';

/**
 * Five fields are optional, all of them about sub-items, so a reader has to handle undefined
 * there. Null is not accepted in their place.
 */
export const sideNavigation = z.object({
  activeItemBackgroundColor: field.color,
  activeItemTextColor: field.color,
  activeSubItemBackgroundColor: field.color.optional(),
  activeSubItemBorderColor: field.color.optional(),
  activeSubItemTextColor: field.color.optional(),
  dividerColor: field.color,
  dividerMarginVertical: field.number,
  groupedItemsPaddingLeft: field.number,
  groupHeaderExpandedBackgroundColor: field.color,
  groupHeaderMinHeight: field.number,
  iconSize: field.number,
  iconWrapperSize: field.number,
  inactiveItemTextColor: field.color,
  subItemBorderColor: field.color.optional(),
  subItemBorderWidth: field.number.optional(),
  subItemFontSize: field.number,
  subItemHeight: field.number,
  subItemPaddingLeft: field.number,
  surfaceBackgroundColor: field.color,
});

/**
 * The three entries from Spacings belong to number fields, the others to colors.
 */
export const sideNavigationEntries = {
  activeItemBackgroundColor: 'Schemes/Secondary Container',
  activeItemTextColor: 'Schemes/On Secondary Container',
  activeSubItemBackgroundColor: 'Schemes/Surface',
  activeSubItemBorderColor: 'Schemes/Secondary Container',
  dividerColor: 'Schemes/Outline Variant',
  dividerMarginVertical: 'Spacings/2',
  groupedItemsPaddingLeft: 'Spacings/4',
  groupHeaderExpandedBackgroundColor: 'Schemes/Palettes/Secondary 10',
  inactiveItemTextColor: 'Schemes/On Surface Variant',
  subItemPaddingLeft: 'Spacings/5',
  surfaceBackgroundColor: 'Schemes/Surface Container Low',
};
