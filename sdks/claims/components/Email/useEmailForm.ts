import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';

import { emailValidationSchema, type EmailErrors } from './emailValidationSchema';

export function useEmailForm(errors: EmailErrors, email: string, send: (addresses: string[]) => Promise<unknown>) {
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { email },
    mode: 'onChange',
    resolver: zodResolver(emailValidationSchema(errors)),
  });
  return {
    control,
    isSending: formState.isSubmitting,
    isValid: formState.isValid,
    onSendPress: () => void handleSubmit((values) => send(values.email))(),
  };
}
