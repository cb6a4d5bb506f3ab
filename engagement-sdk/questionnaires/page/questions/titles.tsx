import { type Ref } from 'react';
import { type HostInstance, type TextStyle, View } from 'react-native';

import { Text } from '@ui';

import { useContent, useStyles } from '../../../core/hooks';
import { generateTestIdForQuestionTitle } from '../../config/testIds';
import { isRequired } from '../../engine/questions';
import type { QuestionRecord } from '../../records';
import { useHighlightUnansweredRequiredQuestionUI } from './useHighlightUnansweredRequiredQuestionUI';

interface TitleProps {
  question: QuestionRecord;
  /** For the screen reader's focus. */
  ref?: Ref<HostInstance>;
}

function Title({ level, question, ref, style }: TitleProps & { level: 'h1' | 'h5'; style: TextStyle }) {
  const isMarked = useHighlightUnansweredRequiredQuestionUI({ question });
  const { requireAccessibilityLabel, unansweredAccessibilityLabel } =
    useContent().questionnaire.digitalQuestionnaireQuestionContent;
  const { alertIconImage, AlertIcon, rootContainer } = useStyles().digitalQuestionnaireQuestion;
  const label = [
    question.text,
    isRequired(question) && requireAccessibilityLabel,
    isMarked && unansweredAccessibilityLabel,
    ' ',
  ];
  return (
    <View style={rootContainer}>
      {isMarked ? <AlertIcon style={alertIconImage} /> : null}
      <Text
        accessibilityLabel={label.filter(Boolean).join('')}
        preset={level}
        ref={ref}
        role="heading"
        style={style}
        testID={generateTestIdForQuestionTitle(question)}
      >
        {question.text}
      </Text>
    </View>
  );
}

export const DigitalQuestionnaireQuestionTitle = (props: TitleProps) => (
  <Title {...props} level="h1" style={useStyles().digitalQuestionnaireQuestion.questionTitle} />
);

export const DigitalQuestionnaireSubQuestionTitle = (props: TitleProps) => (
  <Title {...props} level="h5" style={useStyles().digitalQuestionnaireQuestion.subQuestionTitle} />
);
