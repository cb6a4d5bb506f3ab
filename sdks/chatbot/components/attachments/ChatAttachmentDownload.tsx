/*
 * Shows a file of the chat as one touchable row with its name and size. Pressing it starts the
 * download in useChatAttachmentDownload, whose status comes back to drive the row: busy and
 * without the icon while in progress, with a message after a failure. PENDING and SUCCESS look
 * alike, so a finished file can be fetched again in the same way.
 */
import { View } from 'react-native';

import { formatBytes, formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Attachment, Touchable } from '@ui';

import type { ChatBubbleBlock } from '../../services/types';
import { ChatAttachmentDownloadState, useChatAttachmentDownload } from './useChatAttachmentDownload';

interface ChatAttachmentDownloadProps {
  chatAttachment: ChatBubbleBlock;
  index: number;
}

export function ChatAttachmentDownload({ chatAttachment, index }: ChatAttachmentDownloadProps) {
  const { chatAttachmentDownloadStatus, content, getIcon, onAttachmentDownloadPress, styles } =
    useChatAttachmentDownload(chatAttachment);
  const { container, downloadAttachmentContainer, downloadIcon } = styles.blockKit.chatAttachmentDownload.styles;
  const texts = content.blockKit.chatAttachmentDownload;
  // Without a file the row still renders, with no name and a size of 0 bytes.
  const { fileName: name = '', fileSize = 0 } = chatAttachment.attachment?.file ?? {};
  const size = formatBytes(fileSize);
  const isLoading = chatAttachmentDownloadStatus === ChatAttachmentDownloadState.IN_PROGRESS;
  // The message goes away once another attempt is in progress.
  const hasFailed = chatAttachmentDownloadStatus === ChatAttachmentDownloadState.ERROR;

  return (
    <Touchable
      aria-busy={isLoading}
      aria-label={formatLabel(texts.label, { name, size })}
      onPress={() => void onAttachmentDownloadPress()}
      style={container}
      testID={`chatbot.blockkit.chatAttachmentDownload.${index}`}
    >
      <View style={downloadAttachmentContainer}>
        <Attachment
          errorMessage={hasFailed ? texts.downloadFailed : undefined}
          label={name}
          loading={isLoading}
          subtitle={size}
        />
      </View>
      {!isLoading && getIcon(Icon.DOWNLOAD, { style: downloadIcon })}
    </Touchable>
  );
}
