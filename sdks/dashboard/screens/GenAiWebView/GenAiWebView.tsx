import { useEffect } from 'react';
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';

import { GenAiWelcomeDrawer } from '../../components/Assistant/greeting/GenAiWelcomeDrawer';
import { useGenAiWelcomeDrawer } from '../../components/Assistant/greeting/useGenAiGreeting';
import { useAssistant, useHideChat } from '../../components/Assistant/useAssistant';
import { DASHBOARD_TAGS, DashboardUrlConfig } from '../../contract';

const STATES = DASHBOARD_TAGS.STATES.GEN_AI;

/** The assistant's landing page as a whole web page. */
export function GenAiWebView() {
  const { language, metrics, styles, webview: WebView } = useAssistant('genAiWebView');
  const { isVisible, onExploreNowPress, onRequestClose } = useGenAiWelcomeDrawer();
  useHideChat();
  useAnalyticsOnFocus({ tag: STATES.INTRODUCTION });
  useEffect(() => {
    if (!isVisible) metrics.trackState(STATES.LANDING);
  }, [isVisible, metrics]);

  return (
    <View style={styles.container} testID="dashboard.genAiWebView">
      <WebView params={{ language: language.toLowerCase() }} uri={DashboardUrlConfig.GENERATIVE_AI} />
      <GenAiWelcomeDrawer isVisible={isVisible} onExploreNowPress={onExploreNowPress} onRequestClose={onRequestClose} />
    </View>
  );
}
