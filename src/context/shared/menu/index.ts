export { filterMenu, getHotMenu, getMenuItemInfo } from './hotMenu';
export { MenuItemId } from './MenuItemId';
export { rules } from './menuEntries';
export { getTabBar, TabItemId } from './tabBar';
export { AppName, type MenuItem, type MenuSection } from './types';
export { getWebTaskBar } from './webMenu';
