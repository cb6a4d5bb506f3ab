/*
 * Merges the result texts into one object; if top-level keys clash, the later spread replaces the
 * earlier value.
 */
import type { Translate } from '@core/content';

import { compare } from './compare';
import { filters } from './filters';
import { generalInfo } from './generalInfo';
import { list } from './list';
import { pieces } from './pieces';

export const results = (t: Translate) => ({
  ...compare(t),
  ...filters(t),
  ...list(t),
  ...pieces(t),
  providerGeneralInfo: generalInfo(t),
});
