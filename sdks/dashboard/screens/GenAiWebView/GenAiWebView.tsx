/*
 * Shows a web page together with the assistant's welcome drawer, both fed by useGenAiWebview.
 */
import { View } from 'react-native';

import { GenAiWelcomeDrawer } from '../../components/Assistant/greeting/GenAiWelcomeDrawer';
import { useAssistant } from '../../components/Assistant/useAssistant';
import { DashboardUrlConfig } from '../../contract';
import { useGenAiWebview } from './useGenAiWebview';

/** The assistant's landing page as a whole web page. */
export function GenAiWebView() {
  // The web view component comes from the assistant's context. It is renamed because JSX reads a
  // lower-case tag as a host element, not as a variable.
  const { styles, webview: WebView } = useAssistant('genAiWebView');
  const { params, welcomeDrawer } = useGenAiWebview();
  return (
    <View style={styles.container} testID="dashboard.genAiWebView">
      <WebView params={params} uri={DashboardUrlConfig.GENERATIVE_AI} />
      <GenAiWelcomeDrawer {...welcomeDrawer} />
    </View>
  );
}
