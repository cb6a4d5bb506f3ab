/*
 * Checks the search bar's theme values, all required. Its three colors are paired with theme
 * entries, while the six numbers have none here.
 */
import { z } from 'zod';

import { field } from './fields';

export const searchBar = z.object({
  backgroundColor: field.color,
  borderColor: field.color,
  borderRadius: field.number,
  borderWidth: field.number,
  elevation: field.number,
  height: field.number,
  inputMarginLeft: field.number,
  inputPaddingHorizontal: field.number,
  inputTextColor: field.color,
});

export const searchBarEntries = {
  backgroundColor: 'Schemes/Surface Container High',
  borderColor: 'Schemes/Surface Container High',
  inputTextColor: 'Schemes/On Surface Variant',
};
