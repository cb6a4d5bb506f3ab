import { FormProvider } from 'react-hook-form';

import { formatLabel } from '@core/format';
import { Button } from '@ui';

import { FormScreen } from '../../components/FormScreen';
import { PasswordFields } from '../../components/Password/PasswordFields';
import { useNewPassword } from './useNewPassword';

export function NewPassword({ onChanged }: { onChanged: () => void }) {
  const { form, isSaving, labels, onSavePress, username } = useNewPassword(onChanged);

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
