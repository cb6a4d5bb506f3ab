/*
 * Offers a claim's document for download, or a card saying there is none when no id is given.
 * Fetching and saving happen in useTransactionDocumentButton; this component only maps that hook's
 * state to the screen. While a download is pending the button shows as loading, and after a
 * failure an alert appears above it with a retry and a close.
 */
import { Alert, Avatar, Button, LiveRegion, Surface, Text } from '@microapps/ui';
import { TransactionDocumentType } from '@models/lib/spending-accounts';
import { View } from 'react-native';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { useTransactionDocumentButton } from './useTransactionDocumentButton';

/** The explanation of benefits of a claim, where there is one. */
export function TransactionDocumentButton({ documentId, testID }: { documentId?: string; testID?: string }) {
  const { content, isMobile, styles, testId } = useSpendingAccountsContext('transactionDocumentButton');
  const analyticsProperties = useAccountAnalytics();
  // The hook is called before the check for a missing id, because hooks can't be skipped between
  // renders. Nothing is requested by rendering alone; a download starts only from the button or
  // the alert's retry.
  const { downloadContent, error, handleDocumentDownload, handleErrorClose, handleRetryError, isPending, showError } =
    useTransactionDocumentButton({ documentId: documentId ?? '', documentType: TransactionDocumentType.EOB });

  // A caller's testID lands on whichever of the two outcomes is rendered, this card or the button
  // below, so finding it doesn't prove that a document exists.
  if (!documentId) {
    return (
      <Surface
        backgroundColor="Schemes/Surface Container Lowest"
        style={styles.noDocumentsCard}
        testID={testID ?? testId`no-documents-message`}
      >
        <Avatar icon="file-copy-off" size="md" testID={testId`noDocumentsIcon`} />
        <Text style={styles.noDocumentsText}>{content.noDocumentsAvailable}</Text>
      </Surface>
    );
  }
  return (
    <View style={styles.container}>
      {showError && (
        <LiveRegion message={downloadContent.downloadFailed} politeness="assertive">
          <Alert
            error={error}
            onClose={handleErrorClose}
            onRetry={handleRetryError}
            retryAnalytics="document-error-alert-retry-button"
            retryAnalyticsProperties={analyticsProperties}
            style={styles.errorAlert}
            testID={testId`document-error-alert`}
            type="error"
          >
            {downloadContent.downloadFailed}
          </Alert>
        </LiveRegion>
      )}
      <View style={styles.documentButtonContainer}>
        <Button
          accessibilityLabel={content.explanationOfBenefits}
          analyticsProperties={analyticsProperties}
          expand={isMobile}
          icon="file-document-outline"
          label={content.explanationOfBenefits}
          loading={isPending}
          onPress={handleDocumentDownload}
          testID={testID ?? testId`document-button`}
          variant="outlined"
        />
      </View>
    </View>
  );
}
