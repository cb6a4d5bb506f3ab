/*
 * Announces a failed load and shows it in an alert that can be retried or closed, with a link to
 * the vendor's site where ssoEnabled is true. The caller supplies retry and onClose, so nothing
 * here fetches or keeps state. The same message goes to the live region and to the visible text,
 * so that screen reader users hear what others read.
 */
import { Alert, Icon, LiveRegion, Text, TextLink } from '@microapps/ui';
import { View } from 'react-native';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useVendorSite } from '../account/useSpendingAccountSSO';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { fillBraces } from '../utils/fillBraces';

interface TransactionDetailsErrorProps {
  /**
   * Only affects the link's accessibility label: when present it is filled into the text, and when
   * missing or empty a general label is used.
   */
  claimNumber?: string;
  error: Error;
  onClose: () => void;
  retry: () => void;
}

/** Details that could not be had can be asked for again, or looked up on the vendor's site. */
export function TransactionDetailsError({ claimNumber, error, onClose, retry }: TransactionDetailsErrorProps) {
  const { content, styles, testId } = useSpendingAccountsContext('transactionDetailsError');
  const analyticsProperties = useAccountAnalytics();
  const { openVendorSite, ssoEnabled } = useVendorSite();
  // Wraps the error instead of changing it: the original stays as cause and its own data, if it
  // has any, is copied. The flag comes after the spread and so wins: data of { retryable: false,
  // code: 5 } becomes { retryable: true, code: 5 }. Object() turns null or undefined data into an
  // empty object.
  const retryable = { cause: error, data: { ...Object('data' in error ? error.data : {}), retryable: true } };
  return (
    <LiveRegion
      message={content.errorLoadingTransactions}
      politeness="assertive"
      style={styles.container}
      testID={testId`error`}
    >
      <Alert
        error={retryable}
        onClose={onClose}
        onRetry={retry}
        retryAnalytics="errorAlert-retry-button"
        retryAnalyticsProperties={analyticsProperties}
        testID={testId`errorAlert`}
        type="error"
      >
        <View style={styles.message}>
          <Text>{content.errorLoadingTransactions}</Text>
          {ssoEnabled && (
            <View style={styles.linkContainer}>
              <View aria-hidden>
                <Icon color="Schemes/Primary" name="arrow-top-right" size={16} />
              </View>
              <View style={styles.linkWrapper}>
                <TextLink
                  accessibilityLabel={
                    claimNumber
                      ? fillBraces(content.openTransactionForClaimInNewWindow, { claimNumber })
                      : content.openTransactionDetailsInNewWindow
                  }
                  analyticsProperties={analyticsProperties}
                  label={content.detailedInformationButton}
                  onPress={() => openVendorSite(content.detailedInformationButton)}
                  testID={testId`viewDetailedInformationLink`}
                />
              </View>
            </View>
          )}
        </View>
      </Alert>
    </LiveRegion>
  );
}
