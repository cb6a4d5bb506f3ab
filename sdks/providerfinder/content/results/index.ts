import type { Translate } from '@core/content';

import { filters } from './filters';
import { generalInfo } from './generalInfo';
import { list } from './list';
import { pieces } from './pieces';

export const results = (t: Translate) => ({
  ...filters(t),
  ...list(t),
  ...pieces(t),
  providerGeneralInfo: generalInfo(t),
});
