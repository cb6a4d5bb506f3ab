/*
 * Shows one question as a list of radio items, with the sub-options of an option nested in its
 * item. The hook owns both chosen ids and the handlers, so this component keeps no state: a press
 * goes to the hook and comes back as a new value.
 */
import { View } from 'react-native';

import { Radio, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useQuestionAnswers } from './useQuestionAnswers';

export function OnlineMemberSubmittedClaimsQuestionAnswers() {
  const { styles } = useClaimsContext('submissionStep');
  const { error, nextButton, onAnswerSelection, onCancelPress, onSubOptionSelection, optionId, question, subOptionId } =
    useQuestionAnswers();

  // The visible label is made of elements, so the plain text for screen readers is put together
  // separately: "Lab" with the description "Blood tests" becomes "Lab. Blood tests".
  const items = question.options.map(({ description, id, label, subOptions }) => ({
    accessibilityLabel: description ? `${label}. ${description}` : label,
    children: subOptions && (
      <View style={styles.subOptions}>
        <Radio
          accessibilityLabel={label}
          items={subOptions.map((subOption) => ({ label: subOption.label, value: subOption.id }))}
          noLineBreak
          onValueChange={onSubOptionSelection}
          value={subOptionId}
        />
      </View>
    ),
    label: (
      <>
        <Text>{label}</Text>
        {description ? (
          <Text bodySmall style={styles.note}>
            {description}
          </Text>
        ) : null}
      </>
    ),
    value: id,
  }));

  return (
    <SubmissionStep
      buttons={[nextButton]}
      cancel={onCancelPress && { onPress: onCancelPress }}
      error={error}
      title={question.title}
    >
      <Radio accessibilityLabel={question.title} items={items} onValueChange={onAnswerSelection} value={optionId} />
    </SubmissionStep>
  );
}
