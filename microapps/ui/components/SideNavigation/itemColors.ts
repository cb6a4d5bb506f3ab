/*
 * Picks the background and text colour of a navigation row from its active state.
 */
import type { TokenSets } from '@models/lib/common/theme';

interface ItemState {
  isActive: boolean;
  isActiveSubItem?: boolean;
}

export function resolveDrawerItemColors(
  tokens: TokenSets['sideNavigation'],
  { isActive, isActiveSubItem = false }: ItemState,
) {
  if (!isActive) return { backgroundColor: undefined, textColor: tokens.inactiveItemTextColor };
  // The two colours fall back separately: a sub item with only a text token of its own still gets
  // the entry's active background.
  const own = isActiveSubItem
    ? { backgroundColor: tokens.activeSubItemBackgroundColor, textColor: tokens.activeSubItemTextColor }
    : undefined;
  return {
    backgroundColor: own?.backgroundColor ?? tokens.activeItemBackgroundColor,
    textColor: own?.textColor ?? tokens.activeItemTextColor,
  };
}
