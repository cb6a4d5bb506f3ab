/*
 * Shows what a completed questionnaire recommends: one accordion per assessment, each with rows of
 * action plans, programs and articles. The route gives the questionnaire and may name another
 * member. The answer first decides between two screens, since a request to take or retake the
 * questionnaire replaces the recommendations entirely. The rows receive only ids, apart from the
 * dental articles, and find the matching content themselves.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { getMbrUid } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Accordion, Button, ScrollView, Text } from '@ui';

import { type MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { RecommendedActionPlans } from './RecommendedActionPlans';
import { RecommendedArticles } from './RecommendedArticles';
import { RecommendedPrograms } from './RecommendedPrograms';

/**
 * Multiplied by the theme's scale below, so a scale of 1.5 reserves 300 for a row.
 */
const ROW_HEIGHT = 200;

export function QuestionnaireRecommendations() {
  const { content, navigation, questionnaireService, state, styles, theme } =
    useMyHealthDashboardContext('questionnaireRecomendations');
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.QUESTIONNAIRE_RECOMMENDATIONS>>();
  // The member of the current context is used only when the route has no memberUid. A null there
  // would not trigger the default.
  const { memberUid = getMbrUid(state.memberContext), questionnaireId } = params;
  const [readRecommendations] = useAsyncResource(questionnaireService.getQuestionnaireRecommendations, {
    memberUid,
    questionnaireId,
  });
  const { assessments = [], retakeQuestionnaire, takeAssessment } = readRecommendations();

  // If both flags are set, the retake text wins. The button is the same in both cases and leads to
  // the landing screen of the same questionnaire.
  if (retakeQuestionnaire || takeAssessment) {
    return (
      <ScrollView>
        <Text style={styles.noRecommendationsText}>{retakeQuestionnaire ? content.retake : content.take}</Text>
        <Button
          onPress={() => navigation.navigate(Screen.QUESTIONNAIRE_LANDING, { questionnaireId })}
          title={content.takeButton}
        />
      </ScrollView>
    );
  }
  // Programs and articles load data of their own, so each has its own error boundary and a failure
  // in one leaves the other rows standing. The action plans come from the app's content and need
  // none.
  return (
    <ScrollView>
      <Text h2 role="heading" style={styles.title}>
        {content.title}
      </Text>
      {assessments.length === 0 && <Text style={styles.noRecommendationsText}>{content.noRecommendations}</Text>}
      {assessments.map(({ description, id, recommendations }, index) => (
        <Accordion expanded={index === 0} fullWidth key={id} label={description}>
          <RecommendedActionPlans actionPlanIds={recommendations.actionPlans} questionnaireId={questionnaireId} />
          <theme.errorBoundary.inline expectedHeight={ROW_HEIGHT * theme.scale}>
            <RecommendedPrograms programIds={recommendations.programs} questionnaireId={questionnaireId} />
          </theme.errorBoundary.inline>
          <theme.errorBoundary.inline expectedHeight={ROW_HEIGHT * theme.scale}>
            <RecommendedArticles
              articleIds={recommendations.articles}
              dentalArticles={recommendations.dentalArticles}
              questionnaireId={questionnaireId}
            />
          </theme.errorBoundary.inline>
        </Accordion>
      ))}
    </ScrollView>
  );
}
