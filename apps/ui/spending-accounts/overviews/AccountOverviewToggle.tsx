/*
 * Chooses the overview component for the selected account from its integration type and status,
 * and places an optional title above it.
 */
import { Text } from '@microapps/ui';
import { AccountStatus, Feature, IntegrationType } from '@models/lib/spending-accounts';
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { useSelectedAccount } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { IntegratedOverview } from './IntegratedOverview';
import { NonIntegratedOverview } from './NonIntegratedOverview';
import { ThirdpartyOverview } from './ThirdpartyOverview';

/**
 * Typed over the whole IntegrationType, so a new member fails to compile until it gets an
 * overview.
 */
const overviews: Record<IntegrationType, ComponentType> = {
  [IntegrationType.Integrated]: IntegratedOverview,
  [IntegrationType.NonIntegrated]: NonIntegratedOverview,
  [IntegrationType.Partner]: ThirdpartyOverview,
};

/** What the app knows of the selected account decides how it is shown. */
export function AccountOverviewToggle() {
  const { content, features, styles } = useSpendingAccountsContext('accountOverviewToggle');
  const { selectedAccount } = useSelectedAccount();
  const integration = selectedAccount?.supportingInfo?.vendorIntegration?.integrationType;
  // Closed accounts pass this test too; only a missing account or a future one fails it.
  const isOpenYet = selectedAccount && selectedAccount.status.code !== AccountStatus.FutureActive;
  // NonIntegratedOverview is the fallback because it handles a missing account and a future one
  // itself. An integrated account that is still FutureActive therefore gets its message instead of
  // figures.
  const Overview = integration && isOpenYet ? overviews[integration] : NonIntegratedOverview;
  // Compares the chosen component, not the type, so the fallback gets no title.
  const hasTitle = features.has(Feature.SPENDING_ACCOUNTS_SUMMARY_HEADER_TITLE) && Overview === IntegratedOverview;
  return (
    <View style={styles.container}>
      {hasTitle && (
        <View style={styles.titleHeader}>
          <Text heading={3} variant="titleMedium">
            {content.title}
          </Text>
        </View>
      )}
      <Overview />
    </View>
  );
}
