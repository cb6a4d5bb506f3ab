import { type Animated, FlatList, useWindowDimensions, View } from 'react-native';

import { useHasLargeText } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { BlockKitRenderer } from '../../components/blocks/BlockKitRenderer';
import type { MessageNode } from '../../services/types';
import { Entrance } from './Entrance';
import { ScrollToTop } from './ScrollToTop';
import { useMarkerDetection } from './useMarkerDetection';
import { useScrolling } from './useScrolling';
import { useScrollingOpacity } from './useScrollingOpacity';

const keyExtractor = ({ id }: MessageNode, index: number) => `chatbot.blockKitItem-${id}-block-${index}`;

/** The conversation, one row for each turn. */
export function ChatbotMessages({ agentOpacity }: { agentOpacity: Animated.Value }) {
  const context = useChatbotContextOnly();
  const { logger, styles } = context;
  const { height: screenHeight } = useWindowDimensions();
  const { knownMarkers, onMarkerLayout } = useMarkerDetection(screenHeight);
  const offsetUpdateHandler = useScrollingOpacity({ agentOpacity, knownMarkers });
  const scrolling = useScrolling({ context, offsetUpdateHandler, screenHeight });
  const { listRef, messages } = scrolling;
  const hasLargeText = useHasLargeText();

  function renderItem({ index, item }: { index: number; item: MessageNode }) {
    if (item.uiBlocks.length === 0) {
      logger.warn('Unknown Node Recognized within ChatbotMessages!', { message: item });
      return <View key={`emptyRendererView_${index}`} />;
    }
    return (
      <>
        {item.uiBlocks.map((uiBlock, position) => (
          <Entrance key={position} isNewest={index === messages.length - 1} position={position}>
            <BlockKitRenderer
              index={index}
              nodeId={item.id}
              onMarkerLayout={onMarkerLayout}
              scrollRef={listRef}
              uiBlock={uiBlock}
            />
          </Entrance>
        ))}
      </>
    );
  }

  return (
    <>
      <FlatList
        ref={listRef}
        bounces={false}
        contentContainerStyle={styles.chat.stylesheet.contentContainer}
        data={messages}
        keyboardShouldPersistTaps="handled"
        keyExtractor={keyExtractor}
        onContentSizeChange={scrolling.onContentSizeChange}
        onLayout={scrolling.onLayout}
        onScroll={scrolling.handleScroll}
        overScrollMode="never"
        renderItem={renderItem}
        scrollEventThrottle={1}
        tabIndex={0}
        testID="chatbot.messages"
      />
      {/* Large text needs the room. */}
      {scrolling.isTopWanted && !hasLargeText && <ScrollToTop onPress={scrolling.handleScrollToTop} />}
    </>
  );
}
