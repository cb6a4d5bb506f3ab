/*
 * Lays out the chat screen and starts the hooks that drive it. All parts work on one chatbot
 * context: route parameters put requests into it, directives lead out of the chat, and hidden
 * elements are taken up on return. The messages and the background also share one animated
 * opacity.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';

import { Coverable } from '@platform/coverable';
import { KeyboardAvoidingView } from '@platform/keyboard';

import { useChatbotContext } from '../../ChatbotContext';
import { ChatbotInput } from '../../components/ChatbotInput/ChatbotInput';
import { LiveAgentFooter } from '../../components/LiveAgentFooter/LiveAgentFooter';
import { fillsChat } from '../../components/ModalRenderer/fillsChat';
import { ModalRenderer } from '../../components/ModalRenderer/ModalRenderer';
import { Suggestions } from '../../components/Suggestions/Suggestions';
import { useChat } from '../../hooks/useChat';
import { useDirectiveNavigation } from '../../hooks/useDirectiveNavigation';
import { useHiddenElement } from '../../hooks/useHiddenElement';
import { useRouteParams } from '../../hooks/useRouteParams';
import { ChatBackground } from './ChatBackground';
import { ChatbotMessages } from './ChatbotMessages';
import { useSpokenReply } from './useSpokenReply';
import { WrappedTavrinLogo } from './WrappedTavrinLogo';

export function Chat() {
  const context = useChatbotContext();
  const { onMainAreaLayout, setInputHeight } = useChat(context);
  // Kept in state without a setter, so that the same Animated.Value lasts as long as the screen.
  // ChatbotMessages passes it to its scrolling logic, and ChatBackground shows it. A new one at
  // each render would start again from 0.
  const [agentOpacity] = useState(() => new Animated.Value(0));
  useRouteParams(context);
  useDirectiveNavigation(context);
  useHiddenElement(context);
  useSpokenReply();
  const { stylesheet: styles } = context.styles.chat;

  // ModalRenderer stands outside Coverable, so a modal that fills the chat covers the talk and the
  // input but not itself.
  return (
    <KeyboardAvoidingView style={styles.screen}>
      <Coverable covered={fillsChat(context.state.modal)} style={styles.screen}>
        <ChatBackground agentOpacity={agentOpacity} />
        <View onLayout={onMainAreaLayout} style={styles.screen}>
          <ChatbotMessages agentOpacity={agentOpacity} />
          {/* The input bar stands below this area, not over it. */}
          {!context.state.liveAgent && <WrappedTavrinLogo inputHeight={0} />}
        </View>
        <LiveAgentFooter />
        <Suggestions />
        <ChatbotInput setInputHeight={setInputHeight} />
      </Coverable>
      <ModalRenderer />
    </KeyboardAvoidingView>
  );
}
