/*
 * Places the conversation area on the home screen and links page scrolling to the shared sticky
 * header state, in both directions.
 */
import { useEffect, useImperativeHandle } from 'react';
import { View } from 'react-native';

import { DashboardFeatures } from '../../contract';
import { useScrollContext } from '../DashboardScrollContext';
import { GenAiConversationArea } from './GenAiConversationArea';
import { useGenAiStickyHeader } from './GenAiStickyHeaderProvider';
import { useAssistant } from './useAssistant';

/** The assistant as the first band of the home screen. It shrinks to the sticky header when the page scrolls. */
export function GenAiHomeScreenRedesigned() {
  const { features, styles } = useAssistant('genAiHomeScreenRedesigned');
  const { onScrollChange, scrollToTop } = useScrollContext();
  const { expandRef, setIsMinimized } = useGenAiStickyHeader();
  // During maintenance there is no question to carry into the header, so it never minimises.
  const takesQuestions = !features.isEnabled(DashboardFeatures.GENERATIVE_AI_MAINTENANCE);
  const threshold = styles.MINIMIZE_SCROLL_THRESHOLD;

  // Lets the sticky header's expand button, which calls expandRef, scroll this page to the top.
  useImperativeHandle(expandRef, () => scrollToTop, [scrollToTop]);
  // At scale 1 the threshold is 50, so y = 50 stays expanded and y = 51 minimises.
  useEffect(
    () => onScrollChange((y) => setIsMinimized(takesQuestions && y > threshold)),
    [onScrollChange, setIsMinimized, takesQuestions, threshold],
  );

  return (
    <View style={styles.genAiRedesignedContainer}>
      <GenAiConversationArea />
    </View>
  );
}
