/*
 * Chooses what the landing screen shows: a notice when there are no accounts in either tab, the
 * selected account's page on a desktop, or the list on smaller devices. On a desktop an effect
 * selects a first account through the shared selection context, and the page appears once that
 * selection resolves to an account. The list view gets its accounts and handlers from
 * useAccountOverviewMobile and selects nothing by itself.
 */
import { useMetrics } from '@microapps/runtime';
import { EmptyState, ScrollSurface, useStateAnalytics } from '@microapps/ui';
import { useEffect } from 'react';
import { View } from 'react-native';

import { getAccountId, isClosed } from '../account/accountRecord';
import { useAccountSelectionContext } from '../account/AccountSelectionProvider';
import { getAnalyticsProperties } from '../account/getAnalyticsProperties';
import {
  useHasNoAccountsInBothTabs,
  useQuerySpendingAccountsSummary,
  useSelectedAccount,
} from '../account/useSelectedAccount';
import { AccountSelection } from '../layout/AccountSelection';
import { withSpendingAccountsLayout } from '../layout/SpendingAccountsLayout';
import { useAccountOverviewMobile } from '../layout/useAccountList';
import { NeedHelpCard } from '../overviews/NeedHelpCard';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { AccountPage } from './AccountPage';

/**
 * Built once without an account, as the list is not about any single one. Being a constant, it
 * need not be a dependency of the effect that sends it.
 */
const NO_ACCOUNT = getAnalyticsProperties();

function NoAccounts() {
  const { content, styles, testId } = useSpendingAccountsContext('accountOverviewToggle');
  return (
    <ScrollSurface
      backgroundColor="Schemes/Surface Container Lowest"
      contentContainerStyle={styles.errorContainer}
      testID={testId`noAccounts`}
    >
      <EmptyState icon="no-accounts" message={content.noAccountsMessage} title={content.noAccountsTitle} />
      <NeedHelpCard />
    </ScrollSurface>
  );
}

/** A phone's and a tablet's list. Each account opens a screen of its own. */
export function AccountOverviewMobile() {
  const { analyticsId, isMobile, styles, testId } = useSpendingAccountsContext('accountOverviewMobile');
  const { accounts, handleAccountSelect, handleTabChange, selectedTab } = useAccountOverviewMobile();
  const { trackAction } = useMetrics('accountOverviewMobile');
  useStateAnalytics({ analyticsState: isMobile ? analyticsId`root` : undefined, visible: true });

  const screenLoad = analyticsId`screen-load`;
  // `void` discards what trackAction returns, since an effect may return nothing but a cleanup
  // function. It runs on mount, and again if either dependency changes.
  useEffect(() => void trackAction(screenLoad, NO_ACCOUNT), [screenLoad, trackAction]);

  return (
    <View style={styles.container} testID={testId`container`}>
      <ScrollSurface contentContainerStyle={styles.contentContainer}>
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

/** The account that is chosen in the list beside it; the first one, until the member chooses. */
function AccountOverview() {
  const { accounts } = useQuerySpendingAccountsSummary();
  const { setSelectedAccountId, setSelectedTab } = useAccountSelectionContext();
  const { selectedAccount } = useSelectedAccount();

  // The effect depends on this flag and not on the account object, so a refreshed copy of the same
  // account does not run it again by itself.
  const hasNone = selectedAccount === undefined;
  useEffect(() => {
    // Prefers the first account that is not closed: of a closed and an open one the open one is
    // chosen, with the tab 'current'. If all are closed it takes the first, with the tab 'past'.
    // An empty list selects nothing.
    const first = accounts.find((account) => !isClosed(account)) ?? accounts[0];
    if (!hasNone || !first) return;
    setSelectedAccountId(getAccountId(first));
    // The tab is set along with the id, so that the list shows the tab in which the chosen account
    // stands.
    setSelectedTab(isClosed(first) ? 'past' : 'current');
  }, [accounts, hasNone, setSelectedAccountId, setSelectedTab]);

  // Nothing is rendered until an account is selected. The key remounts the page when the account
  // changes, so state held inside it does not carry over to the next account.
  return selectedAccount && <AccountPage componentKey="accountOverview" key={getAccountId(selectedAccount)} />;
}

export const AccountOverviewScreen = withSpendingAccountsLayout(function AccountLanding() {
  const { isDesktop } = useSpendingAccountsContext('accountOverview');
  // This check comes before the choice by device, so the notice applies to both. The effect that
  // preselects an account lives in AccountOverview and thus runs on a desktop alone.
  if (useHasNoAccountsInBothTabs()) return <NoAccounts />;
  return isDesktop ? <AccountOverview /> : <AccountOverviewMobile />;
});
