import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { accessibility } from '@platform/accessibility';

import { useContent } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { QuestionnaireConfigEntry } from '../config/types';
import { useDigitalQuestionnaire } from '../useDigitalQuestionnaire';
import type { PageParams } from './pageParams';
import { getLastPosition, getPageStarts } from './pageStarts';

interface Resume {
  config?: QuestionnaireConfigEntry;
  isLoaded: boolean;
  isScrollableToQuestion: (linkId: string) => boolean;
  params: PageParams;
  showQuestion: (linkId: string) => void;
}

/** Brings the open question into view that the member is to go on with, once the page that has it is on screen. */
export function useResume({ config, isLoaded, isScrollableToQuestion, params, showQuestion }: Resume): boolean {
  const { viewModel } = useDigitalQuestionnaire();
  const [navigation, { resumedAt, target }] = useViewModel('questionNavigation');
  const { scrolling } = useContent().questionnaire.hook.scrollToUnansweredRequiredQuestionContent;
  const isFocused = useIsFocused();
  const pages = config?.digitalQuestionnaireFeatures?.pages;

  /** Opens the pages up to the one with the first open question, so that the way back leads through them. */
  const resume = useEffectEvent(() => {
    if (params.isContinued || !isFocused) return;
    navigation.setState({ resumedAt: undefined, target: undefined });
    const open = viewModel.findFirstUnansweredQuestion();
    const { cookedQuestionnaire, retention } = viewModel.state;
    // The answers may all be of other categories.
    const isBegun = retention.some(({ linkId }) => viewModel.findIndexForQuestion({ linkId, type: '' }) >= 0);
    if (!open || !isBegun) return;

    const { appointment, category, isRx, questionnaireId } = params;
    const starts = getPageStarts(viewModel, navigation, open.linkId, pages);
    starts.slice(0, -1).forEach((start, index) => {
      const last = getLastPosition(viewModel, start, pages);
      const screen = index + 1;
      navigation.navigateToNextQuestion(
        appointment,
        last,
        isRx,
        questionnaireId,
        cookedQuestionnaire,
        screen,
        category,
      );
    });
    navigation.setState({ resumedAt: starts.length, target: open.linkId });
    accessibility.announce(scrolling);
  });
  useEffect(() => {
    if (isLoaded) resume();
  }, [isLoaded]);

  // The questions are drawn first.
  useEffect(() => {
    if (!isFocused || !target || !isScrollableToQuestion(target)) return undefined;
    const frame = requestAnimationFrame(() => {
      showQuestion(target);
      navigation.setState({ target: undefined });
    });
    return () => cancelAnimationFrame(frame);
  });
  return resumedAt === params.screen;
}
