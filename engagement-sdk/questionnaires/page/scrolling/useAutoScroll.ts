import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { accessibility } from '@platform/accessibility';
import type { ScrollViewHandle } from '@ui';

import { QuestionnaireScrollingUtility } from '../../engine/QuestionnaireScrollingUtility';

type AutoScroll = [
  isScrollableToQuestion: (linkId: string) => boolean,
  registerQuestionRef: (linkId: string, question: HostInstance | null) => void,
  registerScrollViewRef: (scrollView: ScrollViewHandle | null) => void,
  registerContainerRef: (container: HostInstance | null) => void,
  scrollToNextQuestion: (linkId: string) => void,
  scrollToQuestion: (linkId: string) => void,
];

/** Brings questions of one page into view. A screen reader moves by itself. */
export function useAutoScroll(scrollToNextEnabled: boolean, scrollToQuestionEnabled: boolean): AutoScroll {
  const questions = useRef(new Map<string, HostInstance | null>());
  const scrollView = useRef<ScrollViewHandle>(null);
  const container = useRef<HostInstance>(null);
  const hasScreenReader = useRef(false);

  useEffect(() => {
    const update = (isEnabled: boolean) => {
      hasScreenReader.current = isEnabled;
    };
    void accessibility.isScreenReaderEnabled().then(update);
    return accessibility.onScreenReaderChange(update);
  }, []);

  const isScrollableToQuestion = (linkId: string) => Boolean(questions.current.get(linkId));

  function scrollTo(linkId: string): void {
    const question = questions.current.get(linkId);
    if (!question || !container.current) return;
    const onMeasured = (_left: number, top: number) =>
      void requestAnimationFrame(() => scrollView.current?.scrollTo({ animated: true, x: 0, y: top }));
    question.measureLayout(container.current, onMeasured);
  }

  return [
    isScrollableToQuestion,
    (linkId, question) => void questions.current.set(linkId, question),
    (view) => {
      scrollView.current = view;
    },
    (view) => {
      container.current = view;
    },
    (linkId) => {
      if (!scrollToNextEnabled || hasScreenReader.current) return;
      const next = new QuestionnaireScrollingUtility().nextQuestion(linkId);
      if (next) scrollTo(next.linkId);
    },
    (linkId) => {
      if (scrollToQuestionEnabled && !hasScreenReader.current) scrollTo(linkId);
    },
  ];
}
