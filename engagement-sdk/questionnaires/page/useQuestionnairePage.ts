import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { HostInstance, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useOnAppBackground } from '@core/hooks';
import { accessibility } from '@platform/accessibility';
import { isInField } from '@platform/cursor';
import { type ScrollViewHandle, useAccessibility, useStep } from '@ui';

import { useViewModel } from '../../core/useViewModel';
import { fillTag } from '../config/fillTag';
import { useDigitalQuestionnaire } from '../useDigitalQuestionnaire';
import type { InputProps } from './inputs/types';
import { getPageParams, type PageProps } from './pageParams';
import { getLastPosition } from './pageStarts';
import { DigitalQuestionnaireScreenContext } from './screenContext';
import type { ScrollButtonHandle } from './scrolling/DigitalQuestionnaireScrollButton';
import { useAutoScroll } from './scrolling/useAutoScroll';
import { useLeaveGuard } from './useLeaveGuard';
import { usePageLoad } from './usePageLoad';
import { useResume } from './useResume';

/** Tells the buttons to the ends of the page how far it is scrolled. */
function useScrollPosition() {
  const scrollButtonRef = useRef<ScrollButtonHandle>(null);
  const place = useRef({ content: 0, offset: 0, visible: 0 });
  const update = (change: Partial<typeof place.current>) => {
    const { content, offset, visible } = Object.assign(place.current, change);
    scrollButtonRef.current?.updateScrollButton(content, offset, visible);
  };
  return {
    onContentSizeChange: (_width: number, content: number) => update({ content }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => update({ visible: nativeEvent.layout.height }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      update({ offset: nativeEvent.contentOffset.y }),
    scrollButtonRef,
  };
}

// Whoever goes on to another field has the cursor there only a moment after they left the last.
const GOING_ON_MS = 100;

/** Puts the screen reader back on a question that has just been answered. */
function useQuestionFocus() {
  const titles = useRef(new Map<string, HostInstance | null>());
  const { setAccessibilityFocus } = useAccessibility();
  const goingOn = useRef<ReturnType<typeof setTimeout>>(undefined);
  async function lead(linkId: string) {
    // A press leads on from the field that it has left.
    clearTimeout(goingOn.current);
    const title = titles.current.get(linkId);
    if (title && (await accessibility.isScreenReaderEnabled())) setAccessibilityFocus({ current: title });
  }
  return {
    getFirstTitle: () => [...titles.current.values()].find(Boolean),
    leadAfterEditing(linkId: string) {
      clearTimeout(goingOn.current);
      goingOn.current = setTimeout(() => isInField() || void lead(linkId), GOING_ON_MS);
    },
    registerTitleRef: (linkId: string, title: HostInstance | null) => void titles.current.set(linkId, title),
    setAccessibilityFocus: lead,
  };
}

/** The answer that is being typed. A press leaves the cursor in its field, so whatever leads away hands it over first. */
function useTyping() {
  const save = useRef<() => void>(undefined);
  const [isTyping, setIsTyping] = useState(false);
  const setDraft = (next?: () => void) => {
    save.current = next;
    setIsTyping(next !== undefined);
  };
  const finishEditing = () => {
    save.current?.();
    setDraft();
  };
  return { finishEditing, isTyping, setDraft };
}

export function useQuestionnairePage(props: PageProps) {
  const params = getPageParams(props);
  const { category, index, questionnaireId, screen } = params;
  const load = usePageLoad(params);
  const { config, isLoaded } = load;
  const features = config?.digitalQuestionnaireFeatures;
  const { state, viewModel } = useDigitalQuestionnaire();
  const [navigation] = useViewModel('questionNavigation');
  const context = use(DigitalQuestionnaireScreenContext);
  const { finishEditing, isTyping, setDraft } = useTyping();
  const leave = useLeaveGuard({ finishEditing, isTyping });
  const focus = useQuestionFocus();
  const scrollViewRef = useRef<ScrollViewHandle>(null);

  const [isScrollableToQuestion, registerQuestionRef, registerScrollViewRef, registerContainerRef, toNext, toQuestion] =
    useAutoScroll(features?.scrolling?.scrollToNextQuestion ?? false, features?.scrolling?.scrollToQuestion ?? false);
  useEffect(() => registerScrollViewRef(scrollViewRef.current));

  const { setQuestions } = context.dispatch;
  const { displayedQuestions } = state;
  const pages = features?.pages;
  useEffect(() => {
    if (isLoaded) setQuestions(viewModel.buildQuestions(index, pages, pages?.size));
  }, [displayedQuestions, index, isLoaded, pages, setQuestions, viewModel]);

  const isFocused = useIsFocused();
  // Whatever opens over the page may take the questionnaire's place, and would lose what is being typed.
  const handOver = useEffectEvent(() => {
    if (viewModel.holds(questionnaireId, category)) finishEditing();
  });
  useEffect(() => {
    if (!isFocused) handOver();
  }, [isFocused]);
  useOnAppBackground(() => {
    if (!isFocused || !viewModel.holds(questionnaireId, category)) return;
    finishEditing();
    void viewModel.keepDraft();
  });

  const isShown = isFocused && context.state.questions.length > 0;
  const pressGuard = useStep(isShown ? screen : undefined, {
    get current() {
      // The first page begins with the title of the screen.
      return screen > 1 ? focus.getFirstTitle() : null;
    },
  });

  const pageTag = features?.analytics?.state?.page;
  useEffect(() => viewModel.trackAnalyticsState(pageTag), [pageTag, viewModel]);

  const showQuestion = (linkId: string) => {
    toQuestion(linkId);
    // The count of open questions takes the focus itself.
    const isCounted = state.feature.highlightUnansweredRequiredQuestion && viewModel.findFirstUnansweredQuestion();
    if (!isCounted) void focus.setAccessibilityFocus(linkId);
  };
  const isResumed = useResume({ config, isLoaded, isScrollableToQuestion, params, showQuestion });

  const saveAnswer: InputProps['saveAnswer'] = (value, question) => viewModel.maintain(value, question);
  return {
    ...load,
    ...useScrollPosition(),
    block: {
      askToSave: leave.askToSave,
      config,
      finishEditing,
      isTyping,
      onExitPress() {
        finishEditing();
        const tags = features?.analytics?.action;
        viewModel.trackAnalyticsAction(fillTag(tags?.exitButton, tags?.replacingKeyword, String(screen)));
        if (viewModel.isSaveSynced && !viewModel.isEmulated) leave.askToSave();
        else navigation.navigateToDashboard();
      },
      params,
    },
    isLastPage: navigation.getNextPosition(getLastPosition(viewModel, index, pages), state.cookedQuestionnaire) < 0,
    isResumed,
    leave,
    params,
    pressGuard,
    progress: { current: viewModel.getCurrentProgress(), total: viewModel.getTotalProgress(category) },
    questionProps: {
      fetchAnswer: viewModel.getRetention,
      questionnaireId,
      registerQuestionRef,
      registerTitleRef: focus.registerTitleRef,
      saveAnswer,
      scrollToNextQuestion: toNext,
      setAccessibilityFocus: focus.leadAfterEditing,
      setDraft,
    },
    questions: context.state.questions,
    registerContainerRef,
    scrolling: features?.scrolling,
    scrollViewRef,
    state,
  };
}
