/*
 * Draws a print button whose visible label is the same everywhere, while isForList changes only
 * the accessibility label, so a screen reader can tell two such buttons apart; the printing itself
 * is left to onPress.
 */
import { Button } from '@microapps/ui';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

interface TransactionPrintButtonProps {
  /** Tells it from the button of an open transaction. */
  isForList?: boolean;
  onPress: () => void;
  testID: string;
}

export function TransactionPrintButton({ isForList = false, onPress, testID }: TransactionPrintButtonProps) {
  const { content, isMobile } = useSpendingAccountsContext('transactionPrintButton');
  return (
    <Button
      accessibilityLabel={isForList ? content.printList : content.printDetails}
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
