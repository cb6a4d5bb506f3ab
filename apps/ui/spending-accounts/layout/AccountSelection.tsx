/*
 * Shows the accounts of one tab, or a message when that tab has none. The full list and the
 * selected tab come from the parent, and this component filters, highlights and reports presses
 * and tab changes back through the callbacks.
 */
import { Tabs, Text } from '@microapps/ui';
import type { SpendingAccount } from '@models/lib/spending-accounts';
import { View } from 'react-native';

import { getAccountId, isClosed } from '../account/accountRecord';
import { type AccountTab, useAccountSelectionContext } from '../account/AccountSelectionProvider';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { AccountNavItem } from './AccountNavItem';

interface AccountSelectionProps {
  /**
   * Holds the accounts of both tabs; the filtering happens below.
   */
  accounts: readonly SpendingAccount[];
  onAccountSelect: (account: SpendingAccount) => void;
  onTabChange: (tab: AccountTab) => void;
  selectedTab: AccountTab;
}

/**
 * The order sets both the position of the tabs and the active index: "past" is at 1.
 */
const TABS: AccountTab[] = ['current', 'past'];
const TABS_LOOK = { backgroundColor: 'transparent' };

/** The list of accounts, current and past. */
export function AccountSelection({ accounts, onAccountSelect, onTabChange, selectedTab }: AccountSelectionProps) {
  const { content, isDesktop, styles, testId } = useSpendingAccountsContext('accountSelection');
  const { selectedAccountId } = useAccountSelectionContext();
  // On the past tab the right side is true, so closed accounts stay; on the current tab it is
  // false, so the others do.
  const shown = accounts.filter((account) => isClosed(account) === (selectedTab === 'past'));
  // Keyed by tab name, so a new AccountTab needs an entry here as well as in TABS.
  const labels = { current: content.currentTab, past: content.pastTab };
  return (
    <View style={styles.container} testID={testId`container`}>
      <Tabs
        accessibilityLabel={content.tabsLabel}
        activeTab={TABS.indexOf(selectedTab)}
        tokens={TABS_LOOK}
        tabs={TABS.map((tab) => ({ label: labels[tab], onTabSelect: () => onTabChange(tab), testID: testId`${tab}` }))}
      />
      <View style={styles.accountsContainer}>
        {shown.map((account) => (
          <AccountNavItem
            account={account}
            isSelected={isDesktop && getAccountId(account) === selectedAccountId}
            key={getAccountId(account)}
            onPress={() => onAccountSelect(account)}
          />
        ))}
        {shown.length === 0 && (
          <View style={styles.emptyStateText}>
            <Text style={styles.emptyStateLabel}>
              {selectedTab === 'past' ? content.noPastAccounts : content.noCurrentAccounts}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}
