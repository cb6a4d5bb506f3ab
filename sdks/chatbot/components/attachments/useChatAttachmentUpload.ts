/*
 * Lets the member pick a file and leaves it in the chatbot's state as the pending attachment;
 * nothing is sent from here. A press asks for permission, opens the picker, checks the file and
 * stores it, in that order.
 */
import { useState } from 'react';

import { PermissionCategories, requestAccessPermission } from '@core/device';
import { checkAttachmentFileType, documentPicker, DocumentUploadCategories, FileCopyError } from '@core/files';
import { watchMember } from '@core/lifecycle';
import { consoleLog } from '@core/utils';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { PendingAttachment } from '../../services/types';
import { CHATBOT_ANALYTIC_TAGS } from '../../tags';

export function useChatAttachmentUpload(chatId?: string) {
  const { content, metrics, setState } = useChatbotContextOnly();
  const [showPermissionDeniedError, setShowPermissionDeniedError] = useState(false);

  // Size is checked first, so a file both too large and of a wrong type is refused for its size.
  // One exactly at the limit passes, and a missing size counts as 0.
  function findCopyError({ size = 0, type }: PendingAttachment): FileCopyError | undefined {
    if (size > content.blockKit.chatAttachmentUpload.totalUploadSizeLimit) {
      return FileCopyError.EXCEEDS_INDIVIDUAL_FILE_SIZE;
    }
    return checkAttachmentFileType(type) ? undefined : FileCopyError.INVALID_FILE_TYPE;
  }

  /** A refused file is kept all the same, so that the input can say why. */
  const validateUploadedFile = (file: PendingAttachment) => ({ ...file, copyError: findCopyError(file) });

  async function onChatAttachmentUploadPress(): Promise<void> {
    metrics.trackAction(CHATBOT_ANALYTIC_TAGS.chatAttachmentUpload.action.ATTACH_FILE_SELECTED);
    // Started before the first await, to cover the time spent in the permission request and the
    // picker. A file picked after the member has left is dropped.
    const hasMemberLeft = watchMember();
    const isGranted = await requestAccessPermission(PermissionCategories.FILES);
    // Set on either outcome, so a later grant takes the alert away.
    setShowPermissionDeniedError(!isGranted);
    if (!isGranted) return;
    try {
      const [file] = await documentPicker(DocumentUploadCategories.EXCEL_WORD_PDF_IMAGE);
      if (file && !hasMemberLeft())
        setState({ attachment: { ...validateUploadedFile(file), ...(chatId && { chatId }) } });
    } catch (error) {
      // When the picker rejects, the attachment in the state stays as it was.
      consoleLog.warn("user hasn't selected any file ", error);
    }
  }

  return { onChatAttachmentUploadPress, showPermissionDeniedError, validateUploadedFile };
}
