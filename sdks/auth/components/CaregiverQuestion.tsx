/*
 * Draws one question of the caregiver flow: the member's name, a set of choices, a link to the
 * terms and the two buttons. It holds no state of its own. The answer comes in as a prop, a choice
 * goes out through `onAnswer`, and the parent must pass it back for the radio to show it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { Button, Radio, Text } from '@ui';

import { useAuthContextOnly } from '../AuthContext';
import { FormLink } from './FormLink';
import { FormScreen } from './FormScreen';

interface CaregiverQuestionProps<Answer> {
  /**
   * `undefined` alone means unanswered, so `false`, `0` or an empty string is a valid answer.
   */
  answer: Answer | undefined;
  children: ReactNode;
  choices: { label: string; value: Answer }[];
  isSubmitting?: boolean;
  labels: { description: string; heading: string; question: string; subheader: string };
  memberName: string;
  onAnswer: (answer: Answer) => void;
  onCancelPress: () => void;
  onContinuePress: () => void;
  /**
   * Sent to the metrics when the terms are opened, so each question can report under its own tag.
   */
  termsTag: string;
  testID: string;
}

/** Asks someone how they stand to the member whose account they want to manage. */
export function CaregiverQuestion<Answer>(props: CaregiverQuestionProps<Answer>) {
  const { content, metrics, navigationHandler, styles: sheets } = useAuthContextOnly();
  const { answer, isSubmitting, labels, testID } = props;
  // `continue` is a reserved word and can't name a variable, hence `next`.
  const { cancel, continue: next, member, termsOfUse } = content.caregiver.common;
  const styles = sheets.caregiver;

  function onTermsOfUsePress() {
    metrics.trackAction(props.termsTag);
    navigationHandler.linkTo({ action: AppUrl.ABOUT_TERMS, backToPrevious: true });
  }

  // Continue waits for an answer, while Cancel works without one. During a submit Cancel and the
  // choices are locked, so the answer on screen stays the one being sent.
  const footer = (
    <>
      <Button
        disabled={answer === undefined}
        loading={isSubmitting}
        onPress={props.onContinuePress}
        testID={`${testID}.continue`}
        title={next}
      />
      <Button
        disabled={isSubmitting}
        inverted
        onPress={props.onCancelPress}
        testID={`${testID}.cancel`}
        title={cancel}
      />
    </>
  );

  return (
    <FormScreen footer={footer} heading={labels.heading} subheader={labels.subheader} testID={testID}>
      <View style={styles.member}>
        <Text bodySmall style={styles.label}>
          {member}
        </Text>
        <Text h3>{props.memberName}</Text>
      </View>
      <Text h5>{labels.question}</Text>
      <Radio
        accessibilityLabel={labels.question}
        disabled={isSubmitting}
        items={props.choices}
        onValueChange={props.onAnswer}
        value={answer}
      />
      <Text bodySmall style={styles.description}>
        {labels.description}
      </Text>
      <FormLink label={termsOfUse} onPress={onTermsOfUsePress} />
      {props.children}
    </FormScreen>
  );
}
