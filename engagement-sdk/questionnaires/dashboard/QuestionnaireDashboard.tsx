import { ComponentLoadingIndicator } from '@components';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { ReloadAlert } from '../ReloadAlert';
import { CompletedAssessments } from './CompletedAssessments';
import { QuestionnaireCard } from './QuestionnaireCard';
import type { EligibleQuestionnaire } from './QuestionnaireDashboardViewModel';
import { useQuestionnaireCard } from './useQuestionnaireCard';

function IntroCard({ questionnaire }: { questionnaire: EligibleQuestionnaire }) {
  return <QuestionnaireCard {...useQuestionnaireCard(questionnaire)} />;
}

/** The dashboard's heading over the cards is there for as long as one of them is. */
function useHeading(cards: string[]): void {
  const [header] = useViewModel('manageMyHealthHeader');
  useEffect(() => {
    cards.forEach((id) => header.setHeaderVisibilityFor(id, true));
    return () => cards.forEach((id) => header.setHeaderVisibilityFor(id, false));
  }, [cards, header]);
}

/** A card for each questionnaire that the member may take. */
export function QuestionnaireDashboard() {
  const [viewModel, { loadEligibility, questionnaireList, showCardForQuestionnaire }] =
    useViewModel('questionnaireDashboard');
  const { clinicalContent: content } = useContent().questionnaire;
  const { questionnaire: styles } = useStyles();
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useNavFocusEffect(load);
  useHeading(showCardForQuestionnaire);

  const cards = questionnaireList.filter(({ id }) => showCardForQuestionnaire.includes(id));
  if (loadEligibility.loading && cards.length === 0) {
    return <ComponentLoadingIndicator isVisible loadingText={content.loading} />;
  }
  if (cards.length === 0 && !loadEligibility.showError) return null;
  return (
    <View style={styles.rootContainer}>
      {loadEligibility.showError ? <ReloadAlert onReload={load} text={content.defaultGet} /> : null}
      {cards.map((questionnaire) => (
        <IntroCard key={questionnaire.id} questionnaire={questionnaire} />
      ))}
      <CompletedAssessments />
    </View>
  );
}
