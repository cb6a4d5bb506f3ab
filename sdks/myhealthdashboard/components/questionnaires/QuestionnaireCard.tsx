import { StyleSheet, View } from 'react-native';

import { Engagement } from '@core/models';
import { Button, Card, Text } from '@ui';

import type { QuestionnaireSummary } from '../../services/questionnaires/types';
import { getDynamicContent } from '../../utils/getDynamicContent';
import { cardLookOf } from './cardLook';
import { QuestionnaireCompletionsDrawer } from './QuestionnaireCompletionsDrawer';
import { useQuestionnaireCard } from './useQuestionnaireCard';

export function QuestionnaireCard({ questionnaire }: { questionnaire: QuestionnaireSummary }) {
  const { completedDates = [], completionStatus, id } = questionnaire;
  const card = useQuestionnaireCard(questionnaire);
  const { content, styles } = card;
  const { illustration, ...background } = cardLookOf(id);
  const look = { compact: true, small: true, styles: styles.button, transparent: true };

  return (
    <>
      <Card noPadding styles={styles.card}>
        <View style={[StyleSheet.absoluteFill, { backgroundColor: background.backgroundColor }]}>
          <View style={background}>{card.getIllustration(illustration)}</View>
        </View>
        <View style={styles.innerContainer}>
          <Text h3 role="heading" style={styles.title}>
            {getDynamicContent(questionnaire, 'introHeadline')}
          </Text>
          <Text style={styles.description}>{getDynamicContent(questionnaire, 'introParagraph')}</Text>
          {completionStatus !== Engagement.QuestionnaireCompletionStatus.UNKNOWN && (
            <>
              <Button
                {...look}
                accessibilityLabel={content.takeAssessmentAccessibilityLabel[completionStatus]}
                loading={card.isOpening}
                onPress={card.onQuestionnairePress}
                title={content.takeAssessment[completionStatus]}
              />
              {card.showViewRecommendationsButton && (
                <Button
                  {...look}
                  accessibilityLabel={content.viewRecommendationsAccessibilityText}
                  onPress={card.onRecommendationsPress}
                  title={content.viewRecommendations}
                />
              )}
              {completedDates.length > 0 && (
                <Button
                  {...look}
                  accessibilityLabel={content.viewCompletedAccessbilityText}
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
