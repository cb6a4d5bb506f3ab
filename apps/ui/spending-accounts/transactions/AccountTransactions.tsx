/*
 * Shows the selected account's transactions with their title, alerts, actions and a way to load
 * more. AccountTransactions picks the account and places the boundary; Transactions calls
 * useAccountTransactions once and shares the result among its children, so they work from the same
 * rows. A failure that reaches the boundary replaces everything under the title, whereas a failed
 * load of further transactions only adds an alert below the list.
 */
import { Alert, QueryBoundary, Text } from '@microapps/ui';
import type { SpendingAccount } from '@models/lib/spending-accounts';
import { ActivityIndicator, View } from 'react-native';

import { useSelectedAccount } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { TransactionActions } from './TransactionActions';
import { TransactionAlerts } from './TransactionAlerts';
import { TransactionContent } from './TransactionContent';
import { TransactionDeliveryPreference } from './TransactionDeliveryPreference';
import { TransactionLoadMore } from './TransactionLoadMore';
import { TransactionTitle } from './TransactionTitle';
import { useAccountTransactions } from './useAccountTransactions';

function Transactions({ account }: { account: SpendingAccount }) {
  const { content, styles, testId } = useSpendingAccountsContext('transactionActions');
  // The single source of state for this section. Calling the hook again in a child could give that
  // child its own state, so values are passed down as props instead.
  const section = useAccountTransactions(account);
  // Its error is read here rather than thrown to the boundary, which keeps the loaded rows on
  // screen. Closing the alert resets the mutation, and the load-more control stays rendered
  // beneath it for another try.
  const { loadMore } = section;
  return (
    <>
      <View style={styles.specialFeaturesContent}>
        <TransactionAlerts
          itemsNeedingAttention={section.itemsNeedingAttention}
          onItemsButtonPress={section.onItemsButtonPress}
          ssoEnabled={section.ssoEnabled}
        />
        <TransactionActions rows={section.displayedTransactions} window={section.exportWindow} />
      </View>
      <TransactionDeliveryPreference />
      <TransactionContent
        displayedTransactions={section.displayedTransactions}
        expandedTransactions={section.expandedTransactions}
        onTransactionToggle={section.onTransactionToggle}
        onViewTransactionDetails={section.onViewTransactionDetails}
        ssoEnabled={section.ssoEnabled}
        transactionMap={section.transactionMap}
        transactions={section.transactions}
      />
      {loadMore.isError && (
        <Alert onClose={loadMore.reset} testID={testId`loadMoreError`} type="error">
          {content.loadMoreError}
        </Alert>
      )}
      <TransactionLoadMore
        loading={loadMore.isPending}
        moreTransactionsAvailable={section.moreTransactionsAvailable}
        onButtonClick={() => loadMore.mutate()}
      />
    </>
  );
}

/**
 * Stands in for the whole list while the boundary waits, so it must not depend on account data.
 * The spinner carries the loading text as its label too, since a bare indicator has no name for a
 * screen reader.
 */
function LoadingTransactions() {
  const { content, styles, theme } = useSpendingAccountsContext('transactionEmptyState');
  return (
    <View style={[styles.container, { alignItems: 'center', gap: theme.dimensions['Spacings/1'] }]}>
      <ActivityIndicator aria-label={content.loading} color={theme.colors['Schemes/Primary']} />
      <Text>{content.loading}</Text>
    </View>
  );
}

export function AccountTransactions() {
  const { content, styles, testId } = useSpendingAccountsContext('transactionActions');
  const { selectedAccount } = useSelectedAccount();
  // Without a selected account not even the title is shown. The check also narrows the type, so
  // Transactions can rely on having an account.
  if (!selectedAccount) return null;
  // The title sits outside the boundary and so stays visible while the list loads or after it
  // fails. Transactions has to be inside, as a separate component, for its loading and errors to
  // be caught here.
  return (
    <View style={styles.titleActionsSection}>
      <TransactionTitle />
      <QueryBoundary
        errorFallback={(_error, retry) => (
          <Alert onRetry={retry} testID={testId`error`} type="error">
            {content.error}
          </Alert>
        )}
        fallback={<LoadingTransactions />}
      >
        <Transactions account={selectedAccount} />
      </QueryBoundary>
    </View>
  );
}
