/*
 * Fetches an attachment, writes it to a file and previews it, keeping a status for the row that
 * shows it. The status runs from PENDING through IN_PROGRESS to SUCCESS or ERROR, and a new
 * attempt takes the same way again. A failed download ends in the status and the log, not in a
 * rejected promise.
 */
import { useState } from 'react';

import { getExtensionFromMimeType, writeAndPreviewFile } from '@core/files';
import { EncodingType } from '@core/models';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatBubbleBlock } from '../../services/types';
import { CHATBOT_ANALYTIC_TAGS } from '../../tags';

export enum ChatAttachmentDownloadState {
  ERROR = 'error',
  IN_PROGRESS = 'inProgress',
  PENDING = 'pending',
  SUCCESS = 'success',
}

const State = ChatAttachmentDownloadState;

export function useChatAttachmentDownload(chatAttachment: ChatBubbleBlock) {
  const { chatbotService, content, getIcon, logger, metrics, styles } = useChatbotContextOnly();
  const [chatAttachmentDownloadStatus, setStatus] = useState(State.PENDING);

  async function downloadChatAttachment({ attachment }: ChatBubbleBlock): Promise<void> {
    try {
      // Thrown inside the try, so a missing attachment ends like a failed request, without passing
      // IN_PROGRESS.
      if (!attachment) throw new Error('Chat ID and File ID are required to download the attachment');
      const { chatId, file: { fileId, fileName = '', fileType } = {} } = attachment;
      // The last five digits of the clock in milliseconds tell repeated downloads apart: "report"
      // at 1700000012345 becomes "report_12345".
      const name = `${fileName}_${String(Date.now()).slice(-5)}`;
      setStatus(State.IN_PROGRESS);
      const data = await chatbotService.downloadChatAttachment({ attachmentId: fileId, conversationId: chatId });
      const { downloadComplete } = content.blockKit.chatAttachmentDownload;
      // Awaited, so an error in writing or previewing counts as a failed download too.
      await writeAndPreviewFile(name, getExtensionFromMimeType(fileType), data, EncodingType.BASE64, downloadComplete);
      setStatus(State.SUCCESS);
    } catch (error) {
      setStatus(State.ERROR);
      logger.error('Failed to download Chat Attachment document', { error });
    }
  }

  function onAttachmentDownloadPress(): Promise<void> {
    metrics.trackAction(CHATBOT_ANALYTIC_TAGS.chatAttachmentDownload.action.DOWNLOAD_SELECTED);
    return downloadChatAttachment(chatAttachment);
  }

  return {
    chatAttachmentDownloadStatus,
    content,
    downloadChatAttachment,
    getIcon,
    onAttachmentDownloadPress,
    styles,
  };
}
