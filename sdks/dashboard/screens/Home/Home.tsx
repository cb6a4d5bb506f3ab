/*
 * Composes the home page from feature flags and owns the open state of the care guide. The chosen
 * layout opens the guide through a callback, while the drawer itself sits outside the scrolling
 * part, so the flag has to live above both. The sticky header and the scrolled content share one
 * provider.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { GenAiHomeScreenRedesigned } from '../../components/Assistant/GenAiHomeScreenRedesigned';
import { GenAiStickyHeader, StickyHeaderContainer } from '../../components/Assistant/GenAiStickyHeader';
import { GenAiStickyHeaderProvider } from '../../components/Assistant/GenAiStickyHeaderProvider';
import { hasAssistantSection } from '../../components/Assistant/layouts';
import { DigitalCareGuideDrawer } from '../../components/CareGuide/DigitalCareGuideDrawer';
import { DashboardScrollContext } from '../../components/DashboardScrollContext';
import { HeaderContainer } from '../../components/Header/HeaderContainer';
import { DashboardFeatures } from '../../contract';
import { useDashboardContext } from '../../DashboardContext';
import { HomeAlerts } from './HomeAlerts';
import { LandingFrame } from './LandingFrame';
import { LegacyLayout } from './LegacyLayout';
import { WidgetLayout } from './WidgetLayout';

export function HomeScreen() {
  const { features, styles } = useDashboardContext('homeScreen');
  // The layout's callback sets it and the drawer's close request clears it. Without
  // ONBOARDING_MEDICARE no drawer is mounted, so true then shows nothing.
  const [isCareGuideVisible, setIsCareGuideVisible] = useState(false);
  const hasAssistant = hasAssistantSection(features);
  // Needs its capital: JSX would take a lower-case tag for the name of a built-in element. A
  // change of the flag swaps the component type, so React remounts the whole layout.
  const Layout = features.isEnabled(DashboardFeatures.WELCOME_DASHBOARD) ? WidgetLayout : LegacyLayout;

  return (
    <LandingFrame>
      <GenAiStickyHeaderProvider>
        {hasAssistant && (
          <View style={styles.genAiStickyContainer}>
            <StickyHeaderContainer />
            <GenAiStickyHeader />
          </View>
        )}
        <DashboardScrollContext>
          <HeaderContainer />
          <HomeAlerts />
          {hasAssistant && <GenAiHomeScreenRedesigned />}
          <Layout onDigitalCareGuideDrawerOpen={() => setIsCareGuideVisible(true)} />
        </DashboardScrollContext>
      </GenAiStickyHeaderProvider>
      {features.isEnabled(DashboardFeatures.ONBOARDING_MEDICARE) && (
        <DigitalCareGuideDrawer onRequestClose={() => setIsCareGuideVisible(false)} visible={isCareGuideVisible} />
      )}
    </LandingFrame>
  );
}
