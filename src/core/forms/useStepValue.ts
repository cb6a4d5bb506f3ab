import { useState } from 'react';

import type { FormStep, LongForm } from './LongForm';

/** A state that a step finds again when it is entered anew. */
export function useStepValue<T>(step: FormStep<T>, form: LongForm, initial: T): [T, (value: T) => void] {
  const [shown, setShown] = useState(() => ({ form, value: step.read(form) ?? initial }));

  function setValue(value: T) {
    step.hold(form, value);
    setShown({ form, value });
  }
  return [shown.form === form ? shown.value : (step.read(form) ?? initial), setValue];
}
