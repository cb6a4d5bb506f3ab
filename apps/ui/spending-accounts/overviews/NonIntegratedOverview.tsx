/*
 * Covers the accounts whose figures are not shown, in three cases: no account gives an error text,
 * a future one an info message, and the rest the managing card with an optional help card. It is
 * also the fallback of AccountOverviewToggle, so it cannot assume that an account is selected.
 */
import { Alert, LiveRegion, Text, useStateAnalytics } from '@microapps/ui';
import { AccountStatus, Feature } from '@models/lib/spending-accounts';
import { View } from 'react-native';

import { useAccountAnalytics, useSelectedAccount } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { ManagingAccountCard } from './ManagingAccountCard';
import { NeedHelpCard } from './NeedHelpCard';

/** An account of which the app shows nothing: the vendor's site does, or its time has not come yet. */
export function NonIntegratedOverview() {
  const { analyticsId, content, features, isMobile, styles, testId } =
    useSpendingAccountsContext('nonIntegratedOverview');
  const { selectedAccount } = useSelectedAccount();
  // Runs before the missing account is handled, as hooks may not follow a conditional return.
  useStateAnalytics({
    analyticsState: isMobile ? analyticsId`root` : undefined,
    analyticsStateProperties: useAccountAnalytics(),
    visible: true,
  });

  // The cards and the status check below need an account, so this case must come first.
  if (!selectedAccount) {
    return (
      <View style={styles.errorContainer} testID={testId`noAccountContainer`}>
        <Text variant="bodyLarge">{content.error}</Text>
      </View>
    );
  }
  // A future account gets no cards, and so no link to the vendor. Its message goes to both the
  // live region and the visible alert.
  return (
    <View style={styles.contentContainer} testID={testId`container`}>
      {selectedAccount.status.code === AccountStatus.FutureActive ? (
        <LiveRegion message={content.futureActiveMessage} testID={testId`futureActiveAlert`}>
          <Alert testID={testId`futureActiveAlertComponent`} type="info">
            {content.futureActiveMessage}
          </Alert>
        </LiveRegion>
      ) : (
        <View style={styles.cardsContainer} testID={testId`cardsContainer`}>
          <ManagingAccountCard style={styles.card} />
          {features.has(Feature.SPENDING_ACCOUNTS_NON_INTEGRATED_CONTACT_US) && <NeedHelpCard style={styles.card} />}
        </View>
      )}
    </View>
  );
}
