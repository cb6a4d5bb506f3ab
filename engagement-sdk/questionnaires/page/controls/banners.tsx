/*
 * Renders two notices from the shared questionnaire state: when the answers were last saved, and
 * how many required questions are still open. Each returns nothing when it has nothing to tell.
 * The first only reads state, while the second also remembers whether the member has dismissed it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { PageAlert, Text } from '@ui';

import { useContent, useStyles } from '../../../core/hooks';
import { DIGITAL_QUESTIONNAIRE_TESTID, generateTestId } from '../../config/testIds';
import { findAllRequiredUnansweredQuestions } from '../../engine/unanswered';
import { useDigitalQuestionnaire } from '../../useDigitalQuestionnaire';

const { COMPONENT_TYPE, QUESTIONNAIRE } = DIGITAL_QUESTIONNAIRE_TESTID;

export function DigitalQuestionnaireLastSaveBanner() {
  const { lastSaveTime, questionnaire } = useDigitalQuestionnaire().state;
  const { lastSave } = useContent().questionnaire.digitalQuestionnaireLastSaveBannerContent;
  const styles = useStyles().digitalQuestionnaireLastSaveBanner;
  // Until a save has set a time there is nothing to show. The time arrives as finished text and is
  // only put after the label.
  if (!lastSaveTime) return null;
  return (
    <View style={styles.mainContainer}>
      <Text
        aria-live="polite"
        role="status"
        style={styles.lastSavedText}
        testID={generateTestId(QUESTIONNAIRE.QUESTIONNAIRE, COMPONENT_TYPE.LAST_SAVE, questionnaire.id ?? '')}
      >
        {`${lastSave} ${lastSaveTime}`}
      </Text>
    </View>
  );
}

/** Counts what keeps the member from submitting. Once dismissed it stays away until the marks go and come back. */
export function UnansweredRequiredQuestionsBanner() {
  const { displayedQuestions, feature, submitModel } = useDigitalQuestionnaire().state;
  // `${dynamicValue}` stands in plain quotes below, so it is literal text to look for in the title
  // and not an interpolation. The count takes its place.
  const { body, title } = useContent().questionnaire.bannerContent.unansweredRequiredQuestionsBanner;
  const isHighlighted = feature.highlightUnansweredRequiredQuestion;
  const [shown, setShown] = useState({ isHighlighted, isVisible: isHighlighted });
  // Setting state while rendering makes React render again at once, and the comparison keeps that
  // from looping. A dismissed banner holds true and false; when the marks go it becomes false and
  // false, and when they return true and true, so it shows again.
  if (shown.isHighlighted !== isHighlighted) setShown({ isHighlighted, isVisible: isHighlighted });

  let count = 0;
  // The callback runs for what the search reports, so the count follows the answers on each
  // render.
  if (isHighlighted) findAllRequiredUnansweredQuestions(submitModel, displayedQuestions, () => count++);
  if (!shown.isVisible || count === 0) return null;
  return (
    <PageAlert
      body={body}
      onDismiss={() => setShown({ isHighlighted, isVisible: false })}
      title={title.replace('${dynamicValue}', String(count))}
      type="error"
    />
  );
}
