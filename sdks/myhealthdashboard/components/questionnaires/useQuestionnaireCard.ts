/*
 * Holds the state and the handlers of one questionnaire's card: where each button leads, whether
 * opening is under way and whether the completions drawer is visible.
 */
import { useState } from 'react';

import { useAction } from '@core/hooks';

import { Screen } from '../../contract';
import { useConsentCheck } from '../../hooks/useConsentCheck';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { QuestionnaireSummary } from '../../services/questionnaires/types';

export function useQuestionnaireCard({ completedDates = [], id, isRx }: QuestionnaireSummary) {
  const { content, navigation, styles } = useMyHealthDashboardContext('questionnaireCard');
  const [completionsDrawerVisible, setCompletionsDrawerVisible] = useState(false);
  const needsConsent = useConsentCheck();

  // The consent check is asynchronous, so the opening runs as an action whose loading flag the
  // button shows while it waits.
  const open = useAction(async () => {
    // A member who still needs to consent goes to the notice first, which also receives isRx; the
    // others go straight to the landing screen.
    if (await needsConsent(id)) navigation.navigate(Screen.QUESTIONNAIRE_NOTICE, { isRx, questionnaireId: id });
    else navigation.navigate(Screen.QUESTIONNAIRE_LANDING, { questionnaireId: id });
  });

  return {
    completionsDrawerVisible,
    content,
    isOpening: open.loading,
    onCompletionsDrawerClose: () => setCompletionsDrawerVisible(false),
    onQuestionnairePress: () => void open.run(),
    onRecommendationsPress: () => navigation.navigate(Screen.QUESTIONNAIRE_RECOMMENDATIONS, { questionnaireId: id }),
    onViewCompletedPress: () => setCompletionsDrawerVisible(true),
    // There are none before the first time.
    showViewRecommendationsButton: completedDates.length > 0,
    styles,
  };
}
