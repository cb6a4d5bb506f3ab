import { useState } from 'react';

import { Link, usePageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';

export function EmailUsername() {
  const { accountRecoveryService, content, metrics, state, styles } = useAuthContextOnly();
  const { addAlert, addError, clearAlerts } = usePageAlert();
  const [isSending, setIsSending] = useState(false);
  const labels = content.accountRecovery.closing;

  async function send() {
    const { webGuid } = state.forgotUsernamePassword.memberInfo;
    metrics.trackAction(ACCOUNT_RECOVERY_TAGS.ACTIONS.EMAIL_USERNAME_LINK);
    clearAlerts();
    setIsSending(true);
    try {
      await accountRecoveryService.sendResetPasswordEmail({
        recoverPassword: false,
        recoverUsername: true,
        sendEmail: true,
        webGuid,
      });
      addAlert({ body: labels.emailSent, type: 'success' });
    } catch {
      addError();
    }
    setIsSending(false);
  }

  return (
    <Link
      label={labels.emailUsername}
      loading={isSending}
      onPress={() => void send()}
      styles={{ container: styles.formScreen.centered }}
    />
  );
}
