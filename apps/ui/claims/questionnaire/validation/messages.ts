/*
 * Merges the kit's form texts for the current language with the claims content, and derives the
 * message type from the result.
 */
import { useMicroAppContext } from '@microapps/runtime';
import { kitContent } from '@microapps/ui';
import { useMemo } from 'react';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';

/** Why an answer is refused, where the form itself doesn't say. */
export function useValidationMessages() {
  const { language } = useMicroAppContext();
  const { content } = useClaimsMicroappContext('questionnaireValidation');
  // The claims content is spread last, so it wins where both have a key.
  return useMemo(
    () => ({ ...kitContent[language === 'es' ? 'ES' : 'EN'].questionnaireForm, ...content }),
    [content, language],
  );
}

export type ValidationMessages = ReturnType<typeof useValidationMessages>;
