import { useEffect, useEffectEvent } from 'react';

import { useViewModel } from '../../core/useViewModel';
import { useQuestionnaireConfig } from '../config/useQuestionnaireConfig';
import { getInitialState } from '../engine/state';
import { useDigitalQuestionnaire } from '../useDigitalQuestionnaire';
import type { PageParams } from './pageParams';

/** The first page loads the questionnaire for all of them, once its configuration is there. */
export function usePageLoad({ category, isContinued, isRx, questionnaireId }: PageParams) {
  const config = useQuestionnaireConfig(questionnaireId);
  const [configViewModel, { config: configLoad, loading: isConfigLoading }] =
    useViewModel('questionnaireConfigViewModel');
  const { state, viewModel } = useDigitalQuestionnaire();
  const features = config?.digitalQuestionnaireFeatures;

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

  const enter = useEffectEvent(() => {
    if (!isContinued) initialLoad();
  });
  const hasConfig = config !== undefined;
  useEffect(() => {
    if (hasConfig) enter();
  }, [hasConfig]);

  const lacksConfig = configLoad.loaded && !isConfigLoading && !config;
  return {
    config,
    hasFailed: lacksConfig || (state.load.loaded && state.load.showError),
    isLoaded: hasConfig && state.load.loaded && !state.load.showError,
    reload() {
      if (!lacksConfig) return initialLoad();
      // The editors' table lacked an entry, and is kept. This reads it anew.
      configViewModel.services.questionnaireContentService.cache.content.clear();
      return void configViewModel.loadConfig();
    },
  };
}
