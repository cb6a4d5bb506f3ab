/*
 * Plays the part of the list for useScrolling: it reports layout, content size and offset by hand
 * and looks at the last scroll the hook asks for. The order of the reports is the point of the
 * test.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { FlatList, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { Chat } from '@core/models';

import type { MessageNode } from '../../services/types';
import { type ChatbotState, initialChatbotState } from '../../state';
import { blockKitFactory } from '../../utils/nodes';
import { useScrolling } from './useScrolling';

const talk = ['Hi', 'Hello', 'Bye'].map((text) => blockKitFactory.buildBotChatBubble(text, text));

// A new marker makes the end the goal and sets the turning point back to 0. Otherwise 440 after
// 500 would count as turning back, and the goal would be dropped.
test('an agent who joins comes into view though the list has moved up where answered buttons have gone', async () => {
  const { rerender, result } = await renderHook(
    (messages: MessageNode[]) => {
      const state = { ...initialChatbotState, messages } as ChatbotState;
      return useScrolling({ context: { state }, offsetUpdateHandler: jest.fn(), screenHeight: 800 });
    },
    { initialProps: talk },
  );
  // No list is rendered, so the ref is filled by hand.
  const scrollToOffset = jest.fn();
  result.current.listRef.current = { scrollToOffset } as unknown as FlatList;
  const grow = (height: number) => result.current.onContentSizeChange(390, height);
  const tellOffset = (y: number, height: number) => {
    const nativeEvent = { contentOffset: { x: 0, y }, contentSize: { height, width: 390 } };
    return act(async () => result.current.handleScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>));
  };

  result.current.onLayout({ nativeEvent: { layout: { height: 500 } } } as LayoutChangeEvent);
  grow(1000);
  await tellOffset(500, 1000);
  await rerender([
    ...talk,
    blockKitFactory.buildChatMarker({ context: Chat.ChatMarkerContext.LiveAgent, id: 'marker' }),
  ]);
  // A busy phone has measured the first new rows before it tells where the list has moved.
  grow(1800);
  await tellOffset(440, 1800);
  // The end lies at 2200 less the view of 500, which gives 1700. Had the goal been lost, the last
  // call would still be 1300 from the step before.
  grow(2200);
  expect(scrollToOffset).toHaveBeenLastCalledWith({ animated: true, offset: 1700 });
});
