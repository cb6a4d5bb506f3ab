/*
 * Presents the care guide as a full-screen modal with one screen per level. The hook supplies the
 * guide, the starting level and the closing handlers; the guide lists the member's levels, and
 * SCREENS maps each to its component. The screens take no props and reach the guide through the
 * context placed around them.
 */
import type { ComponentType } from 'react';

import { InlineBoundary, LevelTwoModal, PageAlert } from '@ui';

import { useDashboardContext } from '../../DashboardContext';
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
import { useDigitalCareGuideDrawer } from './useDigitalCareGuideDrawer';

/**
 * The Record type demands an entry for each level, so a new level without a screen fails to
 * compile. The order here has no effect; guide.levels sets it.
 */
const SCREENS: Record<Level, ComponentType> = {
  [Level.Welcome]: DigitalCareGuideWelcome,
  [Level.PrimaryCareProvider]: DigitalCareGuidePcp,
  [Level.PreventiveCareAndMedicalBenefits]: DigitalCareGuidePreventiveCare,
  [Level.SupplementalBenefitsAndEssentialExtras]: DigitalCareGuideExtras,
  [Level.PrescriptionBenefitsAndHomeDelivery]: DigitalCareGuidePrescriptionBenefits,
  [Level.Summary]: DigitalCareGuideSummary,
};

export function DigitalCareGuideDrawer({ onRequestClose, visible }: { onRequestClose: () => void; visible: boolean }) {
  const { content, styles, theme } = useDashboardContext('digitalCareGuide');
  const { guide, initialLevel, onErrorDismiss, onHide, reportAndClose, showing, submitError } =
    useDigitalCareGuideDrawer(onRequestClose);

  // Context, boundary and alert are set up per level, so a screen that throws is caught within its
  // own level and a submit error shows above whichever level is open.
  const renderLevel = (LevelScreen: ComponentType) => (
    <CareGuideContext value={guide}>
      <InlineBoundary expectedHeight={174 * theme.scale}>
        {submitError && (
          <PageAlert
            body={content.error.body}
            onDismiss={onErrorDismiss}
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

  // A changed key makes React mount the modal afresh, which discards its inner state and applies
  // initialLevel again. The step changes with submitError, so the modal can respond when the alert
  // appears.
  return (
    <LevelTwoModal
      key={showing}
      initialLevel={initialLevel}
      levels={guide.levels.map((level) => ({ render: () => renderLevel(SCREENS[level]), title: content.title }))}
      onHide={onHide}
      onRequestClose={reportAndClose}
      // The alert is at the top, and the button that raises it at the bottom.
      step={String(submitError)}
      showFullScreen
      styles={styles.modal}
      testID="dashboard.digitalCareGuideDrawer"
      visible={visible}
    />
  );
}
