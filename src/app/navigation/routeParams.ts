export const HIDE_CHAT_PARAM = 'hideChat';
export const HIDE_TAB_BAR_PARAM = 'hideTabBar';

/** A link carries a flag as text. */
export function hasRouteFlag(route: { params?: object } | undefined, name: string): boolean {
  const value: unknown = route?.params && Reflect.get(route.params, name);
  return value === true || value === 'true';
}
