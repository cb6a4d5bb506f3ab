import { useState } from 'react';

import { extensionOf, FileCopyError, isPasswordProtectedFile, type PickedFile } from '@core/files';
import { formatLabel, pluralize } from '@core/format';

import type { Attachment } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { getAttachmentType } from '../../services/adapters/details';
import { type DraftFile, validateFile } from './validateFiles';

function toAttachment({ fileIdentifier, name, size }: DraftFile): Attachment {
  if (!fileIdentifier || !size) throw new Error('fileIdentifier or size is missing');
  return { id: fileIdentifier, name, size: String(size), type: getAttachmentType(extensionOf(name)) };
}

/** The files of a message that is being written. Each is checked and uploaded as it is added. */
export function useAttachments(initialFiles: DraftFile[] = []) {
  const context = useMessageCenterContextOnly();
  const { content, logger, messageCenterService, singleFileUploadSizeLimit } = context;
  const [files, setFiles] = useState(initialFiles);
  const uploaded = files.filter((file) => file.uploaded);

  // Changes nothing once the file is off the list, so one that is removed while it uploads stays removed.
  const update = (id: number, changes: Partial<DraftFile>) =>
    setFiles((listed) => listed.map((file) => (file.id === id ? { ...file, ...changes } : file)));

  async function uploadAttachment(file: PickedFile) {
    try {
      const { documentNumber } = await messageCenterService.uploadAttachment(file, ({ loaded, total }) =>
        update(file.id, { progress: loaded / total }),
      );
      update(file.id, { fileIdentifier: documentNumber, uploaded: true });
    } catch (error) {
      logger.error('error in upload attachment api call', { error });
      update(file.id, { copyError: FileCopyError.GENERIC, uploaded: false });
    }
  }

  /** Resolves once the file has been refused, or its upload has ended either way. */
  async function add(picked: PickedFile): Promise<void> {
    // A file that is too large anyway is not read into memory.
    const isPasswordProtected =
      (picked.size ?? 0) <= singleFileUploadSizeLimit && (await isPasswordProtectedFile(picked));
    const copyError = validateFile({ ...picked, isPasswordProtected }, files, context);
    setFiles((listed) => [...listed, { ...picked, copyError, uploaded: copyError ? false : undefined }]);
    if (!copyError) await uploadAttachment(picked);
  }

  function getAttachmentCountAccessibilityLabel(module: string): string {
    const count = uploaded.length;
    const { attachmentIconAccessibilityLabel, attachmentIconPlural, attachmentIconSingular } = content.common;
    const attachmentLabel = pluralize(count, attachmentIconSingular, attachmentIconPlural);
    return count > 0 ? formatLabel(attachmentIconAccessibilityLabel, { attachmentLabel, count, module }) : '';
  }

  return {
    add,
    count: uploaded.length,
    files,
    getAttachmentCountAccessibilityLabel,
    getAttachments: () => uploaded.map(toAttachment),
    hasInvalidAttachments: files.some(({ copyError }) => copyError),
    isUploading: files.some((file) => file.uploaded === undefined),
    remove: (id: number) => setFiles((listed) => listed.filter((file) => file.id !== id)),
  };
}

export type Attachments = ReturnType<typeof useAttachments>;
