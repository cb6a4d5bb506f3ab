/*
 * Holds the state of the drawer in which a member chooses how tax forms are delivered. The stored
 * preference is shown until the member picks another. Applying saves the choice, reloads the
 * preferences and closes the drawer, while cancelling drops the choice.
 */
import { useState } from 'react';

import { useAction, useApi } from '@core/hooks';
import { AppUrl } from '@core/models';

import { useDocumentsContext } from '../../DocumentsContext';
import { type Delivery, getDelivery, saveDelivery } from './deliveryPreference';

export function useDocumentsCommunicationPreferenceDrawer({ onClose }: { onClose: () => void }) {
  const { content, logger, navigationHandler, profileService, styles } = useDocumentsContext(
    'documentsCommunicationPreferenceDrawer',
  );
  const { data: preferences, updater: reload } = useApi(profileService.getCommunicationPreferences, []);
  const [choice, setChoice] = useState<Delivery>();
  const save = useAction(
    async (delivery: Delivery) => {
      // The order matters: if the save rejects, the drawer isn't closed and the choice stays, and
      // the reload comes before the choice is cleared so that the stored value can take its place.
      await saveDelivery(profileService, delivery);
      await reload();
      close();
    },
    (error) => logger.error('Failed to update the delivery of tax documents', { error }),
  );
  // Undefined until there is a choice or a stored delivery, and then there is no `onApply` either.
  const selected = choice ?? (preferences && getDelivery(preferences));

  function close() {
    setChoice(undefined);
    save.dismissError();
    onClose();
  }

  return {
    content,
    isLoading: save.loading,
    onApply: selected && (() => void save.run(selected)),
    onCancel: close,
    onChange: setChoice,
    onProfileLinkPress() {
      close();
      navigationHandler.linkTo({ action: AppUrl.PROFILE });
    },
    selectedCommunicationPreference: selected,
    styles,
    updateCommunicationPreferenceErrorOccured: save.error !== undefined,
  };
}
