/*
 * Offers a link that mails the member their username and reports the outcome as a page alert.
 * `useAction` supplies the loading state and sends a failure to the error handler.
 */
import { useAction } from '@core/hooks';
import { Link, usePageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';

export function EmailUsername() {
  const { accountRecoveryService, content, metrics, state, styles } = useAuthContextOnly();
  const { addAlert, addError, clearAlerts } = usePageAlert();
  const labels = content.accountRecovery.closing;
  const { loading, run } = useAction(
    async () => {
      metrics.trackAction(ACCOUNT_RECOVERY_TAGS.ACTIONS.EMAIL_USERNAME_LINK);
      clearAlerts();
      // The flags ask for the username and leave the password alone, although the call is named
      // after the password email.
      await accountRecoveryService.sendResetPasswordEmail({
        recoverPassword: false,
        recoverUsername: true,
        sendEmail: true,
        webGuid: state.forgotUsernamePassword.memberInfo.webGuid,
      });
      // Reached after the service call has resolved, so a failed send shows the error alone.
      addAlert({ body: labels.emailSent, type: 'success' });
    },
    () => addError(),
  );

  return (
    <Link
      label={labels.emailUsername}
      loading={loading}
      onPress={() => void run()}
      styles={{ container: styles.formScreen.centered }}
    />
  );
}
