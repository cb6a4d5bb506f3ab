/*
 * Turns the state of a pending file into the message shown with it, and offers its removal. The
 * outcome of an upload is looked at before the error from copying the file.
 */
import { FileCopyError } from '@core/files';
import { formatBytes, formatLabel } from '@core/format';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { PendingAttachment } from '../../services/types';

export function useChatAttachment() {
  const { content, setState, state } = useChatbotContextOnly();
  const { totalUploadSizeLimit, validationErrors } = content.blockKit.chatAttachmentUpload;

  function errorMessage({ copyError, upload }: PendingAttachment): string | undefined {
    if (upload === 'failed') return validationErrors.uploadFailed;
    if (upload === 'unsettled') return validationErrors.uploadUnsettled;
    switch (copyError) {
      case undefined:
        return undefined;
      case FileCopyError.EXCEEDS_INDIVIDUAL_FILE_SIZE:
        // Two placeholders are filled in turn: `{size}` by a plain replace with the limit from the
        // state, then maxTotalFileSize by formatLabel with the limit from the content.
        return formatLabel(validationErrors.maxTotalSize.replace('{size}', String(state.fileSizeUploadLimit)), {
          maxTotalFileSize: formatBytes(totalUploadSizeLimit, 0),
        });
      case FileCopyError.DUPLICATE:
        return validationErrors.duplicateFile;
      case FileCopyError.INVALID_FILE_TYPE:
        return validationErrors.invalidFileType;
      default:
        return validationErrors.genericError;
    }
  }

  return {
    errorMessage,
    // Takes the file out of the shared state along with its error.
    onRemoveChatAttachmentPress: () => setState({ attachment: undefined }),
  };
}
