import { Button } from '@microapps/ui';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

export function TransactionPrintButton({ onPress, testID }: { onPress: () => void; testID: string }) {
  const { content, isMobile } = useSpendingAccountsContext('transactionPrintButton');
  return (
    <Button
      accessibilityLabel={content.printDetails}
      analyticsProperties={useAccountAnalytics()}
      expand={isMobile}
      icon="printer-outline"
      label={content.printDetails}
      onPress={onPress}
      testID={testID}
      variant="text"
    />
  );
}
