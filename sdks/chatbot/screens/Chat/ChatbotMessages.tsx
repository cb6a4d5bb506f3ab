import { useMemo, useState } from 'react';
import { type Animated, FlatList, useWindowDimensions, View } from 'react-native';

import { LoadingIndicator, useHasLargeText } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { ChatRow } from './ChatRow';
import { ScrollToTop } from './ScrollToTop';
import { toRows } from './toRows';
import { useMarkerDetection } from './useMarkerDetection';
import { useScrolling } from './useScrolling';
import { useScrollingOpacity } from './useScrollingOpacity';

/** The conversation, of which only what is near the screen is drawn. */
export function ChatbotMessages({ agentOpacity }: { agentOpacity: Animated.Value }) {
  const context = useChatbotContextOnly();
  const { logger, styles } = context;
  const { height: screenHeight } = useWindowDimensions();
  const { knownMarkers, onMarkerLayout } = useMarkerDetection(screenHeight);
  const offsetUpdateHandler = useScrollingOpacity({ agentOpacity, knownMarkers });
  const scrolling = useScrolling({ context, offsetUpdateHandler, screenHeight });
  const { isOpening, listRef, messages } = scrolling;
  const hasLargeText = useHasLargeText();
  // In large text an answer's card alone can be several screens tall, and its choices come after it.
  const windowSize = hasLargeText ? 11 : 3;
  const rows = useMemo(() => toRows(messages), [messages]);
  // What was said before the chat was opened is no news.
  const [drawnRows] = useState(() => new Set(rows.filter(({ isNewest }) => !isNewest).map(({ rowKey }) => rowKey)));

  return (
    <>
      <FlatList
        ref={listRef}
        bounces={false}
        contentContainerStyle={styles.chat.stylesheet.contentContainer}
        data={rows}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ rowKey }) => rowKey}
        // The way to the end of a long talk is quicker in long steps.
        maxToRenderPerBatch={isOpening ? 30 : 10}
        onContentSizeChange={scrolling.onContentSizeChange}
        onEndReached={scrolling.onOpened}
        onLayout={scrolling.onLayout}
        onScroll={scrolling.handleScroll}
        overScrollMode="never"
        renderItem={({ item: { uiBlock, ...row } }) => {
          if (uiBlock) {
            return (
              <ChatRow
                {...row}
                drawnRows={drawnRows}
                onMarkerLayout={onMarkerLayout}
                scrollRef={listRef}
                uiBlock={uiBlock}
              />
            );
          }
          logger.warn('Unknown Node Recognized within ChatbotMessages!', { message: messages[row.index] });
          return <View />;
        }}
        scrollEventThrottle={1}
        style={isOpening && styles.chat.stylesheet.openingList}
        tabIndex={0}
        testID="chatbot.messages"
        windowSize={isOpening ? windowSize + 1 : windowSize}
      />
      {isOpening && (
        <View style={styles.chat.stylesheet.opening}>
          <LoadingIndicator darkBackground size="large" />
        </View>
      )}
      {/* Large text needs the room. */}
      {scrolling.isTopWanted && !hasLargeText && <ScrollToTop onPress={scrolling.handleScrollToTop} />}
    </>
  );
}
