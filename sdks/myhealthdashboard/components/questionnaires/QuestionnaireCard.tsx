/*
 * Draws one questionnaire as a card with its texts, up to three buttons and a drawer of earlier
 * completions. The texts come from the questionnaire itself, while useQuestionnaireCard supplies
 * the button labels, the press handlers and the state of the drawer. The drawer stands beside the
 * card, not in it, and opens when the button for completed ones is pressed.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Engagement } from '@core/models';
import { Button, Card, Text, useHasLargeText } from '@ui';

import type { QuestionnaireSummary } from '../../services/questionnaires/types';
import { getDynamicContent } from '../../utils/getDynamicContent';
import { QuestionnaireBackground } from './QuestionnaireBackground';
import { QuestionnaireCompletionsDrawer } from './QuestionnaireCompletionsDrawer';
import { useQuestionnaireCard } from './useQuestionnaireCard';

/**
 * A status of UNKNOWN leaves only the texts: the care manager's entry in QuestionnairesModule
 * relies on this to have no buttons. The other statuses pick the title and the spoken label of the
 * first button.
 */
export function QuestionnaireCard({ questionnaire }: { questionnaire: QuestionnaireSummary }) {
  // Missing dates count as an empty list, so a questionnaire that was never finished gets no
  // button for completions.
  const { completedDates = [], completionStatus, id } = questionnaire;
  const card = useQuestionnaireCard(questionnaire);
  const { content, styles } = card;
  // The name goes into the spoken label of each button too, since the visible titles can be the
  // same on several cards.
  const name = getDynamicContent(questionnaire, 'introHeadline') ?? '';
  // Without the drawing beside it the text takes the whole width.
  const width = useHasLargeText() && styles.wholeWidth;
  // Shared by the three buttons and spread first, so that a prop written after it on a button
  // would win.
  const look = { compact: true, small: true, styles: styles.button, transparent: true };

  return (
    <>
      <Card noPadding styles={styles.card}>
        <QuestionnaireBackground questionnaireId={id} />
        <View style={styles.innerContainer}>
          <Text h3 role="heading" style={[styles.title, width]}>
            {name}
          </Text>
          <Text style={[styles.description, width]}>{getDynamicContent(questionnaire, 'introParagraph')}</Text>
          {completionStatus !== Engagement.QuestionnaireCompletionStatus.UNKNOWN && (
            <>
              <Button
                {...look}
                accessibilityLabel={formatLabel(content.takeAssessmentAccessibilityLabel[completionStatus], { name })}
                loading={card.isOpening}
                onPress={card.onQuestionnairePress}
                title={content.takeAssessment[completionStatus]}
              />
              {card.showViewRecommendationsButton && (
                <Button
                  {...look}
                  accessibilityLabel={formatLabel(content.viewRecommendationsAccessibilityText, { name })}
                  onPress={card.onRecommendationsPress}
                  title={content.viewRecommendations}
                />
              )}
              {completedDates.length > 0 && (
                <Button
                  {...look}
                  accessibilityLabel={formatLabel(content.viewCompletedAccessbilityText, { name })}
                  onPress={card.onViewCompletedPress}
                  title={content.viewCompleted}
                />
              )}
            </>
          )}
        </View>
      </Card>
      <QuestionnaireCompletionsDrawer
        onRequestClose={card.onCompletionsDrawerClose}
        questionnaireId={id}
        visible={card.completionsDrawerVisible}
      />
    </>
  );
}
