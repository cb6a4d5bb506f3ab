/*
 * Joins the descriptions of newly added messages into one text and passes it to useSpokenText. The
 * count already handled and the text share one state, set while rendering.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { describeBlock } from '../../utils/spokenChat';
import { LONGEST_ANSWER } from './toRows';

/** Reads out what comes in while the member is in the chat, as a whole and once. */
export function useSpokenReply() {
  const { content, state } = useChatbotContextOnly();
  const { messages } = state;
  const isFocused = useIsFocused();
  const [last, setLast] = useState({ count: messages.length, text: '' });
  // The count moves on even without focus, so what came in meanwhile isn't read out on return. The
  // next render finds equal counts and stops.
  if (messages.length !== last.count) {
    const added = isFocused ? messages.slice(last.count) : [];
    const texts = added
      .filter(({ uiBlocks }) => uiBlocks.length <= LONGEST_ANSWER)
      .flatMap(({ uiBlocks }) => uiBlocks.map((block) => describeBlock(block, content)));
    setLast({ count: messages.length, text: texts.filter(Boolean).join(' ') });
  }
  useSpokenText(last.text);
}
