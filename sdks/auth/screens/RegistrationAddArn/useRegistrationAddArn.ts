/*
 * Holds the form state for adding a recovery number and sends the first code to it. Valid input
 * goes to useSendCode, marked as a new number, which also opens the next screen or shows the
 * failure.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';

import { digitsOf } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { ContactInfoSubType } from '@core/models';
import { useFormField } from '@ui/form';

import { useAuthContextOnly } from '../../AuthContext';
import { REGISTRATION_TAGS } from '../../tags';
import { phoneRule } from '../../utils/phoneRule';
import { useSendCode } from '../Registration/useSendCode';

/**
 * Serves both as the allowed values of the schema and as the order of the choices shown.
 */
const CHANNELS = [ContactInfoSubType.TEXT, ContactInfoSubType.VOICE] as const;

function registrationAddArnSchema(
  messages: Record<'communicationTypeRequired' | 'phoneNumberInvalid' | 'phoneNumberRequired', string>,
) {
  return z.object({
    communicationType: z.enum(CHANNELS, messages.communicationTypeRequired),
    phoneNumber: phoneRule(messages.phoneNumberRequired, messages.phoneNumberInvalid),
  });
}

export function useRegistrationAddArn() {
  const { content } = useAuthContextOnly();
  const { handleOneTimePassword } = useSendCode();
  const labels = content.register.addArn;
  // No channel is preselected, so the member must pick one before the form is valid.
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { phoneNumber: '' },
    mode: 'onChange',
    resolver: zodResolver(registrationAddArnSchema(labels.formErrors)),
  });
  const { error, onChange, value } = useFormField({ control, name: 'communicationType' });
  useAnalyticsOnFocus({ tag: REGISTRATION_TAGS.STATES.REGISTRATION_ADD_RECOVERY_NUMBER });

  // Formatting is stripped, so '(512) 555-0168' is sent as 5125550168. Returning the promise keeps
  // isSubmitting true until sending ends.
  const submit = handleSubmit(({ communicationType, phoneNumber }) =>
    handleOneTimePassword({ channel: communicationType, contactId: digitsOf(phoneNumber), isRecoveryNumber: true }),
  );

  return {
    channel: {
      choices: CHANNELS.map((value) => ({ label: content.twoFactorChallenge.channels[value], value })),
      error,
      onChange,
      value: CHANNELS.find((channel) => channel === value),
    },
    control,
    isSubmitting: formState.isSubmitting,
    labels,
    onSendPress: () => void submit(),
  };
}
