/*
 * Shows an urgent alert whose one button opens the vendor's site at the destination named in the
 * content. It takes no props and checks no status itself; TransactionCard draws it only for a
 * status that asks for a receipt while ssoEnabled is true.
 */
import { Alert } from '@microapps/ui';

import { useVendorSite } from '../account/useSpendingAccountSSO';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

/** Asks for a receipt, which the vendor's site takes. */
export function NeedReviewAlert() {
  const { analyticsId, content, styles, testId } = useSpendingAccountsContext('needReviewAlert');
  const { openVendorSite } = useVendorSite();
  return (
    <Alert
      buttons={[
        {
          analytics: analyticsId`uploadReceiptClick`,
          icon: 'arrow-top-right',
          label: content.uploadReceiptButton,
          onPress: () => openVendorSite(content.ssoDestination),
          role: 'link',
          testID: testId`uploadReceiptButton`,
        },
      ]}
      style={styles.container}
      testID={testId`alert`}
      type="urgent"
    >
      {content.uploadReceiptMessage}
    </Alert>
  );
}
