/*
 * Renders one review as a card: date, star row, unfolding answers and free-text comment. The flat
 * list of answers is split by question type and by value type during render, so the star row, the
 * detail rows and the comment come from the same array. Two independent state flags drive the
 * rest: one unfolds the details, the other releases the full comment. Neither is stored outside
 * the card, so both start closed again after a remount.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { View } from 'react-native';

import { formatDate } from '@core/format';
import { Icon, ProviderFinder } from '@core/models';
import { Link, StarRating, Text, Touchable } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Review } from '../../services/types';
import type { ReviewAnswer, ReviewQuestion } from '../../services/wire';

const { QuestionType } = ProviderFinder;

/** A longer comment is cut, with a way to the rest. */
const SHORT_COMMENT = 160;

interface ReviewCardProps {
  questions: ReviewQuestion[];
  reviews: Review;
}

/** One member's review. Its answers unfold on a press. */
export function ReviewCard({ questions, reviews: { answers, reviewTimestamp } }: ReviewCardProps) {
  const { content, getIcon, styles, testId } = useProviderFinderContext('reviewCard');
  const [expanded, setExpanded] = useState(false);
  const [showFullComment, setShowFullComment] = useState(false);
  // Strings are left to the comment below, and unanswered questions are dropped. A thumbs-down is
  // the value false, so the test has to be on the type: a plain truthiness filter would lose every
  // "no".
  const details = answers.filter(({ value }) => typeof value !== 'string' && value !== undefined);
  const stars = answers.find(({ questionType }) => questionType === QuestionType.STAR_RATING)?.value;
  // The fallback to an empty string comes before String(), which would otherwise turn a missing
  // answer into the visible word "undefined".
  const comment = String(answers.find(({ questionType }) => questionType === QuestionType.TEXT_COMMENTS)?.value ?? '');
  // Compared with undefined rather than tested for truth, so a timestamp of 0 still yields a date.
  const date = reviewTimestamp === undefined ? '' : formatDate(DateTime.fromMillis(reviewTimestamp));
  // Puts the date into the accessible label, since the same action repeats from card to card.
  // Without a date the filter drops the empty part, and no dangling colon is left.
  const labelOf = (action: string) => [action, date].filter(Boolean).join(': ');
  // Once the full comment is asked for this stays false, so there is no way back to the short
  // form. A comment of exactly 160 characters is displayed whole; one of 161 is cut at 160 and
  // then back to the last whitespace, so that no half word precedes the ellipsis.
  const isCut = !showFullComment && comment.length > SHORT_COMMENT;

  // The type decides between stars and a thumb with yes or no; a value that is not a rating is
  // read as a boolean.
  function renderDetail({ questionNumber, questionType, value }: ReviewAnswer) {
    // Undefined when the questions have not arrived or lack this number; the label then falls back
    // to a general text for the type.
    const question = questions.find((one) => one.questionNumber === questionNumber)?.questionText;
    const isRating = questionType === QuestionType.STAR_RATING;
    return (
      <View key={questionNumber} style={styles.detailRow}>
        <Text bodySmall style={styles.detailLabel}>
          {question ?? (isRating ? content.rating : content.recommended)}
        </Text>
        {isRating ? (
          <StarRating rating={Number(value)} style={{ icon: styles.ratingIconColor }} />
        ) : (
          <View accessible style={styles.detailValue}>
            {getIcon(value ? Icon.THUMB_UP_FILLED : Icon.THUMB_DOWN_FILLED, { style: styles.thumbIcon })}
            <Text bodySmall>{value ? content.yes : content.no}</Text>
          </View>
        )}
      </View>
    );
  }

  return (
    <View style={styles.container} testID={testId`review`}>
      {date ? (
        <Text caption style={styles.reviewDate}>
          {date}
        </Text>
      ) : null}
      {details.length > 0 && (
        <Touchable
          aria-expanded={expanded}
          aria-label={labelOf(content.allAnswers)}
          onPress={() => setExpanded(!expanded)}
          style={styles.headerRow}
          testID={testId`expand`}
        >
          {typeof stars === 'number' ? (
            <StarRating rating={stars} style={{ icon: styles.ratingIconColor }} />
          ) : (
            <Text bodySmall>{content.allAnswers}</Text>
          )}
          {getIcon(Icon.ANGLE_DOWN, { style: [styles.expandIcon, expanded && styles.expandIconUp] })}
        </Touchable>
      )}
      {expanded && <View style={styles.expandedDetails}>{details.map(renderDetail)}</View>}
      {comment ? <Text>{isCut ? `${comment.slice(0, SHORT_COMMENT).replace(/\s+\S*$/, '')}…` : comment}</Text> : null}
      {isCut && (
        <Link
          accessibilityLabel={labelOf(content.more)}
          label={content.more}
          onPress={() => setShowFullComment(true)}
          role="button"
          small
          styles={styles.moreLink}
          testID={testId`more`}
        />
      )}
    </View>
  );
}
