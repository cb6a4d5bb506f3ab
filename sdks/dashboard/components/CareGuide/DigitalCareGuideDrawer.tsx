import { type ComponentType, useState } from 'react';

import { InlineBoundary, LevelTwoModal, PageAlert } from '@ui';

import { DashboardFeatures } from '../../contract';
import { useScopedDashboardContext } from '../../DashboardContext';
import { CareGuideContext } from './CareGuideContext';
import { DigitalCareGuidePcp } from './levels/DigitalCareGuidePcp';
import { DigitalCareGuideSummary } from './levels/DigitalCareGuideSummary';
import {
  DigitalCareGuideExtras,
  DigitalCareGuidePrescriptionBenefits,
  DigitalCareGuidePreventiveCare,
  DigitalCareGuideWelcome,
} from './levels/readingLevels';
import { DigitalCareGuideLevel as Level } from './progress';
import { useSubmitCareGuide } from './useSubmitCareGuide';

const SCREENS: [Level, ComponentType][] = [
  [Level.Welcome, DigitalCareGuideWelcome],
  [Level.PrimaryCareProvider, DigitalCareGuidePcp],
  [Level.PreventiveCareAndMedicalBenefits, DigitalCareGuidePreventiveCare],
  [Level.SupplementalBenefitsAndEssentialExtras, DigitalCareGuideExtras],
  [Level.PrescriptionBenefitsAndHomeDelivery, DigitalCareGuidePrescriptionBenefits],
  [Level.Summary, DigitalCareGuideSummary],
];

export function DigitalCareGuideDrawer({ onRequestClose, visible }: { onRequestClose: () => void; visible: boolean }) {
  const { content, features, logger, setState, state, styles, theme } = useScopedDashboardContext('digitalCareGuide');
  const { submitCareGuide } = useSubmitCareGuide();
  const [submitError, setSubmitError] = useState(false);
  // The modal reads its first level once, so every showing gets a new one.
  const [showing, setShowing] = useState(0);

  const hasPharmacy = features.isEnabled(DashboardFeatures.PHARMACY);
  const screens = SCREENS.filter(([level]) => hasPharmacy || level !== Level.PrescriptionBenefitsAndHomeDelivery);
  const levels = screens.map(([level]) => level);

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

  const renderLevel = (LevelScreen: ComponentType) => (
    <CareGuideContext value={{ closeHandler, levels, setSubmitError }}>
      <InlineBoundary expectedHeight={174 * theme.scale}>
        {submitError && (
          <PageAlert
            body={content.error.body}
            onDismiss={() => setSubmitError(false)}
            styles={{ container: styles.alert }}
            testID="digitalCareGuide.submitError"
            title={content.error.title}
            type="error"
          />
        )}
        <LevelScreen />
      </InlineBoundary>
    </CareGuideContext>
  );

  return (
    <LevelTwoModal
      key={showing}
      initialLevel={levels.indexOf(state.digitalCareGuideLevel)}
      levels={screens.map(([, LevelScreen]) => ({ render: () => renderLevel(LevelScreen), title: content.title }))}
      onHide={() => {
        setSubmitError(false);
        setShowing(showing + 1);
      }}
      onRequestClose={reportAndClose}
      // The alert is at the top, and the button that raises it at the bottom.
      scrollKey={String(submitError)}
      showFullScreen
      styles={styles.modal}
      testID="dashboard.digitalCareGuideDrawer"
      visible={visible}
    />
  );
}
