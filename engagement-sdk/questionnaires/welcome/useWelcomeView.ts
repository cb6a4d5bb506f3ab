import { useCallback, useState } from 'react';

import { getStringProp } from '@core/utils';

import { useNavFocusEffect, useNavigationParams } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useQuestionnaireConfig } from '../config/useQuestionnaireConfig';

export type ScreenProps = Parameters<typeof useNavigationParams>[0];

/** The questionnaire among those that the member may take. A short link names none, and means the first. */
function useQuestionnaire(requestedId?: string) {
  const [dashboard, { loadEligibility, questionnaireList }] = useViewModel('questionnaireDashboard');
  const load = useCallback(() => void dashboard.load(), [dashboard]);
  const loadOnce = useCallback(() => {
    if (!dashboard.state.loadEligibility.loaded || dashboard.state.questionnaireList.length === 0) load();
  }, [dashboard, load]);
  useNavFocusEffect(loadOnce);
  const questionnaire = requestedId ? questionnaireList.find(({ id }) => id === requestedId) : questionnaireList[0];
  return {
    dashboard,
    hasFailed: loadEligibility.showError && !questionnaire,
    isLoading: loadEligibility.loading && !questionnaire,
    load,
    questionnaire,
    questionnaireId: questionnaire?.id ?? requestedId ?? '',
  };
}

export function useWelcomeView(props: ScreenProps) {
  const { dashboard, questionnaireId, ...eligibility } = useQuestionnaire(
    getStringProp(useNavigationParams(props), 'questionnaireId'),
  );
  const config = useQuestionnaireConfig(questionnaireId);
  const features = config?.welcomeViewFeatures;
  const [viewModel, state] = useViewModel('questionnaireWelcome');
  const { isRx } = eligibility.questionnaire ?? {};
  const [openDrawer, setOpenDrawer] = useState<'failure' | 'optout'>();

  const pageTag = features?.analytics?.state?.page;
  const onFocus = useCallback(() => {
    viewModel.cleanViewModel();
    viewModel.trackAnalyticsState(pageTag);
    void viewModel.getNurseContent();
  }, [pageTag, viewModel]);
  useNavFocusEffect(onFocus);

  function openQuestions(): void {
    if (config?.categoryFeatures) viewModel.navigateToDigitalCategoryScreen(questionnaireId, isRx);
    else viewModel.navigateToDigitalQuestionnaireScreen(questionnaireId, isRx);
  }

  function onOptout(): void {
    setOpenDrawer(undefined);
    viewModel.trackAnalyticsAction(features?.analytics?.action?.optoutSubmit);
    const onSuccess = () => {
      dashboard.removeCardFromDashboard(questionnaireId);
      viewModel.navigateToDashboardScreen();
    };
    void viewModel.callOptout(questionnaireId, onSuccess, () => setOpenDrawer('failure'));
  }

  const textOf = (key?: string) =>
    key ? dashboard.getQuestionnaireDynamicContent(key, questionnaireId)?.value : undefined;

  return {
    ...eligibility,
    closeDrawer: () => setOpenDrawer(undefined),
    features,
    headline: textOf(features?.contentKey?.welcomeHeadline),
    onCancelOptout() {
      setOpenDrawer(undefined);
      viewModel.trackAnalyticsAction(features?.analytics?.action?.optoutCancel);
    },
    onDoNotShowPress() {
      viewModel.trackAnalyticsAction(features?.analytics?.action?.doNotShowButton);
      setOpenDrawer('optout');
    },
    onNurseLinePress: () => viewModel.trackAnalyticsAction(features?.analytics?.action?.nurseLineLink),
    onOptout,
    onStartPress() {
      viewModel.trackAnalyticsAction(features?.analytics?.action?.startButton);
      if (!config?.noticeFeatures) return openQuestions();
      return void viewModel.communicationPreference(
        (found, preference) =>
          found ? viewModel.navigateToADAGINAScreen(questionnaireId, isRx, preference) : openQuestions(),
        () => {},
      );
    },
    openDrawer,
    paragraph: textOf(features?.contentKey?.welcomeParagraph),
    questionnaireId,
    state,
    viewModel,
  };
}
