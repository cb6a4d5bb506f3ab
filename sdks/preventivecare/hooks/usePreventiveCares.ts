import { startTransition, useEffect } from 'react';

import { useAsyncResource } from '@core/sdk';

import { usePreventiveCareGuideContext } from '../PreventiveCareGuideContext';

/** The member's services, read again after one has been marked as done. */
export function usePreventiveCares() {
  const { preventiveCareGuideService, state } = usePreventiveCareGuideContext();
  const [read, update] = useAsyncResource(preventiveCareGuideService.getPreventiveCares);

  useEffect(() => {
    // In a transition the checklist stays on screen while it is read again.
    if (state.markedAsDone) startTransition(() => update());
  }, [state.markedAsDone, update]);

  return read();
}
