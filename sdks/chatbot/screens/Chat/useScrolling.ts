import { useCallback, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { ChatbotEvent } from '@core/events';
import { useEventBus } from '@core/hooks';
import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../../ChatbotContext';
import { bubbleDefaultsEnabled } from '../../components/blocks/bubbleDefaultsEnabled';
import type { MessageNode } from '../../services/types';
import { isOwn } from '../../utils/nodes';

/** How much of what was there before stays in view above an answer. */
const CONTEXT_HEIGHT = 90;
const NEAR_END = 120;
const END = Number.MAX_SAFE_INTEGER;
/** Where rows take the place of room that was kept for them, the list moves by a fraction of a pixel for each. */
const OWN_SHIFT = 3;
/** With fewer blocks the list is at its end at once. */
const LONG_TALK = 30;

interface ScrollingOptions {
  context: Pick<ChatbotContextValue, 'state'>;
  offsetUpdateHandler: (offset: number) => void;
  screenHeight: number;
}

/** What a new part of the conversation begins with. */
const OPENINGS = new Set([
  Chat.BlockKitItemType.CHAT_MARKER,
  Chat.BlockKitItemType.INLINE_AGENT_PROFILE,
  Chat.BlockKitItemType.INLINE_SURVEY_PROFILE,
]);
const lastPartOf = (messages: MessageNode[]) =>
  messages.findLast(({ uiBlocks }) => uiBlocks.some(({ type }) => OPENINGS.has(type)))?.id;

/** Follows the conversation, so that the beginning of each answer is in view, until the member turns back to read. */
export function useScrolling({ context, offsetUpdateHandler, screenHeight }: ScrollingOptions) {
  const { messages } = context.state;
  const listRef = useRef<FlatList>(null);
  const measures = useRef({ content: 0, offset: 0, view: 0 });
  const lastPart = useRef<string>(undefined);
  /** Where the list is to go, as far as there is content by now. */
  const goal = useRef<{ animated: boolean; offset: number }>(undefined);
  const isReadingBack = useRef(false);
  /** Another screen lies over the chat, and what comes in is not measured yet. */
  const isCovered = useRef(false);
  const turningPoint = useRef(0);
  const [isTopWanted, setIsTopWanted] = useState(false);
  // A menu that nobody has answered yet is read from its top.
  const opensAtEnd = messages.length > 2;
  /** On the way to the end the whole talk is drawn, part by part, and would be seen running past. */
  const [isOpening, setIsOpening] = useState(
    () => opensAtEnd && messages.reduce((count, { uiBlocks }) => count + uiBlocks.length, 0) > LONG_TALK,
  );
  const onOpened = useCallback(() => setIsOpening(false), []);

  const isAtEnd = ({ content, offset, view } = measures.current) => offset + view >= content - NEAR_END;

  const goOn = useCallback(() => {
    if (!goal.current) return;
    const { content, offset, view } = measures.current;
    const reachable = Math.min(goal.current.offset, content - view);
    // Never back, which a card that grows late would otherwise do.
    if (reachable > offset) {
      listRef.current?.scrollToOffset({ animated: goal.current.animated, offset: reachable });
    }
  }, []);

  const scrollToTop = useCallback(() => {
    goal.current = undefined;
    onOpened();
    listRef.current?.scrollToOffset({ animated: true, offset: 0 });
  }, [onOpened]);

  const onScrollRequest = useCallback(
    (request: { scrollToTop: boolean }) => {
      if (request.scrollToTop) return scrollToTop();
      goal.current = { animated: true, offset: END };
      return goOn();
    },
    [goOn, scrollToTop],
  );
  useEventBus(ChatbotEvent.SCROLL, onScrollRequest);

  const newest = messages.at(-1);
  const onNewTurn = useEffectEvent(() => {
    const { content } = measures.current;
    const part = lastPartOf(messages);
    if (isOwn(newest)) isReadingBack.current = false;
    // At its end the list moves up by itself where answered buttons go, and may tell so only after it has grown again.
    if (isAtEnd()) turningPoint.current = 0;
    if (content === 0) {
      if (opensAtEnd) goal.current = { animated: false, offset: END };
    } else if (part !== lastPart.current || isCovered.current) {
      goal.current = { animated: !isCovered.current, offset: END };
    } else if (bubbleDefaultsEnabled(context) ? !isReadingBack.current : isAtEnd()) {
      goal.current = { animated: true, offset: content - CONTEXT_HEIGHT };
    }
    lastPart.current = part;
    // Far from the end the list doesn't grow before it is there.
    goOn();
  });
  // Before the list is measured with what is new.
  useLayoutEffect(() => onNewTurn(), [newest?.id]);

  function onContentSizeChange(_width: number, height: number): void {
    isCovered.current = height === 0;
    if (isCovered.current) return;
    measures.current.content = height;
    goOn();
  }

  function onLayout({ nativeEvent }: LayoutChangeEvent): void {
    const { height } = nativeEvent.layout;
    if (height === 0) return;
    const { view } = measures.current;
    // The keyboard or a longer text takes room from the list.
    if (height < view && !goal.current && isAtEnd()) goal.current = { animated: false, offset: END };
    measures.current.view = height;
    goOn();
  }

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    const { contentOffset, contentSize } = nativeEvent;
    const { y } = contentOffset;
    const { content } = measures.current;
    const isTurningBack = y < turningPoint.current - OWN_SHIFT;
    if (isTurningBack || y > turningPoint.current) {
      turningPoint.current = y;
      // On the way down it would only stand in front of the answer.
      setIsTopWanted(isTurningBack && y > screenHeight / 2);
    }
    measures.current.offset = y;
    offsetUpdateHandler(y);

    if (isAtEnd()) isReadingBack.current = false;
    // Where answered buttons have gone, the list moves up by itself.
    else if (isTurningBack && contentSize.height >= content) {
      isReadingBack.current = true;
      goal.current = undefined;
    }
    if (goal.current && y > goal.current.offset) goal.current = undefined;
    if (!goal.current) onOpened();
  }

  return {
    handleScroll,
    handleScrollToTop: scrollToTop,
    isOpening,
    isTopWanted,
    listRef,
    messages,
    onContentSizeChange,
    onLayout,
    onOpened,
  };
}
