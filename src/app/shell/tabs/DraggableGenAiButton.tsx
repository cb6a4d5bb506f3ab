/*
 * Floats a button above the tab bar that links to the dashboard and can be dragged up along the
 * right edge. The component adds up what lies beneath the button to find its resting place, and
 * passes the height left over to the drag hook as its range. The hook returns touch handlers and a
 * clamped offset, and both go on the view around the button.
 */
import type { NavigationState } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions } from 'react-native';

import { AppUrl } from '@core/models';
import { useInsets } from '@platform/safeArea';
import { GenAiFloatingButton } from '@sdks/dashboard';
import { isGenAiMode } from '@sdks/dashboard/contract';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { getActiveRoute } from '../../navigation/getActiveRoute';
import { hasRouteFlag, hidesChatEntry, HIDE_TAB_BAR_PARAM } from '../../navigation/routeParams';
import { ScreenNames } from '../../navigation/ScreenNames';
import { useTavrinContext } from '../../state';
import { useChatEntryHeight } from './ChatEntry';
import { TAB_BAR_HEIGHT } from './tabBarStyles';

const SIZE = 56;
const MARGIN = 12;
const HEADER_ROOM = 160;
const DRAG_THRESHOLD = 6;

/** Leads back to the assistant from any other screen. It slides along the edge, out of the way of what it covers. */
export function DraggableGenAiButton({ state }: { state: NavigationState }) {
  const { businessContext, content, navigationHandler } = useTavrinContext();
  const { enabledFeatures, metrics, theme } = businessContext;
  const bottom = useInsets().bottom + TAB_BAR_HEIGHT * theme.scale + useChatEntryHeight() + MARGIN;
  // In a window 800 high with a bottom inset of 34, a scale of 1 and a chat entry of 56, bottom is
  // 34 + 60 + 56 + 12 = 162 and the range is 800 - 162 - 56 - 160 = 422.
  const { panHandlers, translateY } = useVerticalDrag(useWindowDimensions().height - bottom - SIZE - HEADER_ROOM);

  const isHidden =
    !isGenAiMode(enabledFeatures) ||
    !navigationHandler.canLinkTo(AppUrl.DASHBOARD) ||
    state.routes[state.index]?.name === ScreenNames.DASHBOARD_TAB ||
    hidesChatEntry(state) ||
    hasRouteFlag(getActiveRoute(state), HIDE_TAB_BAR_PARAM);
  // Returning only after the hooks keeps the drag value while the button is hidden.
  if (isHidden) return null;

  const openAssistant = () => {
    metrics.trackAction(ONE_TAVRIN_ANALYTICS.ACTIONS.ASSISTANT_BUTTON);
    navigationHandler.linkTo({ action: AppUrl.DASHBOARD });
  };

  return (
    <Animated.View {...panHandlers} style={[styles.anchor, { bottom, transform: [{ translateY }] }]}>
      <GenAiFloatingButton
        accessibilityLabel={content.chatEntry.assistantLabel}
        label={content.chatEntry.assistantButton}
        onPress={openAssistant}
        testID="app.genAiButton"
        theme={theme}
      />
    </Animated.View>
  );
}

function useVerticalDrag(range: number) {
  const [drag] = useState(() => new Animated.Value(0));
  // Up is negative, so the offset runs from minus the range to 0 and the button can't sink below
  // its resting place. A negative range counts as 0 and pins it there.
  return useMemo(
    () => ({
      translateY: Animated.diffClamp(drag, -Math.max(range, 0), 0),
      ...PanResponder.create({
        // The drag takes the touch from the button only after more than 6 of vertical movement, so
        // a tap still presses it.
        onMoveShouldSetPanResponderCapture: (_event, { dy }) => Math.abs(dy) > DRAG_THRESHOLD,
        // Each gesture counts dy from 0. Moving the old value into the offset first keeps a second
        // drag from jumping back to the start.
        onPanResponderGrant: () => drag.extractOffset(),
        onPanResponderMove: (_event, { dy }) => drag.setValue(dy),
      }),
    }),
    [drag, range],
  );
}

const styles = StyleSheet.create({
  anchor: { position: 'absolute', right: MARGIN },
});
