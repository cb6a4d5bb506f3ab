/*
 * Holds the logic behind the attachment drawer: asking for access, picking a file, previewing one
 * and wording the errors. The drawer steps aside while the picker or a preview is opened and is
 * brought back through the parent's setter. Checking and uploading are left to `attachments.add`,
 * which records their outcome on the file itself.
 */
import { useState } from 'react';

import { openAppSettings, PermissionCategories, requestAccessPermission } from '@core/device';
import { documentPicker, DocumentUploadCategories, FileCopyError } from '@core/files';
import { formatBytes, formatLabel } from '@core/format';
import { files } from '@platform/files';

import { useMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';
import type { Attachments } from './useAttachments';
import type { DraftFile } from './validateFiles';

export interface AttachmentDrawerProps {
  attachments: Attachments;
  setShowAttachmentDrawer: (isShown: boolean) => void;
  showAttachmentDrawer: boolean;
}

export function useAttachmentDrawer({ attachments, setShowAttachmentDrawer }: AttachmentDrawerProps) {
  const {
    content: labels,
    getIconNode,
    logger,
    metrics,
    singleFileUploadSizeLimit,
    totalUploadSizeLimit,
  } = useMessageCenterContext('attachmentDrawer');
  const [showPermissionDeniedError, setShowPermissionDeniedError] = useState(false);
  // Holds one id only, so a second preview that fails moves the message to that file.
  const [unavailablePreviewId, setUnavailablePreviewId] = useState<number>();

  const { validationErrors } = labels;
  const singleSize = formatBytes(singleFileUploadSizeLimit, 0);
  const totalSize = formatBytes(totalUploadSizeLimit, 0);
  // The record type demands a text for each reason, so a new `FileCopyError` won't compile until
  // it has one.
  const errorMessages: Record<FileCopyError, string> = {
    [FileCopyError.DUPLICATE]: validationErrors.duplicateFile,
    [FileCopyError.EXCEEDS_INDIVIDUAL_FILE_SIZE]: formatLabel(validationErrors.fileSize, { maxSize: singleSize }),
    [FileCopyError.EXCEEDS_TOTAL_ATTACHMENT_SIZE]: formatLabel(validationErrors.totalSize, { maxSize: totalSize }),
    [FileCopyError.GENERIC]: validationErrors.genericError,
    [FileCopyError.INVALID_FILE_TYPE]: validationErrors.invalidFileType,
    [FileCopyError.PASSWORD_PROTECTED]: validationErrors.passwordProtected,
  };

  async function attachFile() {
    metrics.trackAction(MESSAGE_CENTER_TAGS.ACTIONS.UPLOAD_ATTACHMENT_MODAL_ATTACH_FILE_LINK);
    const isGranted = await requestAccessPermission(PermissionCategories.FILES);
    // Also clears the error of an earlier refusal once access is granted.
    setShowPermissionDeniedError(!isGranted);
    if (!isGranted) return;
    setShowAttachmentDrawer(false);
    try {
      const picking = documentPicker(DocumentUploadCategories.EXCEL_WORD_PDF, { pickMultiple: false });
      // Runs whether the picker succeeds or fails, and before the upload starts, so the drawer is
      // back in time to show the progress.
      const [file] = await picking.finally(() => setShowAttachmentDrawer(true));
      // An empty pick is turned into an error so that it takes the same way out as a picker that
      // fails.
      if (!file) throw new Error('The picker was closed');
      await attachments.add(file);
      // Closed meanwhile, it comes back to tell how the upload has ended.
      setShowAttachmentDrawer(true);
    } catch (error) {
      // A failed upload doesn't end up here, because `add` catches it and marks the file instead.
      logger.warn("user hasn't selected any file ", { error });
    }
  }

  // After a successful open the drawer stays closed. Only a failure brings it back, with the
  // message on the row of that file.
  async function previewFile({ fileCopyUri = '', id, type }: DraftFile) {
    setShowAttachmentDrawer(false);
    try {
      await files.open(fileCopyUri, type);
    } catch {
      setUnavailablePreviewId(id);
      setShowAttachmentDrawer(true);
    }
  }

  // A failed preview takes precedence over the reason a file was refused, as a row has room for
  // one message.
  return {
    errorMessage: ({ copyError, id }: DraftFile) =>
      id === unavailablePreviewId ? labels.previewUnavailableErrorMessage : copyError && errorMessages[copyError],
    getIconNode,
    hint: formatLabel(labels.hint, { singleSize, totalSize }),
    labels,
    onAttachFilePress: () => void attachFile(),
    onOpenSettingPress: openAppSettings,
    onPreviewFilePress: (file: DraftFile) => void previewFile(file),
    showPermissionDeniedError,
  };
}
