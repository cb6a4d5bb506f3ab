/*
 * Picks the input component for a question by its type and passes all props on unchanged, so the
 * inputs share one contract.
 */
import type { ComponentType } from 'react';

import { QuestionType } from '../../records';
import { DigitalQuestionnaireInputChoice } from './DigitalQuestionnaireInputChoice';
import { DigitalQuestionnaireInputDate } from './DigitalQuestionnaireInputDate';
import { DigitalQuestionnaireInputDecimal } from './DigitalQuestionnaireInputDecimal';
import { DigitalQuestionnaireInputString, DigitalQuestionnaireInputText } from './textInputs';
import type { InputProps } from './types';

/**
 * A new question type needs an entry here to get an input. The lookup is by plain string and may
 * find nothing.
 */
const inputs: Partial<Record<string, ComponentType<InputProps>>> = {
  [QuestionType.CHOICE]: DigitalQuestionnaireInputChoice,
  [QuestionType.DATE]: DigitalQuestionnaireInputDate,
  [QuestionType.DECIMAL]: DigitalQuestionnaireInputDecimal,
  [QuestionType.STRING]: DigitalQuestionnaireInputString,
  [QuestionType.TEXT]: DigitalQuestionnaireInputText,
};

/** The input for a question's type. Groups have none. */
export function DigitalQuestionnaireInput(props: InputProps) {
  // Capitalised because JSX takes a lower-case name for a built-in element.
  const Input = inputs[props.question.type];
  return Input ? <Input {...props} /> : null;
}
