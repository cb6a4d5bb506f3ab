/*
 * Holds the state behind the guide's drawer: which levels exist, where it opens, and what happens
 * when it is finished or closed. Finishing waits for the report and closes only on success, while
 * closing early sends the report in the background and closes at once. Both ways go through close,
 * which sets the stored level back to Welcome.
 */
import { useState } from 'react';

import { useAction } from '@core/hooks';

import { DashboardFeatures } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { DigitalCareGuideLevel as Level } from './progress';
import { useSubmitCareGuide } from './useSubmitCareGuide';

export function useDigitalCareGuideDrawer(onRequestClose: () => void) {
  const { features, logger, setState, state } = useDashboardContextOnly();
  const { submitCareGuide } = useSubmitCareGuide();
  // The modal reads its first level once, so every showing gets a new one.
  const [showing, setShowing] = useState(0);

  // Footer and modal work with positions in this list, not with enum values. Without the pharmacy
  // feature, Summary has the value 5 but stands at position 4.
  const levels = [
    Level.Welcome,
    Level.PrimaryCareProvider,
    Level.PreventiveCareAndMedicalBenefits,
    Level.SupplementalBenefitsAndEssentialExtras,
    ...(features.isEnabled(DashboardFeatures.PHARMACY) ? [Level.PrescriptionBenefitsAndHomeDelivery] : []),
    Level.Summary,
  ];

  const finish = useAction(
    async () => {
      await submitCareGuide({ levelFiveSubmitted: true });
      // Not reached when the report fails: the guide then stays open and submitError becomes true.
      close();
    },
    (error) => logger.warn('Failed to report the finished care guide', { error }),
  );

  function close(): void {
    finish.dismissError();
    setState({ digitalCareGuideLevel: Level.Welcome });
    onRequestClose();
  }

  function reportAndClose() {
    // A finish that is under way has reported more, which this would take back.
    if (!finish.loading) {
      // The report is worked out before submitCareGuide first awaits, so the reset in close cannot
      // turn it into a report about Welcome.
      submitCareGuide({ levelFiveSubmitted: false }).catch((error: unknown) =>
        logger.debug('The progress through the care guide was not reported', { error }),
      );
    }
    close();
  }

  function onHide() {
    finish.dismissError();
    setShowing(showing + 1);
  }

  return {
    guide: { finish: () => void finish.run(), isFinishing: finish.loading, levels },
    initialLevel: levels.indexOf(state.digitalCareGuideLevel),
    onErrorDismiss: finish.dismissError,
    onHide,
    reportAndClose,
    showing,
    submitError: finish.error !== undefined,
  };
}
