import { View } from 'react-native';

import { Chat as Kit } from '@core/models';
import { Button, Card, ScrollView, Text } from '@ui';

import { useChatbotContext } from '../../ChatbotContext';
import { ChatbotInput } from '../../components/ChatbotInput/ChatbotInput';
import { useChat } from '../../hooks/useChat';
import { useHiddenElement } from '../../hooks/useHiddenElement';
import { useRouteParams } from '../../hooks/useRouteParams';
import type { BlockKitItem } from '../../services/types';
import { handleBotInput } from '../../utils/handleInput';

function Block({ block }: { block: BlockKitItem }) {
  const context = useChatbotContext();
  if (block.type === Kit.BlockKitItemType.CHAT_BUBBLE) {
    return (
      <Card>
        <Text>{block.text}</Text>
      </Card>
    );
  }
  if (block.type !== Kit.BlockKitItemType.CHAT_BUTTON) return null;
  return block.buttons.map(({ text, type, value }) => (
    <Button
      key={text}
      onPress={() =>
        type === Kit.BlockKitChatButtonTypes.Navigation
          ? void context.tagNavigation(value)
          : void handleBotInput({ sendInput: { text, value }, userMessage: text }, context)
      }
      small
      title={text}
    />
  ));
}

export function Chat() {
  const context = useChatbotContext();
  const { onMainAreaLayout, setInputHeight } = useChat(context);
  useRouteParams(context);
  useHiddenElement(context);
  return (
    <>
      <View onLayout={onMainAreaLayout} style={context.styles.chat.stylesheet.contentContainer}>
        <ScrollView>
          {context.state.messages.flatMap(({ id, uiBlocks }) =>
            uiBlocks.map((block, index) => <Block key={`${id}-${index}`} block={block} />),
          )}
        </ScrollView>
      </View>
      <ChatbotInput setInputHeight={setInputHeight} />
    </>
  );
}
