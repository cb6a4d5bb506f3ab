/*
 * Connects the shared side navigation to the claims hook, which supplies the items, the active
 * check and the press handler; only the accessibility label comes from the layout.
 */
import { SideNavigation } from '@microapps/ui';

import { useClaimsSideNavigation } from './useClaimsSideNavigation';

export function ClaimsSideNavigation({ accessibilityLabel }: { accessibilityLabel: string }) {
  const { handleNavigation, isItemActive, navigationItems, testId } = useClaimsSideNavigation();
  return (
    <SideNavigation
      accessibilityLabel={accessibilityLabel}
      isItemActive={isItemActive}
      items={navigationItems}
      onNavigation={handleNavigation}
      testId={testId``}
    />
  );
}
