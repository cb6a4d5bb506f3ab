/*
 * Asks whether to remove the one card or all saved cards, and carries it out as a mutation on the
 * phone's storage. Both buttons start the same mutation, with 'one' or 'all' as its variable,
 * which picks the storage call and later the success alert. On success the list is refreshed, the
 * alert added and the dialog dismissed, in that order.
 */
import { usePersistentStorage } from '@microapps/runtime';
import { Alert, Button, Dialog, Text } from '@microapps/ui';
import { useMutation } from '@tanstack/react-query';
import { View } from 'react-native';

import { getCardId } from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';
import { useAlertContext } from '../page/AlertContext';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { removeAllIdCardsFromStorage, removeIdCardFromStorage } from './store';
import type { SavedCard } from './useOfflineCard';

interface RemoveIdCardDialogProps {
  onDismiss: () => void;
  /**
   * May return a promise, which is awaited; its value isn't used.
   */
  onRemoved: () => unknown;
  savedCard: SavedCard;
}

/** Removes a saved card, or all of them. After a failure it stays open. */
export function RemoveIdCardDialog({ onDismiss, onRemoved, savedCard: { card, memberId } }: RemoveIdCardDialogProps) {
  const { content, logger, styles, testId } = useIdCardComponentContext('removeIdCardDialog');
  // The success texts live under the landing page's alerts key, not under this dialog's own.
  const { content: alerts } = useIdCardComponentContext('idCardLandingAlerts');
  const { addAlert } = useAlertContext();
  const { patient } = useIdCardDataContext().idCardData;
  const storage = usePersistentStorage();
  // Counts over all patients in the context, not just this card's owner: two members with one card
  // each give 2, so removing all is offered.
  const cardCount = patient.flatMap(({ healthIdentificationCard }) => healthIdentificationCard).length;

  const { isError, isPending, mutate } = useMutation({
    mutationFn: (which: 'all' | 'one') =>
      which === 'all'
        ? removeAllIdCardsFromStorage(storage)
        : removeIdCardFromStorage(storage, getCardId(card), memberId),
    onError: (error) => logger.error('The saved card could not be removed', { error }),
    async onSuccess(_result, which) {
      // The mutation stays pending during this wait, which keeps both buttons disabled until the
      // list is fresh. If it rejects, the mutation counts as failed: onError logs it, and neither
      // the alert nor onDismiss follows.
      await onRemoved();
      addAlert(
        which === 'all'
          ? { content: alerts.removeAllIdCardsSuccessAlert, id: 'offlineRemoveAll', type: 'success' }
          : { content: alerts.removeSingleIdCardSuccessAlert, id: 'offlineRemoveSingle', type: 'success' },
      );
      onDismiss();
    },
  });

  return (
    <Dialog
      actions={[{ label: content.cancel, onPress: onDismiss, testID: testId`cancel-button`, variant: 'text' }]}
      onDismiss={onDismiss}
      testID={testId`dialog`}
      title={content.title}
      visible
    >
      <View style={styles.container}>
        <Text testID={testId`supporting-text`}>{content.supporting}</Text>
        <Button
          disabled={isPending}
          expand
          icon="trash-can-outline"
          label={content.removeSingle}
          onPress={() => mutate('one')}
          testID={testId`remove-single-button`}
        />
        {cardCount > 1 && (
          <Button
            disabled={isPending}
            expand
            label={content.removeAll}
            onPress={() => mutate('all')}
            testID={testId`remove-all-button`}
            variant="outlined"
          />
        )}
        {isError && (
          <Alert testID={testId`errorAlert`} type="error">
            {content.errorMessage}
          </Alert>
        )}
      </View>
    </Dialog>
  );
}
