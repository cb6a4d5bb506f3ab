/*
 * Offers a link for picking a file, with the size limit and an alert when access to files was
 * refused. useChatAttachmentUpload puts the picked file into the state, and isUploadDisabled reads
 * it from there, so the link stays disabled as long as a file is pending.
 */
import { Icon } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatBubbleBlock } from '../../services/types';
import { isUploadDisabled } from './isUploadDisabled';
import { useChatAttachmentUpload } from './useChatAttachmentUpload';

interface ChatAttachmentUploadProps {
  chatAttachment: ChatBubbleBlock;
  index: number;
}

export function ChatAttachmentUpload({ chatAttachment, index }: ChatAttachmentUploadProps) {
  const { content, getIconNode, state, styles } = useChatbotContextOnly();
  const { info, permissionDenied, title } = content.blockKit.chatAttachmentUpload;
  // The chat's id goes along to be stored with the file. Without an attachment on the bubble it is
  // left out.
  const { onChatAttachmentUploadPress, showPermissionDeniedError } = useChatAttachmentUpload(
    chatAttachment.attachment?.chatId,
  );

  return (
    <>
      <Link
        disabled={isUploadDisabled(chatAttachment, state)}
        icon={getIconNode(Icon.ATTACH)}
        label={title}
        onPress={() => void onChatAttachmentUploadPress()}
        role="button"
        testID={`chatbot.blockkit.uploadChatAttachmentIcon.${index}`}
      />
      {chatAttachment.attachment && (
        <Text style={styles.blockKit.chatAttachmentUpload.styles.text}>
          {info.replace('{size}', String(state.fileSizeUploadLimit))}
        </Text>
      )}
      {showPermissionDeniedError && (
        <InlineAlert networkRelated={false} type="error">
          {permissionDenied}
        </InlineAlert>
      )}
    </>
  );
}
