import { View } from 'react-native';

import { Field, InputScroll, Radio, Text, UnsavedChanges } from '@ui';

import { FeedbackTextInput } from './FeedbackTextInput';
import { useFreeTextSearchFeedback } from './useFreeTextSearchFeedback';

export function FreeTextSearchFeedback() {
  const { content, extraOffset, feedback, isUnsent, maxInputLength, radioItems, styles, updateFeedback } =
    useFreeTextSearchFeedback();

  return (
    <>
      <UnsavedChanges when={isUnsent} />
      <InputScroll extraScrollHeight={extraOffset}>
        <View style={styles.headerContainer}>
          <Text body role="heading" style={styles.header}>
            {content.feedbackSubTitle}
          </Text>
          <Text bodySmall style={styles.textSmall}>
            {content.feedbackDescription}
          </Text>
        </View>
        <Field label={content.feedbackquestion1} styles={styles.whiteField}>
          <Radio
            items={radioItems}
            onValueChange={(value) => updateFeedback('answer1', value)}
            value={feedback.answer1}
          />
        </Field>
        <Field label={content.feedbackquestion2} styles={styles.grayField}>
          <FeedbackTextInput
            feedbackText={feedback.answer2}
            maxInputLength={maxInputLength}
            onTextChange={(text) => updateFeedback('answer2', text)}
            placeholder={content.answerTextPlaceHolder}
            testID="betaVersionFeedback"
          />
        </Field>
        <Field label={content.feedbackquestion3} styles={styles.grayField}>
          <FeedbackTextInput
            feedbackText={feedback.answer3}
            maxInputLength={maxInputLength}
            onTextChange={(text) => updateFeedback('answer3', text)}
            placeholder={content.answerTextPlaceHolder}
            testID="suggestionFeedback"
          />
        </Field>
      </InputScroll>
    </>
  );
}
