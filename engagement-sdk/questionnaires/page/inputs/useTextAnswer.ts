/*
 * Holds the text and error state of a text question and returns the props for its input. Each
 * change is formatted, checked and left with the page as a draft; leaving the field drops the
 * draft and saves the text.
 */
import { useState } from 'react';

import { useContent } from '../../../core/hooks';
import { generateTestIdForInput } from '../../config/testIds';
import { directValidation, getInputErrorText } from '../../engine/validation';
import type { InputProps } from './types';
import { useSpokenLabel } from './useSpokenLabel';

/** The text being typed. It is handed over when the member leaves the field. */
export function useTextAnswer(
  { fetchAnswer, question, saveAnswer, setAccessibilityFocus, setDraft, showErrorLabel = false }: InputProps,
  format = (text: string) => text,
) {
  const { digitalQuestionnaireContent } = useContent().questionnaire;
  // Read once, so a later save does not replace the text under the member's cursor. The test ID
  // also keeps to this first answer.
  const [first] = useState(() => fetchAnswer(question));
  const [value, setValue] = useState(typeof first === 'string' ? first : '');
  const [hasError, setHasError] = useState(showErrorLabel);
  const accessibilityLabel = useSpokenLabel(question);

  return {
    errorMessage: hasError ? getInputErrorText(digitalQuestionnaireContent, question) : '',
    inputProps: {
      accessibilityLabel,
      maxLength: question.maxLength,
      onChangeText(typed: string) {
        // Formatting comes first, so the check, the field and the draft all work on the same text.
        // Spaces at the ends are cut only for saving, which lets the member type a space between
        // words.
        const next = format(typed);
        setHasError(directValidation(next, question));
        setValue(next);
        setDraft?.(() => saveAnswer(next.trim(), question));
      },
      onBlur() {
        // Withdraws the draft before the final text is saved in its place.
        setDraft?.();
        setAccessibilityFocus?.(question.linkId);
        saveAnswer(value.trim(), question);
      },
      placeholder: question.placeHolder,
      testID: generateTestIdForInput(question, typeof first === 'string' ? first : ''),
      value,
    },
  };
}
