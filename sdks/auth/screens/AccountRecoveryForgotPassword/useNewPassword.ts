/*
 * Saves a new password and copes with attempts whose result never became known. Each save goes
 * through one repeater, which compares attempts by `isRefusedAsSecond` and answers with the
 * attempt that is in force. The result is either `onChanged` or an error alert that tells an
 * earlier password, an unsettled change, a reused password and other failures apart.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { getErrorCode, hasStatus } from '@core/errors';
import { createRepeater, UnsettledWriteError } from '@core/service';
import { usePageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import type { PasswordValues } from '../../components/Password/createPasswordSchema';
import { usePasswordRules } from '../../components/Password/usePasswordRules';
import { RecoveryErrorCode } from '../../services/accountRecovery/wire';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';

/**
 * One attempt as the repeater sees it. Each save builds a new object, so two saves of the same
 * password are equal by `password` but not by `===`. A 401 therefore counts for the same object or
 * for a different password, but not for a second save of the same text.
 */
interface Sent {
  password: string;
}

/** By a change that arrived, or because the member has taken too long. */
const isUsedUp = (error: unknown) => [401, 403, 404].some((status) => hasStatus(error, status));

/** A used-up recovery proves a change only to its own repetition, or that another password may be in force. */
const isRefusedAsSecond = (error: unknown, first: Sent, second: Sent) =>
  first.password === second.password
    ? getErrorCode(error) === RecoveryErrorCode.PASSWORD_REUSED || (isUsedUp(error) && first === second)
    : isUsedUp(error);

export function useNewPassword(onChanged: () => void) {
  const { accountRecoveryService, content, logger, metrics, state } = useAuthContextOnly();
  const { brandCode, username, webGuid } = state.forgotUsernamePassword.memberInfo;
  const { addError, clearAlerts } = usePageAlert();
  // Created once and kept across renders; a new repeater each time would know nothing of the
  // attempts before it.
  const [repeater] = useState(() => createRepeater(isRefusedAsSecond));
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
      const inForce = await repeater.run({ password }, () =>
        accountRecoveryService.resetPassword({ brandCode, confirmPassword, newPassword: password, webGuid }),
      );
      // The attempt in force can be an earlier one: if A was sent and then B, a result holding A
      // means that B did not take effect. The member is told so and stays on this step.
      if (inForce.password !== password) return addError(labels.resetEarlier);
      onChanged();
    } catch (error) {
      logger.warn('Could not reset the password', { error });
      // A used-up recovery (401, 403 or 404) counts as unsettled if the repeater still has any
      // open attempt, because that attempt may have changed the password.
      const isUnsettled = error instanceof UnsettledWriteError || (isUsedUp(error) && repeater.isUnsettled(() => true));
      if (isUnsettled) return addError(labels.resetUnsettled);
      const isReused = getErrorCode(error) === RecoveryErrorCode.PASSWORD_REUSED;
      addError({ title: labels.resetError.title, body: isReused ? labels.reusedPassword : labels.resetError.body });
    }
    return undefined;
  }

  return {
    form,
    isSaving: form.formState.isSubmitting,
    labels,
    onSavePress() {
      // A password's error shows once the cursor has left it.
      Keyboard.dismiss();
      // `save` runs when the rules accept the values. Its promise is awaited by the form, which
      // keeps `isSaving` true until the attempt has ended.
      void form.handleSubmit(save)();
    },
    username,
  };
}
