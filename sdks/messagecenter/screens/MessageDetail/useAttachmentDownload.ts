/*
 * Fetches an attachment, writes it to a file and opens the preview, and holds the state of the
 * drawer that lists several. The id being loaded is the shared signal: it is set before the
 * request and cleared at the very end, and the rows use it to block further presses. Nothing in
 * here refuses a second call, so whoever renders the rows must disable them meanwhile.
 */
import { useState } from 'react';

import { showErrorModal } from '@core/events';
import { extensionOf, writeAndPreviewFile } from '@core/files';
import { formatLabel } from '@core/format';
import { EncodingType, MessageCenter } from '@core/models';

import type { Attachment } from '../../contract';
import { useMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';

const { ACTIONS, STATES } = MESSAGE_CENTER_TAGS;

/** Downloads one attachment at a time, from the thread or from the drawer that lists several. */
export function useAttachmentDownload(msgUid: string) {
  const { content, logger, messageCenterService, metrics } = useMessageCenterContext('messageDetail');
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);
  const [loadingId, setLoadingId] = useState<string>();

  async function download(attachment: Attachment) {
    const { id, name, type } = attachment;
    // The tag names the kind of file only: a file's name can tell of someone's health.
    metrics.trackAction(formatLabel(ACTIONS.DOWNLOAD_ATTACHMENT_VIEW_DOCUMENT, { documentType: type }));
    setLoadingId(id);
    try {
      // The drawer closes on success and failure alike, and before the preview or the error modal
      // appears. A rejection still passes through to the catch below.
      const data = await messageCenterService
        .getAttachment(attachment, msgUid)
        .finally(() => setIsDrawerVisible(false));
      // A generic type says nothing about the format, so the extension is taken from the name; for
      // others the type itself serves, for instance "PDF" becomes "pdf". The name loses its last
      // extension only: "scan.v2.pdf" is passed on as "scan.v2".
      const extension = type === MessageCenter.AttachmentType.GENERIC_FILE ? extensionOf(name) : type.toLowerCase();
      await writeAndPreviewFile(
        name.replace(/\.\w+$/, ''),
        extension,
        data,
        EncodingType.BASE64,
        content.downloadCompleteNotification,
      );
    } catch (error) {
      logger.error('Failed to open an attachment', { error });
      showErrorModal();
    } finally {
      // Runs after the preview step too, so the rows stay disabled until that has finished or
      // failed.
      setLoadingId(undefined);
    }
  }

  return {
    drawer: {
      onRequestClose: () => setIsDrawerVisible(false),
      visible: isDrawerVisible,
    },
    loadingId,
    onDownloadIconPress: (attachment: Attachment) => void download(attachment),
    openDrawer() {
      metrics.trackState(STATES.DOWNLOAD_ATTACHMENT_MODAL);
      setIsDrawerVisible(true);
    },
  };
}
