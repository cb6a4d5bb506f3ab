import { type Control, type FieldValues, useFormState } from 'react-hook-form';

import { InlineAlert } from '../components/Alert/InlineAlert';
import { useContent } from '../theming/ComponentsContext';

interface FormRefusalProps<T extends FieldValues> {
  control: Control<T, unknown, FieldValues>;
  /** Whether something is wrong that the form itself can't know. */
  isWrong?: boolean;
}

/** Stands above the button of a long form, whose errors may be out of sight when it is refused. It goes once all is corrected. */
export function FormRefusal<T extends FieldValues>({ control, isWrong = false }: FormRefusalProps<T>) {
  const { isSubmitted, isValid } = useFormState({ control });
  const { message } = useContent('formRefusal');
  if (!isSubmitted || (isValid && !isWrong)) return null;
  return (
    <InlineAlert networkRelated={false} type="error">
      {message}
    </InlineAlert>
  );
}
