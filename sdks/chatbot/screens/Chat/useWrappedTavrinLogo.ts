/*
 * Derives the logo's expression and position from the chat state and handles a press on it. A
 * press plays the animation from its start and asks, over the event bus, for a scroll to the end.
 */
import { useRef, useState } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import type { LottieHandle } from '@platform/lottie';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { LogoExpression } from '../../components/Logo/logoAnimations';

/** How far the assistant stands above the input bar. */
const GAP = 10;

export function useWrappedTavrinLogo({ inputHeight }: { inputHeight: number }) {
  const context = useChatbotContextOnly();
  const { liveAgent, loading, messages } = context.state;
  const animation = useRef<LottieHandle>(null);
  const newest = messages.at(-1)?.id;
  const [spoken, setSpoken] = useState<string>();

  // The newest message counts as spoken once an animation has finished while it was the newest. A
  // further message has another id, so the logo speaks again.
  const isSpeaking = newest !== undefined && newest !== spoken;
  const whileIdle = isSpeaking ? LogoExpression.SPEAKING : LogoExpression.IDLE;
  const whileBot = loading ? LogoExpression.THINKING : whileIdle;
  // A live agent outranks loading, and loading outranks speaking. Only THINKING and WAITING loop;
  // SPEAKING plays once and then gives way to IDLE.
  const expression = liveAgent ? LogoExpression.WAITING : whileBot;
  const isLasting = expression === LogoExpression.THINKING || expression === LogoExpression.WAITING;

  return {
    additionalStyle: { bottom: inputHeight + GAP },
    animation,
    animationProps: { expression, loop: isLasting },
    context,
    displayLoadingDots: loading,
    onAnimationFinish: () => setSpoken(newest),
    onPress() {
      animation.current?.reset();
      animation.current?.play();
      eventBus.emit(ChatbotEvent.SCROLL, { scrollToTop: false });
    },
  };
}
