/*
 * Clears the attested answer once another answer changes, by comparing a JSON snapshot of the rest
 * at each change of the form's values.
 */
import { useEffect } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { getAnswerField } from '@core/utils';

import type { Answers } from './visibility';

const ATTESTED = getAnswerField('attested');

/** What a member has certified are the answers as they stood then. */
export function useCertification({ getValues, setValue, subscribe }: UseFormReturn<Answers>): void {
  useEffect(() => {
    // JSON.stringify leaves out a key that is undefined, so a change of the attested answer alone
    // gives the same text.
    const readRest = () => JSON.stringify({ ...getValues(), [ATTESTED]: undefined });
    let certified = readRest();
    return subscribe({
      callback() {
        const rest = readRest();
        if (rest !== certified && getValues(ATTESTED)) setValue(ATTESTED, false);
        certified = rest;
      },
      formState: { values: true },
    });
  }, [getValues, setValue, subscribe]);
}
