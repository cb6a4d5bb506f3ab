/*
 * Builds the tab bar and the navigator's rows from one list, so that the two agree. The allowed
 * tabs depend on the enabled features and the language, and the menu tab follows them. A tab whose
 * route is not registered for the business context is dropped.
 */
import { getTabBar } from '@context/shared/menu';
import { useSameRecord } from '@core/sdk';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { getRegisteredScreens } from '../../navigation/registeredScreens';
import { ScreenNames } from '../../navigation/ScreenNames';
import { useTavrinContext } from '../../state';
import { tabRouteMap } from './tabTables';

export interface Tab {
  analyticsTag: string;
  label: string;
  name: ScreenNames;
}

/** The tabs that get a button, in order, and the rows of every route with those tabs first. The same while they are. */
export function useTabs() {
  const { appState, businessContext, content } = useTavrinContext();
  const registered = getRegisteredScreens(businessContext);
  const allowed = getTabBar({ features: [...businessContext.enabledFeatures], language: appState.appLanguage });

  const tabs: Tab[] = [
    ...allowed.map(({ analyticsTag, id, label }) => ({ analyticsTag, label, name: tabRouteMap[id] })),
    { analyticsTag: ONE_TAVRIN_ANALYTICS.ACTIONS.MORE_TAB, label: content.moreMenu.title, name: ScreenNames.MENU_TAB },
  ].filter((tab) => registered.some((row) => row.name === tab.name));

  const isVisibleTab = (routeName: ScreenNames) => tabs.some((tab) => tab.name === routeName);
  // With registered rows A, B, C and tabs C, A this gives C, A, B. The second part takes the rows
  // that no tab names, so no registered route is lost.
  const rows = [
    ...tabs.flatMap((tab) => registered.filter((row) => row.name === tab.name)),
    ...registered.filter((row) => !isVisibleTab(row.name)),
  ];
  return useSameRecord({ rows, tabs });
}
