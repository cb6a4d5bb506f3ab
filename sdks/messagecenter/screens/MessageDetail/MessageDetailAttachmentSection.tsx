/*
 * Lists the attachments of a message as rows that download on press, with name, size and an icon.
 * One row is returned as it is; more are put in a drawer behind a link that tells their count. The
 * rows and the drawer share the state of one useAttachmentDownload call, which closes the drawer
 * itself once the file's data has arrived or failed.
 */
import { View } from 'react-native';

import { formatBytes, formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Drawer, Link, LoadingIndicator, Text, Touchable } from '@ui';

import type { Attachment } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { useAttachmentDownload } from './useAttachmentDownload';

/** A single file is offered in the thread, several in a drawer. */
export function MessageDetailAttachmentSection({ attachments, msgUid }: { attachments: Attachment[]; msgUid: string }) {
  const {
    content: { messageDetail: labels },
    getIcon,
    getIconNode,
    styles: { messageDetail: styles, page },
  } = useMessageCenterContextOnly();
  const { drawer, loadingId, onDownloadIconPress, openDrawer } = useAttachmentDownload(msgUid);
  // One running download disables each row, not just its own, because the hook remembers a single
  // id. The row with that id shows a spinner, the others a greyed icon.
  const downloadIconsDisabled = loadingId !== undefined;

  // A size that is missing or not a number becomes 0 before it is formatted, so the text never
  // shows NaN.
  const rows = attachments.map((attachment) => (
    <Touchable
      key={attachment.id}
      disabled={downloadIconsDisabled}
      onPress={() => onDownloadIconPress(attachment)}
      style={styles.attachment}
      testID="messageCenter.messageDetail.downloadAttachmentIcon"
    >
      <View style={styles.grow}>
        <Text h5 numberOfLines={1}>
          {attachment.name}
        </Text>
        <Text bodySmall style={page.secondary} testID="messageCenter.messageDetail.message.attachmentSection.fileSize">
          {formatBytes(Number(attachment.size) || 0)}
        </Text>
      </View>
      <View style={styles.download}>
        {loadingId === attachment.id ? (
          <LoadingIndicator testID="messagecenter.messageDetails.loadingDownloadAttachment" />
        ) : (
          <View aria-label={labels.downloadAttachmentAccessibility} role="img">
            {getIcon(Icon.DOCUMENT, { style: [styles.docIcon, downloadIconsDisabled && styles.docIconDisabled] })}
          </View>
        )}
      </View>
    </Touchable>
  ));
  // The rows are built before this choice, so both ways offer the same row. MessageContent renders
  // the section only for a list that is not empty, so the link below counts two or more.
  if (rows.length === 1) return rows;

  return (
    <>
      <Link
        icon={getIconNode(Icon.ATTACH)}
        label={formatLabel(labels.viewAttachments, { count: rows.length })}
        onPress={openDrawer}
        role="button"
      />
      <Drawer {...drawer} title={labels.openDrawerTitle}>
        <View style={page.section}>{rows}</View>
      </Drawer>
    </>
  );
}
