import { useCallback, useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { ChatbotEvent } from '@core/events';
import { useEventBus } from '@core/hooks';
import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../../ChatbotContext';
import { bubbleDefaultsEnabled } from '../../components/blocks/bubbleDefaultsEnabled';
import type { MessageNode } from '../../services/types';

/** How much of what was there before stays in view above an answer. */
const CONTEXT_HEIGHT = 90;
const NEAR_END = 120;
const END = Number.MAX_SAFE_INTEGER;

interface ScrollingOptions {
  context: Pick<ChatbotContextValue, 'state'>;
  offsetUpdateHandler: (offset: number) => void;
  screenHeight: number;
}

const lastMarkerOf = (messages: MessageNode[]) =>
  messages.findLast(({ uiBlocks }) => uiBlocks.some(({ type }) => type === Chat.BlockKitItemType.CHAT_MARKER))?.id;

/** Follows the conversation, so that the beginning of each answer is in view. */
export function useScrolling({ context, offsetUpdateHandler, screenHeight }: ScrollingOptions) {
  const { messages } = context.state;
  const listRef = useRef<FlatList<MessageNode>>(null);
  const measures = useRef({ content: 0, offset: 0, view: 0 });
  /** Where the newest answer begins. Cards that grow later don't move it. */
  const newest = useRef<{ id?: string; marker?: string; start: number }>({ start: 0 });
  const [isTopWanted, setIsTopWanted] = useState(false);

  const scrollTo = useCallback((offset: number, animated = true) => {
    const { content, view } = measures.current;
    listRef.current?.scrollToOffset({ animated, offset: Math.max(0, Math.min(offset, content - view)) });
  }, []);

  const onScrollRequest = useCallback(
    ({ scrollToTop }: { scrollToTop: boolean }) => {
      newest.current.start = scrollToTop ? 0 : END;
      scrollTo(newest.current.start);
    },
    [scrollTo],
  );
  useEventBus(ChatbotEvent.SCROLL, onScrollRequest);

  function onContentSizeChange(_width: number, height: number): void {
    const { content, offset, view } = measures.current;
    const isOpening = content === 0;
    const isAtEnd = offset + view >= content - NEAR_END;
    const id = messages.at(-1)?.id;
    const marker = lastMarkerOf(messages);
    if (id !== newest.current.id) {
      const hasChangedHands = marker !== newest.current.marker;
      const start = isOpening ? 0 : content - CONTEXT_HEIGHT;
      newest.current = { id, marker, start: hasChangedHands || (isOpening && messages.length > 2) ? END : start };
    }
    measures.current.content = height;
    if (bubbleDefaultsEnabled(context) || isAtEnd) scrollTo(newest.current.start, !isOpening);
  }

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    const { y } = nativeEvent.contentOffset;
    // On the way down it would only stand in front of the answer.
    if (y !== measures.current.offset) setIsTopWanted(y > screenHeight / 2 && y < measures.current.offset);
    measures.current.offset = y;
    offsetUpdateHandler(y);
  }

  return {
    handleScroll,
    handleScrollToTop: () => scrollTo(0),
    isTopWanted,
    listRef,
    messages,
    onContentSizeChange,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      measures.current.view = nativeEvent.layout.height;
    },
  };
}
