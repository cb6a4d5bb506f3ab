/*
 * Follows the text and tells the agent's chat when typing starts and stops. Typing is derived, not
 * stored: it holds while an agent is active and the text is neither empty nor equal to the text at
 * the last pause. The effect on that one boolean sends the start, and its cleanup sends the stop.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { consoleLog } from '@core/utils';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { TypingActivity } from '../../contract';
import { LiveAgentStep } from '../../state';

/** Lets an agent know when the member begins to write, and when they pause. */
export function useTypingNotices(text: string): void {
  const { chatbotService, state } = useChatbotContextOnly();
  const { inputTypingTimeoutDelay, liveAgent } = state;
  const isHeard = liveAgent?.currentStep === LiveAgentStep.AGENT_CHAT_ACTIVE;
  const [pausedAt, setPausedAt] = useState('');
  const isTyping = isHeard && text !== '' && text !== pausedAt;

  // Each change of the text restarts the timer. If "Hel" stays untouched for the whole delay, it
  // becomes pausedAt and typing ends; "Hell" starts it again.
  useEffect(() => {
    const pause = setTimeout(() => setPausedAt(text), inputTypingTimeoutDelay);
    return () => clearTimeout(pause);
  }, [inputTypingTimeoutDelay, text]);

  const report = useEffectEvent((activity: TypingActivity) => {
    // Once the agent has left, the bot would get the notice.
    if (!isHeard) return;
    const message = { metadata: { data: {}, type: activity }, text: activity, value: activity };
    chatbotService
      .sendMessage({ isLiveChatConversation: true, messages: [message] })
      .catch((error: unknown) => consoleLog.warn('The agent could not be told about typing', error));
  });
  useEffect(() => {
    if (!isTyping) return undefined;
    report(TypingActivity.TYPING_STARTED);
    return () => report(TypingActivity.TYPING_STOPPED);
  }, [isTyping]);
}
