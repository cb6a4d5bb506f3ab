/*
 * Renders the one-line and the multi-line text question. Both leave typing, checking and saving to
 * `useTextAnswer` and add only their looks. The one-line input also picks a keyboard and a
 * formatter by the question's validation type.
 */
import type { TextInputProps } from 'react-native';

import { Field, Input, Text } from '@ui';

import { useContent, useStyles } from '../../../core/hooks';
import { addHyphensToPhoneNumber, addHyphenToZip } from '../../engine/validation';
import { ValidationType } from '../../records';
import type { InputProps } from './types';
import { useTextAnswer } from './useTextAnswer';

/**
 * Capitals and corrections are switched off for email addresses, as either could change what was
 * typed. A type without an entry keeps the default keyboard.
 */
const KEYBOARDS: Partial<Record<string, TextInputProps>> = {
  [ValidationType.EMAIL]: { autoCapitalize: 'none', autoCorrect: false, keyboardType: 'email-address' },
  [ValidationType.PHONE]: { keyboardType: 'phone-pad' },
};

/**
 * These run on every change, so they have to cope with half-typed text and with text they have
 * already formatted.
 */
const FORMATS: Partial<Record<string, (text: string) => string>> = {
  [ValidationType.PHONE]: addHyphensToPhoneNumber,
  [ValidationType.ZIP]: addHyphenToZip,
};

export function DigitalQuestionnaireInputString(props: InputProps) {
  const { validationType = '' } = props.question;
  // Without a formatter for the type, undefined is passed and the hook falls back to leaving the
  // text as it is.
  const { errorMessage, inputProps } = useTextAnswer(props, FORMATS[validationType]);
  return (
    <Field errorMessage={errorMessage}>
      <Input {...inputProps} {...KEYBOARDS[validationType]} />
    </Field>
  );
}

export function DigitalQuestionnaireInputText(props: InputProps) {
  const { errorMessage, inputProps } = useTextAnswer(props);
  const { maxChar } = useContent().questionnaire.digitalQuestionnaireContent.inputUI;
  const { displayMaxCharLabel, inputTextArea } = useStyles().digitalQuestionnaireInput;
  // The line below the field states the limit itself, not how much is left. Without a limit, or
  // with 0, it is left out.
  const { maxLength } = props.question;
  return (
    <Field errorMessage={errorMessage}>
      <Input {...inputProps} clearButtonMode="always" multiline style={inputTextArea} />
      {maxLength ? (
        <Text accessibilityRole="none" style={displayMaxCharLabel}>
          {`${maxLength}${maxChar}`}
        </Text>
      ) : null}
    </Field>
  );
}
