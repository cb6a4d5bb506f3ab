import { formatBytes } from '@core/format';
import { Attachment } from '@ui';

import type { PendingAttachment } from '../../services/types';
import { useChatAttachment } from './useChatAttachment';

interface ChatAttachmentProps {
  attachment: PendingAttachment;
  hasUploadFailed: boolean;
  isChatAttachmentUploading: boolean;
  progressValue: number;
}

export function ChatAttachment(props: ChatAttachmentProps) {
  const { attachment, hasUploadFailed, isChatAttachmentUploading, progressValue } = props;
  const { errorMessage, onRemoveChatAttachmentPress, uploadFailed } = useChatAttachment();
  const { copyError, name, size = 0 } = attachment;
  const uploadError = hasUploadFailed ? uploadFailed : undefined;
  return (
    <Attachment
      errorMessage={copyError ? errorMessage(copyError) : uploadError}
      label={name}
      onIconPress={isChatAttachmentUploading ? undefined : onRemoveChatAttachmentPress}
      progress={progressValue}
      subtitle={formatBytes(size)}
      testID="chatbot.attachment.attachFile"
      uploading={isChatAttachmentUploading}
    />
  );
}
