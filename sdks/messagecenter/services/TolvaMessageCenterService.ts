import { extensionOf, getFileWithEncoding, getMimeTypeFromExtension, type PickedFile } from '@core/files';
import { MessageCenter } from '@core/models';
import { type CallServiceOptions, notImplemented } from '@core/service';
import { getStringProp } from '@core/utils';

import { TolvaMessageStatusAdapter } from './adapters/summary';
import {
  TolvaComposeMessageAdapter,
  TolvaMessageCenterSubjectAdapter,
  TolvaMessageReplyAdapter,
  TolvaUpdateStatusAdapter,
  TolvaUploadAttachmentAdapter,
} from './adapters/tolva';
import { MESSAGE_CENTER_STATUS, MESSAGE_CENTER_UPLOAD_ATTACHMENT, UPDATE_MESSAGE_STATUS } from './endpoints';
import { MessageCenterService } from './MessageCenterService';
import type { StatusChange } from './types';
import { AttachmentActionType, FormType } from './wire';

const { FolderType, MessageSummaryErrors } = MessageCenter;

const summaryErrors = new Map<string | undefined, string>([
  ['mcnoemail.422.01', MessageSummaryErrors.NO_EMAIL_ON_FILE],
  ['mcnoemailtext.422.02', MessageSummaryErrors.NO_EMAIL_OR_TEXT],
]);

export class TolvaMessageCenterService extends MessageCenterService {
  readonly supports = { attachments: true, flags: false, grievances: false, pharmacy: false };

  protected readonly adapters = {
    composeMessageAdapter: new TolvaComposeMessageAdapter(this.context),
    messageCenterSubjectAdapter: new TolvaMessageCenterSubjectAdapter(),
    messageReplyAdapter: new TolvaMessageReplyAdapter(this.context),
    messageStatusAdapter: new TolvaMessageStatusAdapter(),
    updateStatusAdapter: new TolvaUpdateStatusAdapter(),
    uploadAttachmentAdapter: new TolvaUploadAttachmentAdapter(),
  };

  async getFolderStatus(folder: MessageCenter.FolderType) {
    const body = await this.serviceProvider.callService(MESSAGE_CENTER_STATUS.setParams(this.getSummaryParams(folder)));
    return this.adapters.messageStatusAdapter.transformResponse(body);
  }

  async uploadAttachment(
    { fileCopyUri, name, size = 0, type }: PickedFile,
    onUploadProgress?: CallServiceOptions['onUploadProgress'],
  ) {
    if (!type || !fileCopyUri) throw new Error(`required params missing. type${type} url:${fileCopyUri}`);
    const { mbrUid } = this;
    const { uploadAttachmentAdapter } = this.adapters;
    const body = uploadAttachmentAdapter.transformRequest({
      attachmentActionType: AttachmentActionType.SECURE_MESSAGE,
      data: await getFileWithEncoding(fileCopyUri),
      formType: FormType.SECURE_MESSAGING,
      name,
      size: String(size),
      type: getMimeTypeFromExtension(extensionOf(name)),
    });
    return uploadAttachmentAdapter.transformResponse(
      await this.serviceProvider.callService(MESSAGE_CENTER_UPLOAD_ATTACHMENT.setParams({ mbrUid }), body, {
        onUploadProgress,
      }),
    );
  }

  getNotice = notImplemented;
  giveFeedback = notImplemented;
  submitPriorAuthorization = notImplemented;

  protected override async getFolder(folder: MessageCenter.FolderType) {
    try {
      return await super.getFolder(folder);
    } catch (error) {
      const reason = summaryErrors.get(getStringProp(error, 'code'));
      throw reason ? new Error(reason, { cause: error }) : error;
    }
  }

  protected getFolderName(folder: MessageCenter.FolderType) {
    if (folder === FolderType.ARCHIVED) return 'saved';
    return folder === FolderType.UNREAD ? 'inbox' : folder.toLowerCase();
  }

  protected sendStatus(change: StatusChange) {
    const body = this.adapters.updateStatusAdapter.transformRequest(change);
    return this.serviceProvider.callService(UPDATE_MESSAGE_STATUS.setParams({ mbrUid: this.mbrUid }), body);
  }
}
