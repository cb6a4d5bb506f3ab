/*
 * Draws an empty container and, while the hook's phase is open, the result drawer.
 */
import { View } from 'react-native';

import { useAssistant } from '../../components/Assistant/useAssistant';
import { GenAiQueryResultDrawer } from '../../components/Assistant/web/GenAiQueryResultDrawer';
import { useGenerativeAiWebview } from './useGenerativeAiWebview';

/** The chat-flow page: nothing but a result drawer that opens by itself. */
export function GenerativeAiWebView() {
  const { styles } = useAssistant('genAiWebView');
  const { drawerSearchQuery, isResultDrawerVisible, onDrawerHide } = useGenerativeAiWebview();
  // Mounted only while open, so the drawer starts with the finished query and drops its own state
  // on closing.
  return (
    <View style={styles.container}>
      {isResultDrawerVisible && <GenAiQueryResultDrawer isVisible onHide={onDrawerHide} query={drawerSearchQuery} />}
    </View>
  );
}
