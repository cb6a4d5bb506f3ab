import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { ProviderFinder } from '@core/models';
import {
  Button,
  CheckBox,
  EmptyState,
  Field,
  InlineAlert,
  Input,
  InputScroll,
  Link,
  StarRating,
  Text,
  UnsavedChanges,
} from '@ui';

import { RepresentativeNotice } from '../../components/RepresentativeNotice/RepresentativeNotice';
import type { ReviewQuestion } from '../../services/wire';
import { RecommendedButtons } from './RecommendedButtons';
import { MAX_COMMENT_LENGTH, useAddReview } from './useAddReview';

const { QuestionType } = ProviderFinder;

/** Asks for a review of a provider whom the member has visited. */
export function AddReview() {
  const review = useAddReview();
  const { answers, content, styles, testId, updateAnswer } = review;
  if (!review.canReview) return <EmptyState body={content.notAllowed.body} title={content.notAllowed.title} />;
  if (review.isSent) {
    return (
      <EmptyState body={content.sent.body} title={content.sent.title}>
        <Button onPress={review.onDonePress} testID={testId`done`} title={content.done} />
      </EmptyState>
    );
  }

  function renderAnswer(question: ReviewQuestion) {
    const value = answers[question.questionNumber]?.value;
    const testID = testId(`question.${question.questionNumber}`);
    if (question.questionType === QuestionType.STAR_RATING) {
      return (
        <StarRating
          onChange={(stars) => updateAnswer(question, stars)}
          rating={typeof value === 'number' ? value : 0}
          size={28}
          style={{ icon: styles.star }}
          testID={testID}
        />
      );
    }
    if (question.questionType === QuestionType.BOOLEAN_RECOMMENDED) {
      return (
        <RecommendedButtons
          accessibilityLabel={question.questionText}
          onRecommendedChange={(recommended) => updateAnswer(question, recommended)}
          recommended={typeof value === 'boolean' ? value : null}
        />
      );
    }
    const text = typeof value === 'string' ? value : '';
    return (
      <>
        <Input
          maxLength={MAX_COMMENT_LENGTH}
          multiline
          onChangeText={(comment) => updateAnswer(question, comment)}
          style={styles.comment}
          testID={testID}
          value={text}
        />
        <Text caption style={styles.charactersLeft}>
          {formatLabel(content.charactersLeft, { count: MAX_COMMENT_LENGTH - text.length })}
        </Text>
      </>
    );
  }

  return (
    <InputScroll>
      <UnsavedChanges when={review.isUnsent} />
      <Text h3 role="heading" style={styles.providerName}>
        {review.providerName}
      </Text>
      {review.questions.map((question) => (
        <Field key={question.questionNumber} label={question.questionText} required={question.isRequired}>
          {renderAnswer(question)}
        </Field>
      ))}
      {review.mustAcceptTerms && (
        <View style={styles.terms}>
          <Field label={content.acceptTerms} reverse type="checkbox">
            <CheckBox
              checked={review.hasAcceptedTerms}
              onPress={() => review.setHasAcceptedTerms(!review.hasAcceptedTerms)}
              testID={testId`terms`}
            />
          </Field>
          <Link label={content.viewTerms} onPress={review.onTermsPress} testID={testId`viewTerms`} />
        </View>
      )}
      {review.failure && <InlineAlert type="error">{content[review.failure]}</InlineAlert>}
      <RepresentativeNotice />
      <Button
        disabled={!review.canSend}
        loading={review.isSending}
        onPress={review.onSendPress}
        testID={testId`send`}
        title={content.send}
      />
    </InputScroll>
  );
}
