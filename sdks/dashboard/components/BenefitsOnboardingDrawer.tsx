/*
 * Shows the host's benefits onboarding in a drawer, if the host supplies one. Visibility lives in
 * the dashboard's shared state, so other parts can open it; both ways of closing reset that flag.
 */
import { Drawer, InlineBoundary } from '@ui';

import { DASHBOARD_TAGS, DashboardFeatures } from '../contract';
import { useDashboardContextOnly } from '../DashboardContext';

const EXPECTED_HEIGHT = 300;

function useBenefitsOnboardingDrawer() {
  const { features, metrics, refreshSeedsRef, setState, state } = useDashboardContextOnly();

  // Leaving by the drawer's own close control is tracked for Medicare onboarding and refreshes
  // nothing.
  function onRequestClose() {
    if (features.isEnabled(DashboardFeatures.ONBOARDING_MEDICARE))
      metrics.trackAction(DASHBOARD_TAGS.ACTIONS.MEDICARE_ONBOARDING_CLOSE_ICON);
    setState({ showBenefitsOnboardingModal: false });
  }

  // Called by the onboarding component itself. The refresh is skipped while no function is
  // registered in the ref.
  function onOnboardingClose() {
    setState({ showBenefitsOnboardingModal: false });
    refreshSeedsRef.current?.();
  }

  return { onOnboardingClose, onRequestClose, visible: state.showBenefitsOnboardingModal };
}

export function BenefitsOnboardingDrawer() {
  const { benefitsOnboardingComponent: Onboarding, content } = useDashboardContextOnly();
  const { onOnboardingClose, onRequestClose, visible } = useBenefitsOnboardingDrawer();
  if (!Onboarding) return null;

  return (
    <Drawer onRequestClose={onRequestClose} title={content.actionItems.benefitsTitle} visible={visible}>
      <InlineBoundary expectedHeight={EXPECTED_HEIGHT}>
        <Onboarding onOnboardingClose={onOnboardingClose} />
      </InlineBoundary>
    </Drawer>
  );
}
