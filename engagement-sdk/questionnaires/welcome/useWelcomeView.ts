/*
 * Gathers into one hook the texts, flags and handlers behind a questionnaire's welcome. The
 * route's questionnaire id is first matched against the dashboard's eligible list, and the id that
 * results picks the configuration, which in turn supplies the analytics tags, the content keys and
 * the kind of screen that the questions open on. Every later call, from the opt-out to the
 * navigation, uses that resolved id. The drawer is local state, while the rest comes from three
 * view models and the configuration hook.
 */
import { useCallback, useState } from 'react';

import { Engagement } from '@core/models';
import { getStringProp } from '@core/utils';

import { useNavFocusEffect, useNavigationParams } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { DigitalQuestionnaireConfig } from '../config/DigitalQuestionnaireConfig';
import { useQuestionnaireConfig } from '../config/useQuestionnaireConfig';
import type { EligibleQuestionnaire } from '../dashboard/QuestionnaireDashboardViewModel';

export type ScreenProps = Parameters<typeof useNavigationParams>[0];

const { QuestionnaireID: Id } = Engagement;

/** A member has one of these. The programs know only the first. */
const HEALTH_CHECK_INS: string[] = [
  Id.HEALTH_RISK_ASSESSMENT,
  Id.INDIVIDUAL_HEALTH_RISK_ASSESSMENT,
  Id.MEDICARE_HEALTH_RISK_ASSESSMENT_37,
  Id.MEDICARE_HEALTH_RISK_ASSESSMENT_259,
  Id.MEDICARE_HEALTH_RISK_ASSESSMENT_944,
];

function findRequested(questionnaires: EligibleQuestionnaire[], requestedId?: string) {
  if (!requestedId) return questionnaires[0];
  const standIns = requestedId === Id.HEALTH_RISK_ASSESSMENT ? HEALTH_CHECK_INS : [];
  return questionnaires.find(({ id }) => id === requestedId) ?? questionnaires.find(({ id }) => standIns.includes(id));
}

/** The questionnaire among those that the member may take. A short link names none, and means the first. */
function useQuestionnaire(requestedId?: string) {
  const [dashboard, { loadEligibility, questionnaireList }] = useViewModel('questionnaireDashboard');
  const load = useCallback(() => void dashboard.load(), [dashboard]);
  const loadOnce = useCallback(() => dashboard.loadOnce(), [dashboard]);
  useNavFocusEffect(loadOnce);
  const questionnaire = findRequested(questionnaireList, requestedId);
  return {
    dashboard,
    hasFailed: loadEligibility.showError && !questionnaire,
    isLoading: !loadEligibility.loaded && !questionnaire,
    load,
    questionnaire,
    questionnaireId: questionnaire?.id ?? requestedId ?? '',
  };
}

export function useWelcomeView(props: ScreenProps) {
  const { dashboard, questionnaireId, ...eligibility } = useQuestionnaire(
    getStringProp(useNavigationParams(props), 'questionnaireId'),
  );
  // Follows the resolved id, so the configuration can change once the eligible list arrives.
  const config = useQuestionnaireConfig(questionnaireId);
  const [, { config: configLoad }] = useViewModel('questionnaireConfigViewModel');
  const features = config?.welcomeViewFeatures;
  const [viewModel, state] = useViewModel('questionnaireWelcome');
  const { isRx } = eligibility.questionnaire ?? {};
  const [openDrawer, setOpenDrawer] = useState<'failure' | 'optout'>();

  const pageTag = features?.analytics?.state?.page;
  // Depends on the page tag, which comes from the configuration: a new tag makes a new callback,
  // and an old callback would go on reporting the old tag. The cleaning comes before the nurse
  // content is asked for, not after.
  const onFocus = useCallback(() => {
    viewModel.cleanViewModel();
    viewModel.trackAnalyticsState(pageTag);
    void viewModel.getNurseContent();
  }, [pageTag, viewModel]);
  useNavFocusEffect(onFocus);

  // Without a configuration this takes the plain screen, which is why `isLoading` below also waits
  // for the configuration.
  function openQuestions(): void {
    if (config?.categoryFeatures) viewModel.navigateToDigitalCategoryScreen(questionnaireId, isRx);
    else viewModel.navigateToDigitalQuestionnaireScreen(questionnaireId, isRx);
  }

  // The drawer closes before the call and opens again, as 'failure', if the call reports one. On
  // success the card leaves the dashboard before the member is taken there.
  function onOptout(): void {
    setOpenDrawer(undefined);
    viewModel.trackAnalyticsAction(features?.analytics?.action?.optoutSubmit);
    const onSuccess = () => {
      dashboard.removeCardFromDashboard(questionnaireId);
      viewModel.navigateToDashboardScreen();
    };
    void viewModel.callOptout(questionnaireId, onSuccess, () => setOpenDrawer('failure'));
  }

  // A missing key skips the lookup, so the text stays undefined.
  const textOf = (key?: string) =>
    key ? dashboard.getQuestionnaireDynamicContent(key, questionnaireId)?.value : undefined;

  // The spread has to come first: its `isLoading` covers eligibility alone and is replaced by the
  // wider one below.
  return {
    ...eligibility,
    closeDrawer: () => setOpenDrawer(undefined),
    features,
    // Only the configuration tells whether the questions come in parts.
    isLoading: eligibility.isLoading || !configLoad.loaded,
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
      // The editors' table may lack the questionnaire, and have it again once the member is past this screen.
      if (!DigitalQuestionnaireConfig[questionnaireId]?.noticeFeatures) return openQuestions();
      // The answer arrives in the callback, so the next screen opens from there. A preference that
      // was found goes along to that screen; without one the questions open at once.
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
