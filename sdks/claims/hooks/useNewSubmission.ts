import { useLayoutEffect, useState } from 'react';

import { useClaimsContextOnly } from '../ClaimsContext';
import { newSubmission } from '../state';

/** Begins a claim when its first step opens. Gives what it begins with. */
export function useNewSubmission(isFirstStep: boolean) {
  const { setState } = useClaimsContextOnly();
  const [submission] = useState(newSubmission);
  useLayoutEffect(() => {
    if (isFirstStep) setState(submission);
  }, [isFirstStep, setState, submission]);
  return submission;
}
