/*
 * Uploads the file that waits in the chat's state. Its phase is kept on the file in the shared
 * state, so it outlives the component, whereas the progress is local and starts from 0 again.
 * Success takes the file out and adds a bubble with its name; a failed upload resolves to false
 * instead of rejecting.
 */
import { useState } from 'react';

import { isAnswerLost } from '@core/errors';
import { ChatbotEvent, eventBus } from '@core/events';
import { formatLabel } from '@core/format';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { PendingAttachment } from '../../services/types';
import { blockKitFactory, generateNodeID } from '../../utils/nodes';

export function useAttachmentUpload() {
  const { chatbotService, content, logger, setState, state } = useChatbotContextOnly();
  const { attachment, liveAgent } = state;
  const [progress, setProgress] = useState(0);

  /** Kept with the file, for a member who leaves the chat meanwhile and comes back. */
  const setUpload = (id: number, upload: PendingAttachment['upload']) =>
    setState(({ attachment: current }) => (current?.id === id ? { attachment: { ...current, upload } } : {}));

  /** Gives whether there is nothing left to send. What could not be sent stays, for another try. */
  async function upload(): Promise<boolean> {
    // A file that was refused never goes.
    if (!attachment || attachment.copyError) return true;
    // The state may hold another file by the time this one is done, so later changes to the
    // attachment compare this id first.
    const { id } = attachment;
    setProgress(0);
    setUpload(id, 'running');
    eventBus.emit(ChatbotEvent.CHAT_ATTACHMENT_UPLOAD, { isUploading: true });
    try {
      // The chat named on the file comes first, then the agent's, then the bot's.
      const conversationId = attachment.chatId ?? liveAgent?.conversationId ?? state.conversationId;
      // A total of 0 gives progress 0 instead of a division by zero; 50 of 200 gives 0.25.
      await chatbotService.uploadChatAttachment({ conversationId, file: attachment }, ({ loaded, total }) =>
        setProgress(total > 0 ? loaded / total : 0),
      );
      const text = formatLabel(content.chat.fileSent, { name: attachment.name });
      const bubble = blockKitFactory.buildUserChatBubble(generateNodeID(), text);
      setState(({ attachment: current, messages }) => ({
        attachment: current?.id === id ? undefined : current,
        messages: [...messages, bubble],
      }));
      return true;
    } catch (error) {
      logger.warn('Failed to upload the chat attachment', { error });
      setUpload(id, isAnswerLost(error) ? 'unsettled' : 'failed');
      return false;
    } finally {
      // Runs after success and failure alike, so each `true` sent above is followed by a `false`.
      eventBus.emit(ChatbotEvent.CHAT_ATTACHMENT_UPLOAD, { isUploading: false });
    }
  }

  return {
    isUploading: attachment?.upload === 'running',
    progress,
    upload,
  };
}
