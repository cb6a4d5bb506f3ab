/*
 * Puts the account list beside the current screen on wide windows and leaves the screen alone
 * otherwise. Screens get this frame through withSpendingAccountsLayout, which also adds a query
 * boundary around it.
 */
import { QueryBoundary, ScrollSurface } from '@microapps/ui';
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import { useHasNoAccountsInBothTabs } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { AccountSelection } from './AccountSelection';
import { useSpendingAccountsLayout } from './useAccountList';

/**
 * Kept as a component of its own so that the list's hooks run only while the side navigation is
 * mounted.
 */
function SideNavigation() {
  const { styles, testId } = useSpendingAccountsContext('spendingAccountsLayout');
  const { accounts, handleAccountSelect, handleTabChange, selectedTab } = useSpendingAccountsLayout();
  return (
    <View style={styles.sideNavContainer} testID={testId`side-nav-container`}>
      <ScrollSurface>
        <AccountSelection
          accounts={accounts}
          onAccountSelect={handleAccountSelect}
          onTabChange={handleTabChange}
          selectedTab={selectedTab}
        />
      </ScrollSurface>
    </View>
  );
}

/** A wide window has the list of accounts beside the screen. */
export function SpendingAccountsLayout({ children }: { children: ReactNode }) {
  const { isDesktop, styles, testId } = useSpendingAccountsContext('spendingAccountsLayout');
  // Looks at both tabs, so an empty current tab alone does not remove the navigation: the past tab
  // must stay reachable.
  const hasNoAccounts = useHasNoAccountsInBothTabs();
  return (
    <View nativeID="microapp-layout-root" style={styles.container} testID={testId`container`}>
      {isDesktop && !hasNoAccounts && <SideNavigation />}
      <View style={styles.mainContent} testID={testId`main-content`}>
        <View style={styles.content} testID={testId`content`}>
          {children}
        </View>
      </View>
    </View>
  );
}

/**
 * The boundary encloses the layout too, because the layout and its side navigation read account
 * data themselves. Call this at module level: each call creates a new component type, and React
 * would remount the screen if that happened during render.
 */
export function withSpendingAccountsLayout<P extends object>(Component: ComponentType<P>): ComponentType<P> {
  function WithLayout(props: P) {
    return (
      <QueryBoundary variant="screen">
        <SpendingAccountsLayout>
          <Component {...props} />
        </SpendingAccountsLayout>
      </QueryBoundary>
    );
  }
  // Names the wrapper in developer tools, for example "withSpendingAccountsLayout(Home)".
  WithLayout.displayName = `withSpendingAccountsLayout(${Component.displayName ?? Component.name})`;
  return WithLayout;
}
