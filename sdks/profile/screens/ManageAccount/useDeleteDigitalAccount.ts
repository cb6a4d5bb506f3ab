import { useState } from 'react';

import { AuthEvent, CommonModalEvent, eventBus } from '@core/events';
import { consoleLog } from '@core/utils';

import type { AccountSettingsContent } from '../../content';
import type { DeleteDigitalAccountService } from '../../services/deleteDigitalAccount';

export interface DeleteDigitalAccountProps {
  content: AccountSettingsContent['deleteDigitalAccount'];
  /** Takes the stored account and its biometric credential off this device. */
  forgetAccount: () => Promise<void>;
  service: DeleteDigitalAccountService;
}

export function useDeleteDigitalAccount({ forgetAccount, service }: DeleteDigitalAccountProps) {
  const [step, setStep] = useState<'closed' | 'confirming' | 'deleting' | 'failed' | 'deleted'>('closed');

  async function deleteAccount() {
    setStep('deleting');
    try {
      await service.deleteDigitalAccount();
    } catch {
      setStep('failed');
      return;
    }
    // At once, in case the app is closed on the confirmation.
    await forgetAccount().catch((error: unknown) => consoleLog.warn('Could not forget the deleted account', error));
    // The session may have ended with the account, and its notice would cover this one.
    eventBus.emit(CommonModalEvent.HIDE);
    setStep('deleted');
  }

  function onClose() {
    if (step === 'deleted') eventBus.emit(AuthEvent.LOGOUT, { userInteraction: true });
    else if (step !== 'deleting') setStep('closed');
  }

  return { onClose, onConfirmPress: () => void deleteAccount(), onDeletePress: () => setStep('confirming'), step };
}
