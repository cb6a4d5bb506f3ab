import { useEffect, useState } from 'react';
import { type FieldValues, useForm, type UseFormProps } from 'react-hook-form';

import type { FormStep, LongForm } from './LongForm';

/** `useForm` for a step that begins with what was given in it before, and else with the `defaultValues`. */
export function useStepForm<TValues extends FieldValues, TContext, TOutput>(
  step: FormStep<TValues>,
  form: LongForm,
  { defaultValues, ...options }: UseFormProps<TValues, TContext, TOutput>,
) {
  const [held] = useState(() => step.read(form));
  const fields = useForm({ ...options, ...(held ? { values: held } : { defaultValues }) });
  const { getValues, subscribe } = fields;

  useEffect(
    () =>
      subscribe({
        callback({ isDirty }) {
          // Untouched defaults may be others by the next time.
          if (!isDirty && !step.read(form)) return;
          step.hold(form, getValues());
          form.hasAnswers.next(true);
        },
        formState: { isDirty: true, values: true },
      }),
    [form, getValues, step, subscribe],
  );
  return fields;
}
