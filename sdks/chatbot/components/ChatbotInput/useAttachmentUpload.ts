import { useState } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import { formatLabel } from '@core/format';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { blockKitFactory, generateNodeID } from '../../utils/nodes';

export function useAttachmentUpload() {
  const { chatbotService, content, logger, setState, state } = useChatbotContextOnly();
  const { attachment, liveAgent } = state;
  const [failedId, setFailedId] = useState<number>();
  const [progress, setProgress] = useState(0);
  const [isUploading, setIsUploading] = useState(false);

  function follow(isRunning: boolean): void {
    setIsUploading(isRunning);
    eventBus.emit(ChatbotEvent.CHAT_ATTACHMENT_UPLOAD, { isUploading: isRunning });
  }

  /** Gives whether there is nothing left to send. What could not be sent stays, for another try. */
  async function upload(): Promise<boolean> {
    if (!attachment) return true;
    if (attachment.copyError) return false;
    setFailedId(undefined);
    setProgress(0);
    follow(true);
    try {
      const conversationId = attachment.chatId ?? liveAgent?.conversationId ?? state.conversationId;
      await chatbotService.uploadChatAttachment({ conversationId, file: attachment }, ({ loaded, total }) =>
        setProgress(total > 0 ? loaded / total : 0),
      );
      const text = formatLabel(content.chat.fileSent, { name: attachment.name });
      const bubble = blockKitFactory.buildUserChatBubble(generateNodeID(), text);
      setState(({ messages }) => ({ attachment: undefined, messages: [...messages, bubble] }));
      return true;
    } catch (error) {
      logger.warn('Failed to upload the chat attachment', { error });
      setFailedId(attachment.id);
      return false;
    } finally {
      follow(false);
    }
  }

  return { hasFailed: attachment !== undefined && attachment.id === failedId, isUploading, progress, upload };
}
