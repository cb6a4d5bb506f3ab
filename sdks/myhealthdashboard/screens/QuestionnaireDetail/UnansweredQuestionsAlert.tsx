/*
 * Tells the member what still stands in the way of submitting. It follows the form by itself, so
 * the count goes down with each answer and the alert vanishes once the form is valid. When to show
 * it is up to the footer; the link calls back to the parent, which knows where the questions are.
 */
import { type Control, useFormState } from 'react-hook-form';
import { View, type ViewProps } from 'react-native';

import { formatLabel, pluralize } from '@core/format';
import { InlineAlert, Link, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { FormValues } from '../../utils/questionnaireForm';
import { useWatchAnsweredQuestions } from './useWatchAnsweredQuestions';

interface UnansweredQuestionsAlertProps extends Pick<ViewProps, 'onLayout'> {
  control: Control<FormValues>;
  hasNoAnswers?: boolean;
  onScrollToFirstUnanswered: () => void;
}

export function UnansweredQuestionsAlert({
  control,
  hasNoAnswers = false,
  onLayout,
  onScrollToFirstUnanswered,
}: UnansweredQuestionsAlertProps) {
  const { content, styles } = useMyHealthDashboardContext('unansweredQuestionsAlert');
  const { answeredQuestions, totalQuestions } = useWatchAnsweredQuestions({ control });
  const { isValid } = useFormState({ control });
  // Can be 0 while the form is invalid, for instance when each question has an answer but one of
  // them is faulty. The heading with the number is then left out, and the description and the link
  // remain. With 7 of 10 answered it says 3.
  const count = totalQuestions - answeredQuestions;

  // Checked before the validity, so that an attempt without a single answer gets its own short
  // message, without a number or a link.
  if (hasNoAnswers) {
    return (
      <InlineAlert networkRelated={false} type="error">
        <Text bodySmall>{content.unansweredQuestion}</Text>
      </InlineAlert>
    );
  }
  if (isValid) return null;
  return (
    <View onLayout={onLayout} style={styles.container}>
      <InlineAlert accessibleChildren networkRelated={false} styles={styles.unansweredAlert} type="error">
        {count > 0 && (
          <Text h5 role="heading">
            {formatLabel(content.unansweredQuestions, {
              count,
              questions: pluralize(count, content.question, content.questions),
            })}
          </Text>
        )}
        <Text bodySmall>{content.unansweredQuestionsDescription}</Text>
        <Link label={content.viewUnanswered} onPress={onScrollToFirstUnanswered} styles={styles.unansweredLink} />
      </InlineAlert>
    </View>
  );
}
