import { Drawer, InlineBoundary } from '@ui';

import { DASHBOARD_TAGS, DashboardFeatures } from '../contract';
import { useDashboardContextOnly } from '../DashboardContext';

const EXPECTED_HEIGHT = 300;

export function BenefitsOnboardingDrawer() {
  const {
    benefitsOnboardingComponent: Onboarding,
    content,
    features,
    metrics,
    refreshSeedsRef,
    setState,
    state,
  } = useDashboardContextOnly();
  if (!Onboarding) return null;

  function onRequestClose() {
    if (features.isEnabled(DashboardFeatures.ONBOARDING_MEDICARE))
      metrics.trackAction(DASHBOARD_TAGS.ACTIONS.MEDICARE_ONBOARDING_CLOSE_ICON);
    setState({ showBenefitsOnboardingModal: false });
  }

  function onOnboardingClose() {
    setState({ showBenefitsOnboardingModal: false });
    refreshSeedsRef.current?.();
  }

  return (
    <Drawer
      onRequestClose={onRequestClose}
      title={content.actionItems.benefitsTitle}
      visible={state.showBenefitsOnboardingModal}
    >
      <InlineBoundary expectedHeight={EXPECTED_HEIGHT}>
        <Onboarding onOnboardingClose={onOnboardingClose} />
      </InlineBoundary>
    </Drawer>
  );
}
