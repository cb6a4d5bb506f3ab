import type { Translate } from '@core/content';

import { generalInfo } from './generalInfo';
import { pieces } from './pieces';

export const results = (t: Translate) => ({
  ...pieces(t),
  providerGeneralInfo: generalInfo(t),
  searchResults: { primaryCareProvider: t('Primary Care Provider', 'Proveedor de atención primaria') },
});
