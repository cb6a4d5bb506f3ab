/*
 * Implements the documents service for the commercial line. Each read fills the member's id into
 * an endpoint, awaits the answer and has an adapter turn it into the app's own types, while a PDF
 * goes through the base64 reader instead. The one write, marking a letter as read, also names the
 * reads that it makes out of date. The adapters keep no state between calls, so one set serves the
 * whole life of the service.
 */
import { readBlobAsBase64 } from '@core/files';
import type { Documents } from '@core/models';
import { notImplemented, refreshAfter } from '@core/service';

import {
  CommercialGeneralNotificationsAdapter,
  CommercialGrievanceAppealNotificationsAdapter,
} from './adapters/letters';
import { CommercialUnreadDocumentsCountAdapter, CommercialUpdateNotificationAdapter } from './adapters/readStatus';
import { CommercialTaxDocumentsAdapter } from './adapters/taxDocuments';
import { DocumentsService } from './DocumentsService';
import {
  GET_DOWNLOAD_PDF_DOCUMENTS,
  GET_GENERAL_NOTIFICATION_DOCUMENTS,
  GET_GRIEVANCE_APPEAL_DOCUMENTS,
  GET_TAX_DOCUMENTS,
  GET_UNREAD_DOCUMENT_COUNT,
  UPDATE_NOTIFICATIONS,
} from './endpoints';
import type { UpdateNotificationRequest } from './types';

export class CommercialDocumentsService extends DocumentsService {
  private readonly adapters = {
    generalNotificationsAdapter: new CommercialGeneralNotificationsAdapter(),
    grievanceAppealNotificationsAdapter: new CommercialGrievanceAppealNotificationsAdapter(),
    taxDocumentsAdapter: new CommercialTaxDocumentsAdapter(),
    unreadDocumentCountAdapter: new CommercialUnreadDocumentsCountAdapter(),
    updateNotificationAdapter: new CommercialUpdateNotificationAdapter(),
  };

  /**
   * Without the second argument the standard version is requested. The token is a letter's
   * `downloadToken` or a tax form's `uuid`.
   */
  async getDocument(downloadToken: string, accessibilityIndicator = false) {
    const params = { mbrUid: this.mbrUid, downloadToken, accessibilityIndicator };
    return readBlobAsBase64(await this.serviceProvider.callService(GET_DOWNLOAD_PDF_DOCUMENTS.setParams(params)));
  }

  async getGeneralNotifications(category: Documents.NotificationCategory) {
    const params = { mbrUid: this.mbrUid, category };
    const body = await this.serviceProvider.callService(GET_GENERAL_NOTIFICATION_DOCUMENTS.setParams(params));
    // The category is used twice: the request asks for it, and the adapter needs it to decide
    // which letter types are acceptable.
    return this.adapters.generalNotificationsAdapter.transformResponse(body, category);
  }

  async getGrievanceAppealNotifications() {
    const params = { mbrUid: this.mbrUid };
    const body = await this.serviceProvider.callService(GET_GRIEVANCE_APPEAL_DOCUMENTS.setParams(params));
    return this.adapters.grievanceAppealNotificationsAdapter.transformResponse(body);
  }

  async getTaxDocuments() {
    const body = await this.serviceProvider.callService(GET_TAX_DOCUMENTS.setParams({ mbrUid: this.mbrUid }));
    // The answer groups forms by topic, and the adapter flattens them into one list.
    return this.adapters.taxDocumentsAdapter.transformResponse(body);
  }

  async getUnreadDocumentCount() {
    const body = await this.serviceProvider.callService(GET_UNREAD_DOCUMENT_COUNT.setParams({ mbrUid: this.mbrUid }));
    return this.adapters.unreadDocumentCountAdapter.transformResponse(body);
  }

  /**
   * Marking a letter as read affects both the letter lists, which carry `isRead`, and the unread
   * count. Those three reads are therefore handed to `refreshAfter` along with the call. Tax forms
   * have no read state and are left out. A new read that reports read state belongs in this list
   * too.
   */
  async updateNotification(request: UpdateNotificationRequest) {
    const body = this.adapters.updateNotificationAdapter.transformRequest(request);
    return refreshAfter(
      () => this.serviceProvider.callService(UPDATE_NOTIFICATIONS.setParams({ mbrUid: this.mbrUid }), body),
      this.getGeneralNotifications,
      this.getGrievanceAppealNotifications,
      this.getUnreadDocumentCount,
    );
  }

  /**
   * Notices belong to the Tolva line. The base class declares them abstract, so they must still be
   * assigned here.
   */
  getMemberNoticeAttachment = notImplemented;
  getMemberNotices = notImplemented;
}
