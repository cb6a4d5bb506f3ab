/*
 * Turns a key press into the index of the tab to open and passes that to the caller, which does
 * the selecting and focusing.
 */
import type { WebKeyEvent } from '../../utils/webKeys';

interface TabKeys {
  activeTabIndex: number;
  onActivateTab: (index: number) => void;
  tabCount: number;
}

function findTarget(key: string, { activeTabIndex, tabCount }: TabKeys): number | undefined {
  switch (key) {
    case 'ArrowRight':
      return (activeTabIndex + 1) % tabCount;
    case 'ArrowLeft':
      // Adding the count keeps the result from going negative: from tab 0 of 3, (0 - 1 + 3) % 3
      // gives 2, the last tab.
      return (activeTabIndex - 1 + tabCount) % tabCount;
    case 'Home':
      return 0;
    case 'End':
      return tabCount - 1;
    default:
      return undefined;
  }
}

/** The keys that move between the tabs of a strip in a browser. */
export function useTabsArrowKeyNavigation(keys: TabKeys) {
  const handleWebKeyDown = (event: WebKeyEvent) => {
    // Without tabs the remainder by zero would be NaN, and End would give -1.
    const target = keys.tabCount > 0 ? findTarget(event.key, keys) : undefined;
    if (target === undefined) return;
    // Stops the browser from scrolling on these keys; other keys have already returned and keep
    // their usual effect.
    event.preventDefault();
    keys.onActivateTab(target);
  };
  return { handleWebKeyDown };
}
