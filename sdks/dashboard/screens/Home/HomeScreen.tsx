/*
 * Shows the home page with the widget layout as its fixed content. Header, alerts and widgets
 * share one scroll context, which the alerts need to scroll the page up when a new one arrives.
 * The onboarding drawer and the notifications stay outside it.
 */
import { StatusBar, View } from 'react-native';

import { useFocus } from '@core/hooks';

import { BenefitsOnboardingDrawer } from '../../components/BenefitsOnboardingDrawer';
import { DashboardScrollContext } from '../../components/DashboardScrollContext';
import { HeaderContainer } from '../../components/Header/HeaderContainer';
import { useDashboardPart } from '../../DashboardContext';
import { useDashboardAnalytics, useDashboardPerformance, usePelliverWelcomeMessage } from '../../hooks/landing';
import { InAppNotificationContainer } from '../../notifications/InAppNotificationContainer';
import { HomeAlerts } from './HomeAlerts';
import { WidgetLayout } from './WidgetLayout';

export function HomeScreen() {
  const { metrics, styles } = useDashboardPart('homeScreen');
  useDashboardPerformance(metrics);
  useDashboardAnalytics(metrics);
  usePelliverWelcomeMessage();
  // The bar style belongs to the whole app, so another screen may have changed it since this one
  // was last in front.
  useFocus(() => StatusBar.setBarStyle('dark-content'));

  return (
    <View style={styles.screen} testID="dashboard.homeScreen">
      <DashboardScrollContext>
        <HeaderContainer />
        <HomeAlerts />
        <WidgetLayout />
      </DashboardScrollContext>
      <BenefitsOnboardingDrawer />
      <InAppNotificationContainer />
    </View>
  );
}
