/*
 * Supplies the category list with its data and actions. On focus it resets the questionnaire state
 * and loads anew, then derives the categories from the top-level group questions. The
 * questionnaire view model is shared with other screens, so its state is used only while it holds
 * this questionnaire's id. A questionnaire that turns out to have no groups is replaced by its
 * question pages.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { EngagementRoutes } from '../../contract';
import { useEngagementSdk, useNavFocusEffect } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { fillTag } from '../config/fillTag';
import { useConfigReload, useQuestionnaireConfig } from '../config/useQuestionnaireConfig';
import { isGroupQuestion } from '../engine/questions';
import { getInitialState } from '../engine/state';
import { CategoryStatus, type QuestionnaireCategory, type QuestionRecord } from '../records';
import { useDigitalQuestionnaire } from '../useDigitalQuestionnaire';

export interface CategoryParams {
  isRx?: boolean;
  questionnaireId: string;
}

const WHOLE = { cookedQuestionnaire: true, questionnaire: true };

export function useCategories({ isRx, questionnaireId }: CategoryParams) {
  const config = useQuestionnaireConfig(questionnaireId);
  const reloadConfig = useConfigReload(questionnaireId);
  const { state, viewModel } = useDigitalQuestionnaire();
  const [navigation] = useViewModel('questionNavigation');
  const { navigateReplace } = useEngagementSdk();
  const tags = config?.categoryFeatures?.analytics;

  // Each visit asks anew: a category has been saved since.
  const load = useCallback(() => {
    // Without a configuration there is no initial state to reset to. The callback depends on
    // config, so a new one exists as soon as the configuration arrives.
    if (!config) return;
    // The reset comes before the request, so that answers and errors from an earlier visit don't
    // mix with the new load.
    viewModel.resetQuestionnaireWithInitialState(getInitialState(config));
    void viewModel.loadQuestionnaire(questionnaireId, isRx, WHOLE, true);
  }, [config, isRx, questionnaireId, viewModel]);
  useNavFocusEffect(load);

  const pageTag = tags?.state?.page;
  useNavFocusEffect(useCallback(() => viewModel.trackAnalyticsState(pageTag), [pageTag, viewModel]));

  // The code doubles as list key and test id, so a group without one falls back to its linkId. The
  // status is worked out by the view model, not read from the record.
  const toCategory = ({ code = [], imageUrl = '', linkId, text = '' }: QuestionRecord): QuestionnaireCategory => ({
    categoryName: text,
    code: code[0]?.code ?? linkId,
    imageUrl,
    linkId,
    status: viewModel.getCategoryStatus({ linkId }),
    text,
  });
  // While the view model still holds another questionnaire, the list stays empty and the screen
  // counts as loading, so foreign categories are never shown.
  const isOwn = viewModel.holds(questionnaireId);
  const categories = isOwn ? (state.questionnaire.item ?? []).filter(isGroupQuestion).map(toCategory) : [];

  // The configuration may expect categories that the questionnaire does not have.
  const isUndivided = isOwn && state.load.loaded && !state.load.showError && categories.length === 0;
  // As an effect event it reads the latest parameters without being a dependency, so a change in
  // them doesn't navigate a second time.
  const openPages = useEffectEvent(() =>
    navigateReplace({
      params: { index: 0, isRx, questionnaireId, screen: 1 },
      routeName: EngagementRoutes.DIGITAL_QUESTIONNAIRE,
    }),
  );
  const isFocused = useIsFocused();
  // Only the focused screen may navigate; otherwise one lying under another could replace the
  // route the member is on. Replacing also keeps this empty screen out of the way back.
  useEffect(() => {
    if (isUndivided && isFocused) openPages();
  }, [isFocused, isUndivided]);

  // The length check in isComplete matters because every() is true for an empty array, which would
  // offer submission before anything has loaded. The load action is the configuration's own reload
  // when that is what failed.
  return {
    categories,
    hasFailed: reloadConfig !== undefined || (isOwn && state.load.showError),
    isComplete: categories.length > 0 && categories.every(({ status }) => status === CategoryStatus.COMPLETED),
    isLoading: !isOwn || !state.load.loaded || isUndivided,
    isSending: state.loading,
    load: reloadConfig ?? load,
    onCategoryPress(category: QuestionnaireCategory) {
      viewModel.trackAnalyticsAction(fillTag(tags?.action?.category, tags?.action?.replacingKeyword, category.text));
      // Resets the state for a single category before the question screen opens, which gets the
      // chosen category in its parameters.
      viewModel.resetQuestionnaireForCategory();
      navigation.navigate(EngagementRoutes.DIGITAL_QUESTIONNAIRE, {
        params: { category, index: 0, isRx, questionnaireId, screen: 1 },
      });
    },
    onSubmitPress() {
      viewModel.trackAnalyticsAction(config?.digitalQuestionnaireFeatures?.analytics?.action?.submitButton);
      // Runs only on success, so the member stays here after a failure and sees the error through
      // submitHasFailed.
      const onSuccess = () => {
        viewModel.trackAnalyticsAction(config?.digitalQuestionnaireFeatures?.analytics?.action?.submitSuccess);
        navigation.navigateToSummary(questionnaireId);
      };
      void viewModel.submitAnswer(questionnaireId, isRx, onSuccess, () => {});
    },
    submitHasFailed: state.submit.showError,
  };
}
