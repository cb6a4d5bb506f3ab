/*
 * Shows the pending file with its name, size, progress and any error. The error text and the
 * removal come from useChatAttachment, and the upload's progress from the parent.
 */
import { formatBytes } from '@core/format';
import { Attachment } from '@ui';

import type { PendingAttachment } from '../../services/types';
import { useChatAttachment } from './useChatAttachment';

interface ChatAttachmentProps {
  attachment: PendingAttachment;
  isChatAttachmentUploading: boolean;
  /**
   * A fraction from 0 to 1, as useAttachmentUpload works it out.
   */
  progressValue: number;
}

export function ChatAttachment(props: ChatAttachmentProps) {
  const { attachment, isChatAttachmentUploading, progressValue } = props;
  const { errorMessage, onRemoveChatAttachmentPress } = useChatAttachment();
  // A file of unknown size is shown as 0 bytes.
  const { name, size = 0 } = attachment;
  return (
    <Attachment
      errorMessage={errorMessage(attachment)}
      label={name}
      onIconPress={isChatAttachmentUploading ? undefined : onRemoveChatAttachmentPress}
      progress={progressValue}
      subtitle={formatBytes(size)}
      testID="chatbot.attachment.attachFile"
      uploading={isChatAttachmentUploading}
    />
  );
}
