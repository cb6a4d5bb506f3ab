import { Field, Input, Text } from '@ui';

import { useContent, useStyles } from '../../../core/hooks';
import { addHyphensToPhoneNumber } from '../../engine/validation';
import { ValidationType } from '../../records';
import type { InputProps } from './types';
import { useTextAnswer } from './useTextAnswer';

export function DigitalQuestionnaireInputString(props: InputProps) {
  const isPhone = props.question.validationType === ValidationType.PHONE;
  const { errorMessage, inputProps } = useTextAnswer(props, isPhone ? addHyphensToPhoneNumber : undefined);
  return (
    <Field errorMessage={errorMessage}>
      <Input {...inputProps} keyboardType={isPhone ? 'phone-pad' : 'default'} />
    </Field>
  );
}

export function DigitalQuestionnaireInputText(props: InputProps) {
  const { errorMessage, inputProps } = useTextAnswer(props);
  const { maxChar } = useContent().questionnaire.digitalQuestionnaireContent.inputUI;
  const { displayMaxCharLabel, inputTextArea } = useStyles().digitalQuestionnaireInput;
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
