import { useState } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import { formatLabel } from '@core/format';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { PendingAttachment } from '../../services/types';
import { blockKitFactory, generateNodeID } from '../../utils/nodes';

export function useAttachmentUpload() {
  const { chatbotService, content, logger, setState, state } = useChatbotContextOnly();
  const { attachment, liveAgent } = state;
  const [failedId, setFailedId] = useState<number>();
  const [progress, setProgress] = useState(0);

  /** Changes the file only while it is still the one to send. */
  const change = (id: number, update?: Partial<PendingAttachment>) =>
    setState(({ attachment: current }) =>
      current?.id === id ? { attachment: update && { ...current, ...update } } : {},
    );

  /** Kept with the file, for a member who leaves the chat meanwhile and comes back. */
  function follow(id: number, isUploading: boolean): void {
    change(id, { isUploading });
    eventBus.emit(ChatbotEvent.CHAT_ATTACHMENT_UPLOAD, { isUploading });
  }

  /** Gives whether there is nothing left to send. What could not be sent stays, for another try. */
  async function upload(): Promise<boolean> {
    if (!attachment) return true;
    if (attachment.copyError) return false;
    setFailedId(undefined);
    setProgress(0);
    follow(attachment.id, true);
    try {
      const conversationId = attachment.chatId ?? liveAgent?.conversationId ?? state.conversationId;
      await chatbotService.uploadChatAttachment({ conversationId, file: attachment }, ({ loaded, total }) =>
        setProgress(total > 0 ? loaded / total : 0),
      );
      const text = formatLabel(content.chat.fileSent, { name: attachment.name });
      const bubble = blockKitFactory.buildUserChatBubble(generateNodeID(), text);
      change(attachment.id);
      setState(({ messages }) => ({ messages: [...messages, bubble] }));
      return true;
    } catch (error) {
      logger.warn('Failed to upload the chat attachment', { error });
      setFailedId(attachment.id);
      return false;
    } finally {
      follow(attachment.id, false);
    }
  }

  return {
    hasFailed: attachment !== undefined && attachment.id === failedId,
    isUploading: attachment?.isUploading ?? false,
    progress,
    upload,
  };
}
