import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider, useForm } from 'react-hook-form';

import { formatLabel } from '@core/format';
import { getStringProp } from '@core/utils';
import { Button, usePageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { FormScreen } from '../../components/FormScreen';
import type { PasswordValues } from '../../components/Password/createPasswordSchema';
import { PasswordFields } from '../../components/Password/PasswordFields';
import { usePasswordRules } from '../../components/Password/usePasswordRules';
import { RecoveryErrorCode } from '../../services/accountRecovery/wire';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';

export function NewPassword({ onChanged }: { onChanged: () => void }) {
  const { accountRecoveryService, content, logger, metrics, state } = useAuthContextOnly();
  const { brandCode, username, webGuid } = state.forgotUsernamePassword.memberInfo;
  const { addError, clearAlerts } = usePageAlert();
  const form = useForm<PasswordValues>({
    defaultValues: { confirmPassword: '', password: '' },
    mode: 'onChange',
    resolver: zodResolver(usePasswordRules().schemaFor(username)),
  });
  const labels = content.accountRecovery.closing;

  async function save({ confirmPassword, password }: PasswordValues) {
    metrics.trackAction(ACCOUNT_RECOVERY_TAGS.ACTIONS.RESET_PASSWORD_SAVE_BUTTON);
    clearAlerts();
    try {
      await accountRecoveryService.resetPassword({ brandCode, confirmPassword, newPassword: password, webGuid });
      onChanged();
    } catch (error) {
      logger.warn('Could not reset the password', { error });
      const isReused = getStringProp(error, 'code') === RecoveryErrorCode.PASSWORD_REUSED;
      addError({ title: labels.resetError.title, body: isReused ? labels.reusedPassword : labels.resetError.body });
    }
  }

  return (
    <FormScreen
      footer={
        <Button
          loading={form.formState.isSubmitting}
          onPress={() => void form.handleSubmit(save)()}
          testID="auth.accountRecovery.savePassword"
          title={labels.saveButton}
        />
      }
      heading={labels.passwordHeader}
      subheader={formatLabel(labels.passwordMessage, { username })}
      testID="auth.accountRecovery.newPassword"
    >
      <FormProvider {...form}>
        <PasswordFields label={labels.newPasswordLabel} username={username} />
      </FormProvider>
    </FormScreen>
  );
}
