/*
 * Implements the documents service for the Tolva line, which covers notices and their attachments.
 * Notices pass through an adapter, and an attachment is fetched as a blob and given as base64.
 */
import { readBlobAsBase64 } from '@core/files';
import { notImplemented } from '@core/service';

import { TolvaNoticesOfActionAdapter } from './adapters/noticesOfAction';
import { DocumentsService } from './DocumentsService';
import { GET_MEMBER_NOTICE_DOCUMENT, GET_MEMBER_NOTICES } from './endpoints';
import type { NoticeAttachmentRequest } from './types';

export class TolvaDocumentsService extends DocumentsService {
  private readonly adapters = { noticesOfActionAdapter: new TolvaNoticesOfActionAdapter() };

  async getMemberNotices() {
    const body = await this.serviceProvider.callService(GET_MEMBER_NOTICES.setParams({ mbrUid: this.mbrUid }));
    return this.adapters.noticesOfActionAdapter.transformResponse(body);
  }

  /**
   * A caller passes a notice's `id` as `fileIdentifier`, with the notice's `source`, which may be
   * undefined when its text wasn't recognised.
   */
  async getMemberNoticeAttachment({ fileIdentifier, source }: NoticeAttachmentRequest) {
    const params = { mbrUid: this.mbrUid, fileIdentifier, source };
    return readBlobAsBase64(await this.serviceProvider.callService(GET_MEMBER_NOTICE_DOCUMENT.setParams(params)));
  }

  /**
   * The members of the commercial line are assigned to satisfy the abstract base class.
   */
  getDocument = notImplemented;
  getGeneralNotifications = notImplemented;
  getGrievanceAppealNotifications = notImplemented;
  getTaxDocuments = notImplemented;
  getUnreadDocumentCount = notImplemented;
  updateNotification = notImplemented;
}
