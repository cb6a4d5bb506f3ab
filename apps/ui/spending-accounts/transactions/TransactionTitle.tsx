/*
 * Shows the page title as a level 3 heading inside a live region whose message is the title alone;
 * the subtext is drawn only when the content has a non-empty one.
 */
import { LiveRegion, Text } from '@microapps/ui';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

export function TransactionTitle() {
  const { content, styles, testId } = useSpendingAccountsContext('transactionTitle');
  return (
    <LiveRegion message={content.pageTitle} style={styles.container} testID={testId`titleContainer`}>
      <Text heading={3} style={styles.title} testID={testId`title`} variant="titleLarge">
        {content.pageTitle}
      </Text>
      {content.pageSubtext ? (
        <Text style={styles.subtext} testID={testId`subtext`}>
          {content.pageSubtext}
        </Text>
      ) : null}
    </LiveRegion>
  );
}
