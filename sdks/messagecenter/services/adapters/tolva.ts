import { getFullName } from '@core/format';
import { MessageCenter } from '@core/models';
import { AbstractAdapter, type BaseServiceContext } from '@core/service';
import { getStringProp } from '@core/utils';

import type { Attachment, NewMessage, Reply, StatusChange, UploadResult } from '../types';
import type { AttachmentActionType, FileAttachmentDTO, FormType, SubjectsResponse, UploadResponse } from '../wire';

const { MessageStatus } = MessageCenter;

function toFile({ id, name, size, type }: Attachment): FileAttachmentDTO {
  return { fileIdentifier: id, fileName: name, fileSize: size, fileType: type };
}

function toMessage({ state }: BaseServiceContext, { body = '', fileAttachments = [] }: NewMessage | Reply) {
  const memberDetails = state?.memberContext?.profile;
  if (!memberDetails) throw new Error('Missing Member Details');
  const from = getFullName(memberDetails);
  return { body, fileAttachments: fileAttachments.map(toFile), from };
}

export class TolvaComposeMessageAdapter extends AbstractAdapter<BaseServiceContext> {
  transformRequest(message: NewMessage) {
    return { ...toMessage(this.context, message), subjectId: message.subject.id };
  }
}

export class TolvaMessageReplyAdapter extends AbstractAdapter<BaseServiceContext> {
  transformRequest(reply: Reply) {
    return toMessage(this.context, reply);
  }
}

export class TolvaMessageCenterSubjectAdapter extends AbstractAdapter {
  transformResponse(body: SubjectsResponse | undefined) {
    if (body && !body.subjects) throw new Error('The answer holds no message subjects');
    return { subjects: (body?.subjects ?? []).map(({ id, name }) => ({ id, name })) };
  }
}

const folderOfStatus: Partial<Record<MessageCenter.MessageStatus, string>> = {
  [MessageStatus.ARCHIVED]: 'saved',
  [MessageStatus.DELETED]: 'deleted',
  [MessageStatus.INBOX]: 'inbox',
};

export class TolvaUpdateStatusAdapter extends AbstractAdapter {
  transformRequest({ msgUid, status }: StatusChange) {
    return { folder: folderOfStatus[status], read: status === MessageStatus.READ || undefined, uids: [msgUid] };
  }
}

interface Upload {
  attachmentActionType: AttachmentActionType;
  /** Base64. */
  data: string;
  formType: FormType;
  name: string;
  size: string;
  type: string;
}

export class TolvaUploadAttachmentAdapter extends AbstractAdapter {
  transformRequest({ attachmentActionType, data, formType, name, size, type }: Upload) {
    return {
      fileAttachmentActionType: attachmentActionType,
      fileData: data,
      fileMimeType: type,
      fileName: name,
      fileSize: size,
      formType,
    };
  }

  transformResponse(body: UploadResponse | string): UploadResult {
    const answer: unknown = typeof body === 'string' ? JSON.parse(body) : body;
    const documentNumber = getStringProp(answer, 'documentNumber');
    if (!documentNumber) throw new Error('The upload was given no document number');
    return { documentNumber, name: getStringProp(answer, 'fileName') ?? '' };
  }
}
