/*
 * Shows the answer to a question as a web page in a full-screen drawer, with an animation over it
 * while it loads. The outer component owns the frame and the close button; the inner one turns the
 * query into page parameters and follows the loading through useGenAiQueryResultDrawer. The ways
 * of closing all end in onHide, which the parent uses to reset the question.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { LinearGradient } from '@platform/gradient';
import { Drawer, PopRock, Touchable } from '@ui';

import { DASHBOARD_TAGS, DashboardUrlConfig } from '../../../contract';
import { useAssistant } from '../useAssistant';
import { type DrawerSearchQuery, useGenAiQueryResultDrawer } from './useGenAiQueryResultDrawer';

const TEST_ID = 'dashboard.genAiQueryResultDrawer';

interface GenAiQueryResultDrawerProps {
  isVisible: boolean;
  onHide: () => void;
  query: DrawerSearchQuery;
}

/** The page loads behind the animation. */
function Answer({ onHide, query }: Pick<GenAiQueryResultDrawerProps, 'onHide' | 'query'>) {
  const { colors, styles, webview: WebView } = useAssistant('genAiQueryResultDrawer');
  // The animation is drawn after the web view and thus above it. The web view stays mounted
  // throughout, since loading hidden behind the animation is what the wait is for.
  const { loading, onNavigationStateChange, webviewParams } = useGenAiQueryResultDrawer(query);
  return (
    <View style={styles.page}>
      <WebView
        backgroundColor={colors.primary}
        beforeDocument={onHide}
        disableLoader
        onNavigationStateChange={onNavigationStateChange}
        params={webviewParams}
        uri={DashboardUrlConfig.GENERATIVE_AI_SEARCH_RESULTS}
      />
      {loading && (
        <View style={styles.loading} testID={`${TEST_ID}.loading`}>
          <PopRock
            bound={styles.popRockBound}
            particles={{ [colors.blueDark]: 5, [colors.blueLight]: 4 }}
            particleSize={15}
          />
        </View>
      )}
    </View>
  );
}

export function GenAiQueryResultDrawer({ isVisible, onHide, query }: GenAiQueryResultDrawerProps) {
  const { colors, content, getIcon, metrics, styles } = useAssistant('genAiQueryResultDrawer');

  // Tracks the button alone. A close requested by the drawer itself goes straight to onHide and is
  // not counted as a collapse.
  function onCollapseButtonPress() {
    metrics.trackAction(DASHBOARD_TAGS.ACTIONS.GEN_AI.COLLAPSE_BUTTON);
    onHide();
  }

  // The drawer's own header is hidden, so the button below is the visible way out and the
  // accessibility label takes the place of a title. Scrolling is off in the drawer because the web
  // page scrolls by itself.
  return (
    <Drawer
      accessibilityLabel={content.virtualAssistant}
      hideDrawerHeader
      inverted
      onRequestClose={onHide}
      scrollViewEnabled={false}
      showFullScreen
      styles={styles.drawer}
      testID={TEST_ID}
      visible={isVisible}
    >
      <Touchable
        aria-label={content.accessibilityText.close}
        onPress={onCollapseButtonPress}
        style={styles.closeButton}
        testID={`${TEST_ID}.closeButton`}
      >
        <LinearGradient colors={colors.gradients.form} style={styles.closeCircle}>
          {getIcon(Icon.SHRINK, { style: styles.closeIcon })}
        </LinearGradient>
      </Touchable>
      <Answer onHide={onHide} query={query} />
    </Drawer>
  );
}
