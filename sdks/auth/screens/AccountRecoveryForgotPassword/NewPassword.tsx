/*
 * Draws the form for choosing a new password, while `useNewPassword` holds the form state and does
 * the saving. `onChanged` goes straight to that hook, which calls it once the typed password is in
 * force.
 */
import type { Ref } from 'react';
import { FormProvider } from 'react-hook-form';
import type { HostInstance } from 'react-native';

import { formatLabel } from '@core/format';
import { Button } from '@ui';

import { FormScreen } from '../../components/FormScreen';
import { PasswordFields } from '../../components/Password/PasswordFields';
import { useNewPassword } from './useNewPassword';

interface NewPasswordProps {
  /**
   * Left out when this step is the first one shown, since the heading then needs no focus.
   */
  headingRef?: Ref<HostInstance>;
  onChanged: () => void;
}

export function NewPassword({ headingRef, onChanged }: NewPasswordProps) {
  const { form, isSaving, labels, onSavePress, username } = useNewPassword(onChanged);

  // The password fields are not handed the form; `FormProvider` puts it in context for what is
  // rendered inside.
  return (
    <FormScreen
      footer={
        <Button
          loading={isSaving}
          onPress={onSavePress}
          testID="auth.accountRecovery.savePassword"
          title={labels.saveButton}
        />
      }
      headingRef={headingRef}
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
