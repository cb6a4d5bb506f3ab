/*
 * Checks the four colors of a tree, each required and paired with a theme entry; icons and text
 * share one.
 */
import { z } from 'zod';

import { field } from './fields';

export const tree = z.object({
  borderColor: field.color,
  iconColor: field.color,
  linkColor: field.color,
  textColor: field.color,
});

export const treeEntries = {
  borderColor: 'Schemes/Outline Variant',
  iconColor: 'Schemes/On Surface',
  linkColor: 'Schemes/Primary',
  textColor: 'Schemes/On Surface',
};
