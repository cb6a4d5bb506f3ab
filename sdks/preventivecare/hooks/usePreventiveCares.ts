import { useAsyncResource } from '@core/sdk';

import { usePreventiveCareGuideContext } from '../PreventiveCareGuideContext';

export function usePreventiveCares() {
  const { preventiveCareGuideService } = usePreventiveCareGuideContext();
  const [read] = useAsyncResource(preventiveCareGuideService.getPreventiveCares);
  return read();
}
