import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useLocale } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useConfigReload, useQuestionnaireConfig } from '../config/useQuestionnaireConfig';
import { getInitialState } from '../engine/state';
import type { QuestionRecord } from '../records';
import { useDigitalQuestionnaire } from '../useDigitalQuestionnaire';
import type { PageParams } from './pageParams';

/** Keeps the category's name, which the header shows, in the language of the questions. */
function useCategoryName(category: PageParams['category'], questions: QuestionRecord[] = []): void {
  const navigation = useNavigation();
  const text = questions.find(({ linkId }) => linkId === category?.linkId)?.text;
  const rename = useEffectEvent((categoryName: string) => {
    if (category && category.categoryName !== categoryName)
      navigation.setParams({ category: { ...category, categoryName, text: categoryName } });
  });
  useEffect(() => {
    if (text) rename(text);
  }, [text]);
}

/** The first page loads the questionnaire for all of them, once its configuration is there. */
export function usePageLoad({ category, isContinued, isRx, questionnaireId }: PageParams) {
  const config = useQuestionnaireConfig(questionnaireId);
  const reloadConfig = useConfigReload(questionnaireId);
  const [dashboard] = useViewModel('questionnaireDashboard');
  const { state, viewModel } = useDigitalQuestionnaire();
  const features = config?.digitalQuestionnaireFeatures;
  const isOwn = viewModel.holds(questionnaireId, category);
  useCategoryName(category, isOwn ? state.questionnaire.item : undefined);

  function initialLoad(): void {
    // A category is entered from a questionnaire that is there, with answers on which its conditions may rest.
    const isHeld = category !== undefined && viewModel.state.questionnaire.id === questionnaireId;
    if (!isHeld) {
      viewModel.resetQuestionnaireWithInitialState(getInitialState(config));
      if (features?.viewModel?.resetViewModel?.ingress) viewModel.resetViewModel();
    }
    if (!features?.onDemandLoadQuestionnaire) return;
    const { resetCookedQuestionnaire = false, resetQuestionnaire = false } =
      features.viewModel?.loadQuestionnaire ?? {};
    void viewModel.loadQuestionnaire(
      questionnaireId,
      isRx,
      { cookedQuestionnaire: resetCookedQuestionnaire, questionnaire: resetQuestionnaire && !isHeld },
      features.viewModel?.saveAnswerFromQuestionnaire ?? false,
      category,
      features.questionnaire?.hideGroupQuestion,
    );
  }

  // Who comes back from another questionnaire finds this one again.
  const isEntered = useRef(isContinued);
  const enter = useEffectEvent(() => {
    // The texts around the questions come with the list of questionnaires.
    dashboard.loadOnce();
    const isLoaded = state.load.loaded && !state.load.showError;
    if (!isEntered.current || !isOwn || (viewModel.isOutdated && !isLoaded)) initialLoad();
    else if (viewModel.isOutdated)
      void viewModel.translate(questionnaireId, isRx, category, features?.questionnaire?.hideGroupQuestion);
    isEntered.current = true;
  });
  const hasConfig = config !== undefined;
  const isFocused = useIsFocused();
  const locale = useLocale();
  useEffect(() => {
    if (hasConfig && isFocused) enter();
  }, [hasConfig, isFocused, locale]);

  return {
    config,
    hasFailed: reloadConfig !== undefined || (isOwn && state.load.loaded && state.load.showError),
    isLoaded: hasConfig && isOwn && state.load.loaded && !state.load.showError,
    reload: reloadConfig ?? initialLoad,
  };
}
