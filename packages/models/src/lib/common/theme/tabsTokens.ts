/*
 * Checks the tab bar's theme values: five colors, nine measures and one text style, all required.
 */
import { z } from 'zod';

import { field } from './fields';

export const tabs = z.object({
  activeColor: field.color,
  backgroundColor: field.color,
  containerPaddingHorizontal: field.number,
  dividerColor: field.color,
  inactiveColor: field.color,
  indicatorBorderRadius: field.number,
  indicatorColor: field.color,
  indicatorHeight: field.number,
  minimumTouchTarget: field.number,
  minTabWidth: field.number,
  paddingHorizontal: field.number,
  paddingVertical: field.number,
  scrollPaddingLeft: field.number,
  tabSpacing: field.number,
  textVariant: field.typographyKey,
});

/**
 * All the colors have an entry, but of the measures only containerPaddingHorizontal does. The
 * active tab and the indicator name the same one.
 */
export const tabsEntries = {
  activeColor: 'Schemes/Primary',
  backgroundColor: 'Schemes/Surface Container Lowest',
  containerPaddingHorizontal: 'Paddings/Page/Left-right/16',
  dividerColor: 'Schemes/Outline Variant',
  inactiveColor: 'Schemes/On Surface Variant',
  indicatorColor: 'Schemes/Primary',
};
