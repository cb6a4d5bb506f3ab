import { useState } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import { Chat } from '@core/models';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatButtonRecord } from '../../services/types';
import { handleBotInput } from '../../utils/handleInput';

const isNavigation = ({ type }: ChatButtonRecord) => type === Chat.BlockKitChatButtonTypes.Navigation;

interface ChatButtonOptions {
  chatButton: ChatButtonRecord[];
  pageSize: number;
}

/** The choices of one page. A button that leads nowhere is not offered. */
export function useChatButton({ chatButton, pageSize }: ChatButtonOptions) {
  const context = useChatbotContextOnly();
  const { canFollowTag, metrics, tagNavigation } = context;
  const [start, setStart] = useState(0);
  const offered = chatButton.filter((button) => !isNavigation(button) || canFollowTag(button.value));
  const size = pageSize > 0 ? pageSize : offered.length;

  function onPress(button: ChatButtonRecord): void {
    const { adobeTag, appUrlParams, hiddenElement, text, value } = button;
    if (adobeTag) metrics.trackAction(adobeTag);
    if (isNavigation(button)) {
      if (hiddenElement) eventBus.emit(ChatbotEvent.HIDDEN_ELEMENT, hiddenElement);
      void tagNavigation(value, appUrlParams);
    } else {
      void handleBotInput({ sendInput: { text, value }, userMessage: text }, context);
    }
  }

  return {
    buttons: offered.slice(start, start + size),
    onMorePress: offered.length > size ? () => setStart(start + size < offered.length ? start + size : 0) : undefined,
    onPress,
  };
}
