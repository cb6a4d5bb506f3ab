/*
 * Takes a decimal number as text and saves it as a number. The text is kept here while the member
 * types, because a number can't hold a half-typed "6.". Each change leaves a draft with the page,
 * and leaving the field drops that draft and saves the value itself.
 */
import { useState } from 'react';

import { Field, Input } from '@ui';

import { useContent } from '../../../core/hooks';
import { generateTestIdForInput } from '../../config/testIds';
import { directValidation, getInputErrorText } from '../../engine/validation';
import type { InputProps } from './types';
import { useSpokenLabel } from './useSpokenLabel';

/** "6." is on its way to "6.5". Some keyboards have a comma. */
const DRAFT = /^\d*[.,]?\d*$/;

const toNumber = (text: string): number | undefined => {
  const value = Number(text.replace(',', '.'));
  // Empty text needs its own check, as `Number('')` is 0 and would count as an answer. "6," gives
  // 6 and "6,5" gives 6.5, while a lone "." is not a number and gives undefined.
  return text === '' || Number.isNaN(value) ? undefined : value;
};

export function DigitalQuestionnaireInputDecimal({
  fetchAnswer,
  question,
  saveAnswer,
  setAccessibilityFocus,
  setDraft,
}: InputProps) {
  const { digitalQuestionnaireContent } = useContent().questionnaire;
  // Read once, when the field first appears. Later changes to the stored answer don't overwrite
  // what is being typed.
  const [first] = useState(() => fetchAnswer(question));
  const [text, setText] = useState(typeof first === 'number' ? String(first) : '');
  const value = toNumber(text);
  // Checked on each render against the parsed number, so the message follows every keystroke.
  const hasError = directValidation(value, question);

  return (
    <Field errorMessage={hasError ? getInputErrorText(digitalQuestionnaireContent, question) : ''}>
      <Input
        accessibilityLabel={useSpokenLabel(question)}
        keyboardType="numeric"
        maxLength={question.maxLength}
        onBlur={() => {
          // The draft is withdrawn first, since the save below replaces it.
          setDraft?.();
          setAccessibilityFocus?.(question.linkId);
          saveAnswer(value, question);
        }}
        onChangeText={(typed) => {
          // Text that does not match is refused and the field keeps what it had: after "6", typing
          // "6x" leaves "6". A minus sign is refused as well.
          const next = DRAFT.test(typed.trim()) ? typed.trim() : text;
          setText(next);
          // Uses `next`, because `text` still holds the value from before this change.
          setDraft?.(() => saveAnswer(toNumber(next), question));
        }}
        placeholder={question.placeHolder}
        testID={generateTestIdForInput(question, typeof first === 'number' ? String(first) : '')}
        value={text}
      />
    </Field>
  );
}
