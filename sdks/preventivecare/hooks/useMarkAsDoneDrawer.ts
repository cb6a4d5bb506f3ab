import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import type { PreventiveCareGuide } from '@core/models';

import { usePreventiveCareGuideContext } from '../PreventiveCareGuideContext';
import { PREVENTIVE_CARE_GUIDE_TAGS } from '../tags';

export function useOpenMarkAsDoneDrawer(serviceCode: PreventiveCareGuide.ServiceCode, tag: string) {
  const { metrics, setState } = usePreventiveCareGuideContext();
  return () => {
    metrics.trackAction(tag);
    setState({ markedAsDone: false, serviceCode, showMarkAsDoneDrawer: true });
  };
}

export function useMarkAsDoneDrawer() {
  const { logger, metrics, preventiveCareGuideService, setState, state } = usePreventiveCareGuideContext();
  const markAsDone = useAction(
    async (code: PreventiveCareGuide.ServiceCode) => {
      const { isMarkPreventiveCareAsDone } = await preventiveCareGuideService.updatePreventiveCareMarkAsDone(code);
      if (!isMarkPreventiveCareAsDone) return;
      // The drawer may have been opened for another service meanwhile.
      setState(({ serviceCode }) => (serviceCode === code ? { markedAsDone: true, showMarkAsDoneDrawer: false } : {}));
    },
    (error) => {
      showErrorModal();
      logger.error(`Set mark as done failed: with error ${String(error)}`, { error, remote: true });
    },
  );

  return {
    isLoading: markAsDone.loading,
    onDrawerRequestClose: () => setState({ showMarkAsDoneDrawer: false }),
    onSubmitPress() {
      metrics.trackAction(PREVENTIVE_CARE_GUIDE_TAGS.ACTIONS.MARK_AS_DONE_MODAL_BUTTON);
      if (state.serviceCode) void markAsDone.run(state.serviceCode);
    },
  };
}
