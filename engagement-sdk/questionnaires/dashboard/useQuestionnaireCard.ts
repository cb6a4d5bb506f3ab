import { formatLabel } from '@core/format';
import { Engagement } from '@core/models';

import { EngagementRoutes } from '../../contract';
import { useContent, useEngagementSdk } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { TAVRIN_ANALYTICS } from '../../tags';
import { useQuestionnaireConfig } from '../config/useQuestionnaireConfig';
import { getQuestionnaireImage } from '../pictures';
import type { EligibleQuestionnaire } from './QuestionnaireDashboardViewModel';

const { COMPLETED, INPROGRESS } = Engagement.QuestionnaireCompletionStatus;

/** What a questionnaire's card says, and what its buttons open. */
export function useQuestionnaireCard({ completedDates = [], completionStatus, id, name }: EligibleQuestionnaire) {
  const { navigate, track } = useEngagementSdk();
  const [viewModel] = useViewModel('questionnaireDashboard');
  const { card: texts } = useContent().questionnaireScreens;
  const { dashboardFeatures, recommendationFeature } = useQuestionnaireConfig(id) ?? {};
  const tags = dashboardFeatures?.analytics?.action;
  const title = viewModel.getQuestionnaireDynamicContent('introHeadline', id)?.value ?? name;

  const button = (text: string, tag: string | undefined, open: () => void) => ({
    accessibilityText: formatLabel(texts.accessibilityText, { button: text, name: title }),
    onPress() {
      if (tag) track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, tag);
      open();
    },
    testId: `${text}|${id}`,
    text,
  });
  const opens = (route: EngagementRoutes) => () => navigate(route, { params: { questionnaireId: id } });
  const take = opens(EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW);

  function getTakeButton() {
    if (completionStatus === COMPLETED) return button(texts.retake, tags?.retakeButton, take);
    if (completionStatus === INPROGRESS) return button(texts.continue, tags?.continueButton, take);
    return button(texts.start, tags?.getStartedButton, take);
  }

  // The results tell what an earlier time came to.
  const hasResults = recommendationFeature !== undefined && completedDates.length > 0;
  return {
    content: viewModel.getQuestionnaireDynamicContent('introParagraph', id)?.value ?? '',
    image: getQuestionnaireImage(id),
    primaryButton: getTakeButton(),
    questionnaireId: id,
    secondaryButton: hasResults
      ? button(
          texts.viewRecommendations,
          tags?.viewRecommendationsButton,
          opens(EngagementRoutes.POST_ASSESSMENT_SUMMARY),
        )
      : undefined,
    thirdButton:
      hasResults && tags?.viewCompletedButton
        ? button(texts.viewCompleted, tags.viewCompletedButton, () => viewModel.showCompleted(id))
        : undefined,
    title,
  };
}
