import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StackActions } from '@react-navigation/native';

import { AppUrl } from '@core/models';

import { getActiveRoute } from '../../navigation/getActiveRoute';
import { findRoutePath } from '../../navigation/linkingConfig';
import { getMaintenanceUrl } from '../../navigation/maintenance/checkMaintenanceMode';
import { getLinkingConfig } from '../../navigation/registeredScreens';
import { hasRouteFlag, hidesChatEntry, HIDE_TAB_BAR_PARAM } from '../../navigation/routeParams';
import { ScreenNames } from '../../navigation/ScreenNames';
import { useTavrinContext } from '../../state';
import { pressTab } from './tabsRouter';
import type { Tab } from './useTabs';

export type TabBarProps = BottomTabBarProps & { tabs: Tab[] };

/** A tab without a path of its own shows what another screen shows, too. */
const ownPaths: Partial<Record<string, AppUrl>> = { [ScreenNames.PVO_TAB]: AppUrl.VIRTUAL_VISIT };

export function useTabBar({ navigation, state, tabs }: TabBarProps) {
  const { businessContext, navigationHandler } = useTavrinContext();

  const keyOf = ({ name }: Tab) => state.routes.find((route) => route.name === name)?.key;
  // Over a feature that has no button, the tab from which the member came stays lit.
  const litKey = state.history.findLast(({ key }) => tabs.some((tab) => keyOf(tab) === key))?.key;

  const isLit = (tab: Tab) => keyOf(tab) === litKey;

  function openTab(tab: Tab) {
    businessContext.metrics.trackAction(tab.analyticsTag);
    const path = ownPaths[tab.name] ?? findRoutePath(getLinkingConfig(businessContext), [tab.name]);
    const maintenanceUrl = path && getMaintenanceUrl(businessContext, path);
    if (maintenanceUrl) return navigationHandler.linkTo({ action: maintenanceUrl });

    // The stack of a tab that is open already goes back to its first screen on this event.
    const event = navigation.emit({ type: 'tabPress', target: keyOf(tab), canPreventDefault: true });
    if (event.defaultPrevented || state.routes[state.index]?.name === tab.name) return undefined;
    navigation.dispatch({
      ...pressTab(
        tab.name,
        tabs.map(({ name }) => name),
      ),
      target: state.key,
    });
    // A feature without a button hid it.
    const stack = isLit(tab) && state.routes.find(({ name }) => name === tab.name)?.state?.key;
    if (stack) navigation.dispatch({ ...StackActions.popToTop(), target: stack });
    return undefined;
  }

  return {
    isHidden: hasRouteFlag(getActiveRoute(state), HIDE_TAB_BAR_PARAM),
    isLit,
    openTab,
    showsChat: !hidesChatEntry(state),
    theme: businessContext.theme,
  };
}
