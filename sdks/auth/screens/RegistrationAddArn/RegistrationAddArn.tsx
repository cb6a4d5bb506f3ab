import { zodResolver } from '@hookform/resolvers/zod';
import { useController, useForm } from 'react-hook-form';
import { z } from 'zod';

import { digitsOf } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { ContactInfoSubType } from '@core/models';
import { Button, Field, Radio, Text, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { FormPhone, phoneRule } from '../../components/FormPhone';
import { FormScreen } from '../../components/FormScreen';
import { REGISTRATION_TAGS } from '../../tags';
import { useSendCode } from '../Registration/useSendCode';

const CHANNELS = [ContactInfoSubType.TEXT, ContactInfoSubType.VOICE] as const;

function registrationAddArnSchema(
  messages: Record<'communicationTypeRequired' | 'phoneNumberInvalid' | 'phoneNumberRequired', string>,
) {
  return z.object({
    communicationType: z.enum(CHANNELS, messages.communicationTypeRequired),
    phoneNumber: phoneRule(messages.phoneNumberRequired, messages.phoneNumberInvalid),
  });
}

/** Takes a new account recovery number, which a one-time password then confirms. */
export const RegistrationAddArn = withPageAlert(function RegistrationAddArn() {
  const { content, styles } = useAuthContextOnly();
  const { handleOneTimePassword } = useSendCode();
  const labels = content.register.addArn;
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { phoneNumber: '' },
    mode: 'onChange',
    resolver: zodResolver(registrationAddArnSchema(labels.formErrors)),
  });
  const { field, fieldState } = useController({ control, name: 'communicationType' });
  useAnalyticsOnFocus({ tag: REGISTRATION_TAGS.STATES.REGISTRATION_ADD_RECOVERY_NUMBER });

  const submit = handleSubmit(({ communicationType, phoneNumber }) =>
    handleOneTimePassword({ channel: communicationType, contactId: digitsOf(phoneNumber), isRecoveryNumber: true }),
  );

  return (
    <FormScreen
      footer={
        <Button
          loading={formState.isSubmitting}
          onPress={() => void submit()}
          testID="auth.addArn.send"
          title={labels.sendButton}
        />
      }
      heading={labels.heading}
      subheader={labels.subheader}
      testID="auth.addArn"
    >
      <FormPhone control={control} label={labels.phoneNumber} name="phoneNumber" testID="auth.addArn.phoneNumber" />
      <Field errorMessage={fieldState.error?.message} label={labels.communicationType} required>
        <Radio
          items={CHANNELS.map((value) => ({ label: content.twoFactorChallenge.channels[value], value }))}
          onValueChange={field.onChange}
          value={field.value}
        />
      </Field>
      <Text caption style={styles.twoFactorChallenge.disclaimer}>
        {content.twoFactorChallenge.textDisclaimer}
      </Text>
    </FormScreen>
  );
});
