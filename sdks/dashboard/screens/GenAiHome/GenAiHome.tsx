/*
 * Shows the assistant as a full page in two forms that share GenAiPage. That page stacks the
 * header, the caller's children, the conversation and the bottom widget inside a scrolling
 * gradient. The landing form passes the alerts and sits in LandingFrame, while the form opened
 * over another screen passes a back link and adds ClockStrip. Scroll events go from the wrapper's
 * scroll view to its tracker, whose value reaches the content through ScrollContext.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Icon } from '@core/models';
import { LinearGradient } from '@platform/gradient';
import { KeyboardAwareScrollView } from '@platform/keyboard';
import { Link } from '@ui';

import { GenAiBottomWidget } from '../../components/Assistant/bottom/GenAiBottomWidget';
import { GenAiConversationArea } from '../../components/Assistant/GenAiConversationArea';
import { GenAiStickyHeaderProvider } from '../../components/Assistant/GenAiStickyHeaderProvider';
import { useAssistant, useHideChat } from '../../components/Assistant/useAssistant';
import { createScrollTracker, ScrollContext } from '../../components/DashboardScrollContext';
import { HeaderContainer } from '../../components/Header/HeaderContainer';
import { DASHBOARD_TAGS } from '../../contract';
import { useDashboardContext } from '../../DashboardContext';
import { ClockStrip } from '../Home/ClockStrip';
import { HomeAlerts } from '../Home/HomeAlerts';
import { LandingFrame } from '../Home/LandingFrame';

function GenAiDashboardWrapper({ children }: { children: ReactNode }) {
  const { colors, isRedesigned, styles } = useAssistant('genAiHomeScreen');
  // The main gradient may have only two colours, and the secondary colour then stands in for the
  // third. The third colour both opens and closes the drawn gradient.
  const [light, middle, dark = colors.secondary] = colors.gradients.main;
  // The function is passed, not called, so React makes one tracker and keeps it across renders. A
  // new one per render would detach and reattach the ref and change the context value each time.
  const [{ onScroll, setScrollView, value }] = useState(createScrollTracker);
  // Taps persist so that a press on a control works while the keyboard is up, instead of only
  // closing it. A throttle of 16 ms allows about 60 scroll events a second.
  return (
    <LinearGradient colors={[dark, light, middle, dark]} style={styles.gradient} testID="dashboard.genAiHomeScreen">
      <ScrollContext value={value}>
        <KeyboardAwareScrollView
          ref={setScrollView}
          contentContainerStyle={[styles.content, isRedesigned && styles.contentRedesigned]}
          keyboardShouldPersistTaps="always"
          onScroll={onScroll}
          scrollEventThrottle={16}
        >
          {children}
        </KeyboardAwareScrollView>
      </ScrollContext>
    </LinearGradient>
  );
}

/** `children` lie directly under the header. */
function GenAiPage({ children }: { children: ReactNode }) {
  const { styles } = useAssistant('genAiHomeScreen');
  useAnalyticsOnFocus({ tag: DASHBOARD_TAGS.STATES.GEN_AI.DASHBOARD });
  useHideChat();
  // The sticky header provider encloses the scroll view, so everything in the page can reach it.
  return (
    <GenAiStickyHeaderProvider>
      <GenAiDashboardWrapper>
        <HeaderContainer mode="genai" />
        <View style={styles.inset}>{children}</View>
        <GenAiConversationArea />
        <GenAiBottomWidget />
      </GenAiDashboardWrapper>
    </GenAiStickyHeaderProvider>
  );
}

/** The assistant as the member's home. */
export function GenAiLandingScreen() {
  // Passed as children, the alerts scroll with the page instead of staying above it.
  return (
    <LandingFrame>
      <GenAiPage>
        <HomeAlerts />
      </GenAiPage>
    </LandingFrame>
  );
}

/** The assistant over the widget home, opened by its banner. */
export function GenAiHomeScreen() {
  const { content, getIconNode, navigation, styles } = useDashboardContext();
  // The strip is positioned absolutely and comes after the page, so it paints over whatever
  // scrolls beneath the clock. It ignores touches, which still reach the page.
  return (
    <>
      <GenAiPage>
        <Link
          icon={getIconNode(Icon.ANGLE_LEFT)}
          inverted
          label={content.genAiContent.backToHome}
          onPress={() => navigation.goBack()}
          styles={{ container: styles.genAiHomeScreen.backLink }}
          testID="dashboard.genAiHomeScreen.back"
        />
      </GenAiPage>
      <ClockStrip />
    </>
  );
}
