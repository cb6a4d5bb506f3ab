/*
 * Offers to add saved cards to the phone's wallet and shows how the adding goes. The state and
 * both press handlers come from useAddToWalletModal, which is given the card and onDismiss; this
 * component only chooses what to draw from them. While isAdding is true, a spinner replaces the
 * description, error and buttons, and the cancel button and dismissal are both turned off.
 * Otherwise a problem is shown above the buttons, which stay in place so that the member can try
 * again if canAddToWallet allows it.
 */
import { Alert, Button, Dialog, Text, useMicroappTheme } from '@microapps/ui';
import { ActivityIndicator, View } from 'react-native';

import { formatLabel } from '@core/format';

import { getFullName } from '../data/cards';
import type { SavedCard } from '../saved/useOfflineCard';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { useAddToWalletModal } from './useAddToWalletModal';

export function AddToWalletModal({ onDismiss, savedCard }: { onDismiss: () => void; savedCard: SavedCard }) {
  const { content, styles, testId } = useIdCardComponentContext('addToWalletModal');
  const { colors } = useMicroappTheme().theme;
  const wallet = useAddToWalletModal(savedCard, onDismiss);
  // When canAddToWallet is false both add buttons are disabled but still drawn, whereas
  // hasSeveralCards decides whether the second one is drawn at all.
  const { canAddToWallet, isAdding, problem, walletName } = wallet;
  // The keys must match the values of problem, because the alert looks up its text by them. The
  // walletName is filled in afterwards, for either text.
  const messages = { failed: content.errorAddFailed, unavailable: content.errorWalletUnavailable };
  return (
    <Dialog
      actions={[
        {
          disabled: isAdding,
          label: content.cancel,
          onPress: onDismiss,
          testID: testId`cancel-button`,
          variant: 'text',
        },
      ]}
      dismissable={!isAdding}
      onDismiss={onDismiss}
      testID={testId`dialog`}
      title={content.confirmTitle}
      visible
    >
      {isAdding ? (
        <View style={styles.busy} testID={testId`adding-loading`}>
          <ActivityIndicator color={colors['Schemes/Primary']} size="large" testID={testId`adding-indicator`} />
          <Text testID={testId`adding-text`}>{formatLabel(content.adding, { walletName })}</Text>
        </View>
      ) : (
        <View style={styles.container}>
          <Text testID={testId`description`}>{content.confirmDescription}</Text>
          {problem && (
            <Alert testID={testId`errorAlert`} type="error">
              <Text testID={testId`errorAlertText`}>{formatLabel(messages[problem], { walletName })}</Text>
            </Alert>
          )}
          <View style={styles.buttons}>
            <Button
              disabled={!canAddToWallet}
              expand
              icon="plus"
              label={formatLabel(content.addThisCardButton, { name: getFullName(savedCard.patient) })}
              onPress={wallet.handleAddThisCardPress}
              testID={testId`add-this-card-button`}
            />
            {wallet.hasSeveralCards && (
              <Button
                disabled={!canAddToWallet}
                expand
                icon="plus"
                label={content.addAllCardsButton}
                onPress={wallet.handleAddAllCardsPress}
                testID={testId`add-all-cards-button`}
                variant="outlined"
              />
            )}
          </View>
        </View>
      )}
    </Dialog>
  );
}
