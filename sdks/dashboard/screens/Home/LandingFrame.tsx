/*
 * Runs the landing hooks once for the page and draws the root view around its children. The clock
 * strip, the onboarding drawer and the notifications follow as siblings, so they don't scroll with
 * the content. They stay mounted when the screen swaps its layout.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { BenefitsOnboardingDrawer } from '../../components/BenefitsOnboardingDrawer';
import { InAppNotificationContainer } from '../../components/Notifications/InAppNotificationContainer';
import { useDashboardContext } from '../../DashboardContext';
import { useDashboardAnalytics, useDashboardPerformance, usePelliverWelcomeMessage } from '../../hooks/landing';
import { ClockStrip } from './ClockStrip';

/** What the first screen of the home tab does and hosts, whichever layout the member has. */
export function LandingFrame({ children }: { children: ReactNode }) {
  const { metrics, styles } = useDashboardContext('homeScreen');
  useDashboardPerformance(metrics);
  useDashboardAnalytics(metrics);
  usePelliverWelcomeMessage();

  return (
    <View style={styles.screen} testID="dashboard.homeScreen">
      {children}
      <ClockStrip />
      <BenefitsOnboardingDrawer />
      <InAppNotificationContainer />
    </View>
  );
}
