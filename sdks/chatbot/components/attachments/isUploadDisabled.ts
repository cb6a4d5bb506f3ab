import { Chat } from '@core/models';

import type { ChatBubbleBlock } from '../../services/types';
import { type ChatbotState, LiveAgentStep } from '../../state';

const isRequest = ({ attachment }: ChatBubbleBlock) =>
  attachment?.requestType === Chat.ChatAttachmentRequestTypeEnum.RequestAttachment;

/** Only an agent who is there can take a file: one at a time, and for the latest request. */
export function isUploadDisabled(
  bubble: ChatBubbleBlock,
  { attachment, liveAgent, messages }: Pick<ChatbotState, 'attachment' | 'liveAgent' | 'messages'>,
): boolean {
  const latestRequest = messages
    .flatMap(({ uiBlocks }) => uiBlocks)
    .filter((block) => block.type === Chat.BlockKitItemType.CHAT_BUBBLE)
    .findLast(isRequest);
  if (isRequest(bubble) && bubble !== latestRequest) return true;
  return Boolean(attachment) || liveAgent?.currentStep !== LiveAgentStep.AGENT_CHAT_ACTIVE;
}
