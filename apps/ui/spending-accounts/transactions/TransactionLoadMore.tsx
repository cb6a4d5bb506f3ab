/*
 * Shows a button that asks the caller for more transactions; the loading flag and the handler stay
 * with the caller.
 */
import { Button } from '@microapps/ui';
import { View } from 'react-native';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

interface TransactionLoadMoreProps {
  loading?: boolean;
  moreTransactionsAvailable: boolean;
  onButtonClick: () => void;
}

export function TransactionLoadMore({ loading, moreTransactionsAvailable, onButtonClick }: TransactionLoadMoreProps) {
  const { content, isMobile, styles, testId } = useSpendingAccountsContext('transactionLoadMore');
  const analyticsProperties = useAccountAnalytics();
  // Nothing is drawn once the caller reports no more transactions, even while loading is true. The
  // return follows the hooks so that they run in the same order on each render.
  if (!moreTransactionsAvailable) return null;
  return (
    <View style={styles.container} testID={testId`loadMoreContainer`}>
      <Button
        accessibilityLabel={content.loadMoreButton}
        analyticsProperties={analyticsProperties}
        expand={isMobile}
        icon="refresh"
        label={content.loadMoreButton}
        loading={loading}
        onPress={onButtonClick}
        size="sm"
        testID={testId`loadMoreButton`}
        variant="outlined"
      />
    </View>
  );
}
