import { useState } from 'react';

import { useApi, useRefocusEffect } from '@core/hooks';
import { AppUrl } from '@core/models';

import { useDocumentsContext } from '../../DocumentsContext';
import { type Delivery, getDelivery, saveDelivery } from './deliveryPreference';

export function useDocumentsCommunicationPreferenceDrawer({ onClose }: { onClose: () => void }) {
  const { content, logger, navigationHandler, profileService, styles } = useDocumentsContext(
    'documentsCommunicationPreferenceDrawer',
  );
  const { data: preferences, updater: reload } = useApi(profileService.getCommunicationPreferences, []);
  const [choice, setChoice] = useState<Delivery>();
  const [status, setStatus] = useState<'idle' | 'saving' | 'failed'>('idle');
  // The profile page can change the preference too.
  useRefocusEffect(() => void reload());

  const selected = choice ?? (preferences && getDelivery(preferences));

  function close() {
    setChoice(undefined);
    setStatus('idle');
    onClose();
  }

  async function apply(delivery: Delivery) {
    setStatus('saving');
    try {
      await saveDelivery(profileService, delivery);
      await reload();
      close();
    } catch (error) {
      logger.error('Failed to update the delivery of tax documents', { error });
      setStatus('failed');
    }
  }

  return {
    content,
    isLoading: status === 'saving',
    onApply: selected && (() => void apply(selected)),
    onCancel: close,
    onChange: setChoice,
    onProfileLinkPress() {
      close();
      navigationHandler.linkTo({ action: AppUrl.PROFILE });
    },
    selectedCommunicationPreference: selected,
    styles,
    updateCommunicationPreferenceErrorOccured: status === 'failed',
  };
}
