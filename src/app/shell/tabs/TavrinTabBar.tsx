import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { LinearGradient } from '@platform/gradient';

import { getActiveRoute } from '../../navigation/getActiveRoute';
import { findRoutePath } from '../../navigation/linkingConfig';
import { getMaintenanceUrl } from '../../navigation/maintenance/checkMaintenanceMode';
import { getLinkingConfig } from '../../navigation/registeredScreens';
import { hasRouteFlag, HIDE_CHAT_PARAM, HIDE_TAB_BAR_PARAM } from '../../navigation/routeParams';
import { useTavrinContext } from '../../state';
import { DebugToast } from '../providers/DebugToast';
import { ChatEntry } from './ChatEntry';
import { getMaxLabelScale, getTabBarStyles } from './tabBarStyles';
import { TabButton } from './TabButton';
import type { Tab } from './useTabs';

// With more tabs than fit they scroll, and the half tab at the edge shows that they do.
const MAX_TABS_IN_VIEW = 5.5;

export function TavrinTabBar({ insets, navigation, state, tabs }: BottomTabBarProps & { tabs: Tab[] }) {
  const { businessContext, navigationHandler } = useTavrinContext();
  const { metrics, theme } = businessContext;
  const styles = getTabBarStyles(theme);
  const width = useWindowDimensions().width / Math.min(tabs.length, MAX_TABS_IN_VIEW);
  const maxLabelScale = getMaxLabelScale(
    tabs.map(({ label }) => label),
    width,
    theme,
  );
  const activeRoute = getActiveRoute(state);

  const keyOf = ({ name }: Tab) => state.routes.find((route) => route.name === name)?.key;
  // Over a feature that has no button, the tab from which the member came stays lit.
  const litKey = state.history.findLast(({ key }) => tabs.some((tab) => keyOf(tab) === key))?.key;

  function openTab(tab: Tab) {
    metrics.trackAction(tab.analyticsTag);
    const path = findRoutePath(getLinkingConfig(businessContext), [tab.name]);
    const maintenanceUrl = path && getMaintenanceUrl(businessContext, path);
    if (maintenanceUrl) return navigationHandler.linkTo({ action: maintenanceUrl });

    // The stack of a tab that is open already goes back to its first screen on this event.
    const event = navigation.emit({ type: 'tabPress', target: keyOf(tab), canPreventDefault: true });
    if (!event.defaultPrevented && state.routes[state.index]?.name !== tab.name) navigation.navigate<string>(tab.name);
  }

  const buttons = tabs.map((tab) => (
    <TabButton
      key={tab.name}
      focused={keyOf(tab) === litKey}
      maxLabelScale={maxLabelScale}
      onPress={() => openTab(tab)}
      tab={tab}
      width={width}
    />
  ));

  if (hasRouteFlag(activeRoute, HIDE_TAB_BAR_PARAM)) return null;
  return (
    <View>
      <LinearGradient
        colors={[`${theme.colorScheme.utility4}00`, `${theme.colorScheme.utility4}73`]}
        style={styles.shadow}
      />
      {!hasRouteFlag(activeRoute, HIDE_CHAT_PARAM) && <ChatEntry />}
      <View role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
        {/* The last tab is More, which leads to everything and so never scrolls out of view. */}
        <ScrollView alwaysBounceHorizontal={false} horizontal showsHorizontalScrollIndicator={false}>
          {buttons.slice(0, -1)}
        </ScrollView>
        {buttons.at(-1)}
      </View>
      <DebugToast style={styles.toast} />
    </View>
  );
}
