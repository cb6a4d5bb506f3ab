/*
 * Decides which choices are on offer, which of them are in sight and what a press does. The
 * records are filtered first and then sliced from a start index kept in state, which onMorePress
 * moves on by a page. A press either follows a tag or sends the choice to the bot as the member's
 * own message.
 */
import { useState } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import { Chat } from '@core/models';
import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatButtonRecord } from '../../services/types';
import { handleBotInput } from '../../utils/handleInput';
import { describeChoices } from '../../utils/spokenChat';

const isNavigation = ({ type }: ChatButtonRecord) => type === Chat.BlockKitChatButtonTypes.Navigation;

interface ChatButtonOptions {
  chatButton: ChatButtonRecord[];
  pageSize: number;
}

/** The choices of one page. A button that leads nowhere is not offered. */
export function useChatButton({ chatButton, pageSize }: ChatButtonOptions) {
  const context = useChatbotContextOnly();
  const { canFollowTag, content, metrics, tagNavigation } = context;
  const [{ isTurned, start }, setPage] = useState({ isTurned: false, start: 0 });
  // Filtering comes before slicing, so dropped buttons leave no gaps in a page.
  const offered = chatButton.filter((button) => !isNavigation(button) || canFollowTag(button.value));
  // A page size of zero or less turns paging off and puts everything on one page.
  const size = pageSize > 0 ? pageSize : offered.length;
  const buttons = offered.slice(start, start + size);
  // With 7 choices and a size of 3, start runs 0, 3, 6 and then returns to 0, because 6 + 3 is not
  // below 7.
  const next = start + size < offered.length ? start + size : 0;
  // Nothing is spoken until the member turns a page; from then on isTurned stays true, also back
  // on the first page.
  useSpokenText(isTurned ? describeChoices(buttons, content) : '');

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
    buttons,
    onMorePress: offered.length > size ? () => setPage({ isTurned: true, start: next }) : undefined,
    onPress,
  };
}
