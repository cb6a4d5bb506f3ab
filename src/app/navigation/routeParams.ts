import type { NavigationState } from '@react-navigation/native';

import { isPlainObject } from '@core/utils';

import { getActiveRoute } from './getActiveRoute';
import { ScreenNames } from './ScreenNames';

export const HIDE_CHAT_PARAM = 'hideChat';
export const HIDE_TAB_BAR_PARAM = 'hideTabBar';

/** A link carries a flag as text. */
export function hasRouteFlag(route: { params?: object } | undefined, name: string): boolean {
  // A link can give a screen a text by that name.
  if (!isPlainObject(route?.params)) return false;
  const value: unknown = Reflect.get(route.params, name);
  // Until something changes in a navigator, only its own parameters tell those of its first screen.
  return value === true || value === 'true' || hasRouteFlag(route.params, name);
}

/** The chat itself has no use for a way into the chat. */
export const hidesChatEntry = (tabs: NavigationState): boolean =>
  tabs.routes[tabs.index]?.name === ScreenNames.CHATBOT_SDK || hasRouteFlag(getActiveRoute(tabs), HIDE_CHAT_PARAM);
