import { useState } from 'react';

import { DashboardFeatures } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { DigitalCareGuideLevel as Level } from './progress';
import { useSubmitCareGuide } from './useSubmitCareGuide';

export function useDigitalCareGuideDrawer(onRequestClose: () => void) {
  const { features, logger, setState, state } = useDashboardContextOnly();
  const { submitCareGuide } = useSubmitCareGuide();
  const [submitError, setSubmitError] = useState(false);
  // The modal reads its first level once, so every showing gets a new one.
  const [showing, setShowing] = useState(0);

  const levels = [
    Level.Welcome,
    Level.PrimaryCareProvider,
    Level.PreventiveCareAndMedicalBenefits,
    Level.SupplementalBenefitsAndEssentialExtras,
    ...(features.isEnabled(DashboardFeatures.PHARMACY) ? [Level.PrescriptionBenefitsAndHomeDelivery] : []),
    Level.Summary,
  ];

  function closeHandler() {
    setSubmitError(false);
    setState({ digitalCareGuideLevel: Level.Welcome });
    onRequestClose();
  }

  function reportAndClose() {
    submitCareGuide({ levelFiveSubmitted: false }).catch((error: unknown) =>
      logger.debug('The progress through the care guide was not reported', { error }),
    );
    closeHandler();
  }

  function onHide() {
    setSubmitError(false);
    setShowing(showing + 1);
  }

  return {
    guide: { closeHandler, levels, setSubmitError },
    initialLevel: levels.indexOf(state.digitalCareGuideLevel),
    onHide,
    reportAndClose,
    showing,
    submitError,
  };
}
