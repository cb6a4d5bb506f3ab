/*
 * Binds one question to the react-hook-form context around it, so it must run below a form
 * provider, and returns the props that the inputs share.
 */
import { useController, useFormContext } from 'react-hook-form';

import { getAnswerField } from '@core/utils';

import type { Answers } from '../answers/visibility';
import type { NormalizedField } from '../model/types';

/** A field's answer. Once it has been called wrong, it is checked again with every change. */
export function useDynamicField(field: NormalizedField) {
  const { control, trigger } = useFormContext<Answers>();
  const name = getAnswerField(field.id);
  const { field: bound, fieldState } = useController({ control, name });
  return {
    errorMessage: fieldState.error?.message,
    onBlur: bound.onBlur,
    onChange(value: unknown) {
      bound.onChange(value);
      // Runs after the new value is stored, so that the check sees it. The outcome comes back
      // through fieldState.
      if (fieldState.error) void trigger(name);
    },
    value: bound.value,
  };
}

export interface FieldInputProps extends ReturnType<typeof useDynamicField> {
  field: NormalizedField;
  testId: string;
}
