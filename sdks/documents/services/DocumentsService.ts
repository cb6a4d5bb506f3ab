import type { Documents } from '@core/models';
import { AbstractService } from '@core/service';

import type {
  GrievanceAppealCase,
  MemberNotice,
  NoticeAttachmentRequest,
  NotificationLetter,
  TaxDocument,
  UnreadDocumentCounts,
  UpdateNotificationRequest,
} from './types';
import type { UpdateNotificationResponse } from './wire';

/** The member's letters, notices and tax forms. A PDF is given as base64. */
export abstract class DocumentsService extends AbstractService {
  // The commercial line
  abstract getDocument(downloadToken: string, accessibilityIndicator?: boolean): Promise<string>;
  abstract getGeneralNotifications(category: Documents.NotificationCategory): Promise<NotificationLetter[]>;
  abstract getGrievanceAppealNotifications(): Promise<GrievanceAppealCase[]>;
  abstract getTaxDocuments(): Promise<TaxDocument[]>;
  abstract getUnreadDocumentCount(): Promise<UnreadDocumentCounts>;
  /** Marks a letter as read. */
  abstract updateNotification(request: UpdateNotificationRequest): Promise<UpdateNotificationResponse>;

  // The Tolva line
  abstract getMemberNotices(): Promise<MemberNotice[]>;
  abstract getMemberNoticeAttachment(request: NoticeAttachmentRequest): Promise<string>;
}
