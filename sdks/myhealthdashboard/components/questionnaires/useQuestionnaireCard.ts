import { useState } from 'react';

import { useAction } from '@core/hooks';
import { Profile } from '@core/models';

import { questionnairesConfig } from '../../constants';
import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { QuestionnaireSummary } from '../../services/questionnaires/types';

export function useQuestionnaireCard({ completedDates = [], id, isRx }: QuestionnaireSummary) {
  const { content, navigation, profileService, styles } = useMyHealthDashboardContext('questionnaireCard');
  const [completionsDrawerVisible, setCompletionsDrawerVisible] = useState(false);

  async function needsConsent(): Promise<boolean> {
    if (!questionnairesConfig[id]?.hasNotice) return false;
    const { preferences } = await profileService.getCommunicationPreferences();
    // It is "defaulted" until the member has said yes.
    return preferences.some(
      ({ defaulted, preference }) => defaulted && preference.type === Profile.PreferenceType.HEALTH_RISK_ASSESSMENT,
    );
  }

  const open = useAction(async () => {
    // The notice loads the preferences too, and offers another try where that fails.
    if (await needsConsent().catch(() => true)) {
      navigation.navigate(Screen.QUESTIONNAIRE_NOTICE, { isRx, questionnaireId: id });
    } else navigation.navigate(Screen.QUESTIONNAIRE_LANDING, { questionnaireId: id });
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
