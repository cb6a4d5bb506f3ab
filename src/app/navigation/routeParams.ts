import { isPlainObject } from '@core/utils';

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
