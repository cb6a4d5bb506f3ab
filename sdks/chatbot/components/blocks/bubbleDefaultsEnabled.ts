import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../../ChatbotContext';
import { LiveAgentStep } from '../../state';

const AGENT_STEPS = [LiveAgentStep.AGENT_CHAT_ACTIVE, LiveAgentStep.SURVEY_ACTIVE];

/** False once an agent has written, whose messages don't tear the member away from what they are reading. */
export function bubbleDefaultsEnabled({
  state,
}: {
  state: Pick<ChatbotContextValue['state'], 'liveAgent' | 'messages'>;
}) {
  const newest = state.messages.at(-1)?.uiBlocks[0];
  return !(
    state.liveAgent &&
    AGENT_STEPS.includes(state.liveAgent.currentStep) &&
    newest?.type === Chat.BlockKitItemType.CHAT_BUBBLE &&
    !newest.isUser
  );
}
