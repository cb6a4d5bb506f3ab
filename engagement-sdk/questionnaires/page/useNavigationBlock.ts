import { useViewModel } from '../../core/useViewModel';
import { fillTag } from '../config/fillTag';
import type { QuestionnaireConfigEntry } from '../config/types';
import { QuestionnaireStatus } from '../records';
import { useDigitalQuestionnaire } from '../useDigitalQuestionnaire';
import type { PageParams } from './pageParams';
import { getLastPosition, getPageStarts } from './pageStarts';

export interface NavigationBlockProps {
  /** Asks about the answers that are not saved, and then leads on. */
  askToSave: (leadOn: () => void) => void;
  config?: QuestionnaireConfigEntry;
  /** Hands over what is still being typed. */
  finishEditing: () => void;
  isTyping: boolean;
  /** Offers to save first, where there is something to save. */
  onExitPress: () => void;
  params: PageParams;
}

/** After a medication review, whether the confirmation is to ask for the member's address. */
type AfterReview = (asksForEmail: boolean) => void;

export function useNavigationBlock({ askToSave, config, finishEditing, params }: NavigationBlockProps) {
  const { appointment, category, index, isRx, questionnaireId, screen } = params;
  const { state, viewModel } = useDigitalQuestionnaire();
  const [navigation] = useViewModel('questionNavigation');
  const features = config?.digitalQuestionnaireFeatures;
  const tags = features?.analytics?.action;
  const track = (tag?: string) => viewModel.trackAnalyticsAction(fillTag(tag, tags?.replacingKeyword, String(screen)));
  const getLast = () => getLastPosition(viewModel, index, features?.pages);
  const returnsToAppointment = features?.navigation?.submitButton?.navigateToAppointment && appointment;

  function compareEmail(onDone: AfterReview): void {
    const hasTyped = state.email.input !== '';
    void viewModel.getEmailAddress(
      (onFile) => onDone(hasTyped && !viewModel.compareEmailAddress(onFile)),
      (hasTypedOne) => onDone(hasTypedOne),
    );
  }

  function onSubmitted(): void {
    viewModel.trackAnalyticsAction(tags?.submitSuccess);
    if (returnsToAppointment) {
      compareEmail((asksForEmail) => {
        viewModel.resetViewModel();
        navigation.navigateToAppointment(appointment, asksForEmail);
      });
      return;
    }
    viewModel.resetViewModel();
    if (config?.recommendationFeature) return navigation.navigateToSummary(questionnaireId);
    navigation.setState({ sentAt: Date.now() });
    navigation.navigateToDashboard();
  }

  /** Also on an earlier page. */
  function showQuestion(linkId: string): void {
    const starts = getPageStarts(viewModel, navigation, linkId, features?.pages);
    navigation.showQuestion(linkId, Math.max(0, screen - starts.length));
  }

  /** Marks and counts what is open, and brings the first of it into view. */
  function showOpenQuestion(linkId: string): void {
    // Off and on again, so that a dismissed banner comes back.
    viewModel.setFeatureHighlightUnansweredRequiredQuestion(false);
    requestAnimationFrame(() => {
      viewModel.setFeatureHighlightUnansweredRequiredQuestion(true);
      showQuestion(linkId);
    });
  }

  return {
    features,
    isLastPage: navigation.getNextPosition(getLast(), state.cookedQuestionnaire) < 0,
    // After a review its address is still compared with the one on file.
    isSending: state.loading || state.email.loading,
    onLaterPress() {
      finishEditing();
      track(tags?.laterButton);
      const leadOn = () => {
        if (returnsToAppointment) navigation.navigateToAppointment(appointment, false);
        else navigation.navigateToDashboard();
      };
      if (viewModel.isSaveSynced && !viewModel.isEmulated) return askToSave(leadOn);
      viewModel.resetViewModel();
      leadOn();
    },
    onNext() {
      finishEditing();
      track(tags?.nextButton);
      const { cookedQuestionnaire } = viewModel.state;
      navigation.navigateToNextQuestion(
        appointment,
        getLast(),
        isRx,
        questionnaireId,
        cookedQuestionnaire,
        screen,
        category,
      );
    },
    onNurseLinePress: () => track(tags?.nurselineButton),
    onPreviousPress() {
      finishEditing();
      track(tags?.previousButton);
      navigation.navigateBack();
    },
    /** A category is saved, and sent with the others later. */
    onSaveCategoryPress() {
      finishEditing();
      const tag = fillTag(tags?.saveContinueButton, tags?.replacingKeyword, category?.categoryName ?? '');
      viewModel.trackAnalyticsAction(tag);
      const leave = () => {
        viewModel.resetViewModel();
        navigation.navigateToPreviousScreen(screen);
      };
      const invalid = viewModel.findInvalidAnswer();
      // An answer that does not fit would be lost.
      if (invalid) return showQuestion(invalid);
      if (!viewModel.isSaveSynced) return leave();
      return void viewModel.saveContinue(
        questionnaireId,
        category,
        QuestionnaireStatus.IN_PROGRESS,
        leave,
        () => {},
        false,
      );
    },
    /** Keeps the draft from passing for whole. */
    onSavePress() {
      finishEditing();
      const invalid = viewModel.findInvalidAnswer();
      if (invalid) showQuestion(invalid);
    },
    onSubmitPress() {
      finishEditing();
      viewModel.trackAnalyticsAction(tags?.submitButton);
      const open = viewModel.findInvalidQuestion();
      if (open && !viewModel.isEmulated) showOpenQuestion(open.linkId);
      else void viewModel.submitAnswer(questionnaireId, isRx, onSubmitted, () => {});
    },
  };
}
