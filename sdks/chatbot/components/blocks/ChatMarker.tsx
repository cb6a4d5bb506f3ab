import { type RefObject, useRef } from 'react';
import { type FlatList, type HostInstance, useWindowDimensions, View } from 'react-native';

import type { Chat } from '@core/models';
import { consoleLog } from '@core/utils';

import type { ChatMarkerBlock } from '../../services/types';

export type ScrollRef = RefObject<FlatList | null>;

export interface MarkerLayout {
  context: Chat.ChatMarkerContext;
  id: string;
  /** From the top of the list's content. */
  yOffset: number;
}

export interface MarkerProps {
  onMarkerLayout: (layout: MarkerLayout) => void;
  scrollRef: ScrollRef;
}

/** Keeps the conversation before it off the screen. */
export function ChatMarker({
  block,
  id,
  onMarkerLayout,
  scrollRef,
}: MarkerProps & { block: ChatMarkerBlock; id: string }) {
  const { height } = useWindowDimensions();
  const box = useRef<HostInstance>(null);

  function onLayout(): void {
    const content = scrollRef.current?.getNativeScrollRef()?.getInnerViewRef();
    if (!content || !box.current) return;
    box.current.measureLayout(
      content,
      (_left, yOffset, _width, measuredHeight) => {
        // Beneath another screen a browser lays nothing out, and does so once that has gone.
        if (measuredHeight > 0) onMarkerLayout({ context: block.context, id, yOffset });
      },
      () => consoleLog.error('Unable to measure a marker of the chat', id),
    );
  }

  return <View ref={box} onLayout={onLayout} style={{ height }} testID="chatbot.blockkit.chatMarker" />;
}
