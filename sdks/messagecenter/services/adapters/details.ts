import { DateTime } from 'luxon';

import { MessageCenter } from '@core/models';
import { AbstractAdapter } from '@core/service';
import { consoleLog } from '@core/utils';

import type { Attachment, MessageDetails } from '../types';
import type { FileAttachmentDTO, MessageDetailsResponse } from '../wire';

const { AttachmentType } = MessageCenter;

const attachmentTypes = new Map([
  ['doc', AttachmentType.DOC],
  ['docx', AttachmentType.DOCX],
  ['jpeg', AttachmentType.JPEG],
  ['jpg', AttachmentType.JPEG],
  ['pdf', AttachmentType.PDF],
  ['png', AttachmentType.PNG],
  ['tiff', AttachmentType.TIFF],
  ['xls', AttachmentType.XLS],
  ['xlsx', AttachmentType.XLSX],
]);

/** The type of a file, from its extension in any case. */
export function getAttachmentType(fileType: string): MessageCenter.AttachmentType {
  const type = attachmentTypes.get(fileType.toLowerCase());
  if (!type) consoleLog.warn(`unsupported type received: ${fileType}`);
  return type ?? AttachmentType.GENERIC_FILE;
}

function toAttachment({ fileIdentifier, fileName, fileSize, fileType }: FileAttachmentDTO): Attachment {
  return { id: fileIdentifier, name: fileName, size: String(fileSize), type: getAttachmentType(fileType) };
}

export class MessageDetailsAdapter extends AbstractAdapter {
  transformResponse(body: MessageDetailsResponse): MessageDetails {
    return {
      claimId: body.claimNumber,
      hasAttachments: body.hasAttachments,
      isExpired: body.expired,
      read: body.read,
      replyEnabled: body.allowReply,
      ruleId: body.ruleId,
      subject: body.subject,
      thread: body.thread.map((entry) => ({
        attachmentsInfo: (entry.fileAttachments ?? []).map(toAttachment),
        body: entry.body,
        date: DateTime.fromISO(entry.date),
        from: { from: entry.from },
      })),
      uid: body.uid,
      umgaNoticeDetails: body.umgaNotice && { umgaNoticeFileId: body.umgaNotice.fileId },
    };
  }
}
