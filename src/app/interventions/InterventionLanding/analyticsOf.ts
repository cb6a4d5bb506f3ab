import { Analytics } from '@core/models';

import type { Intervention } from '../services/endpoints';

export const analyticsOf = (intervention: Intervention | undefined, destination?: string) => ({
  [Analytics.INTERVENTION_DESTINATION]: destination,
  [Analytics.INTERVENTION_ID]: intervention?.id,
  [Analytics.INTERVENTION_TEMPLATE]: intervention?.template,
});
