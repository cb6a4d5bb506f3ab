import type { DateTime } from 'luxon';

import type { Documents } from '@core/models';

/** What the letters of every category have in common. */
export interface Letter {
  contractId: string;
  /** For `getDocument`. */
  downloadToken: string;
  id: string;
  isRead: boolean;
  letterDate?: DateTime;
  letterSubType: string;
  /** A `Documents.LetterType`, or a type that the back end has added since. */
  letterType: string;
  mbrFullName: string;
  /** The plan's name. */
  product: string;
  /** For `updateNotification`. */
  uuid: string;
}

export interface NotificationLetter extends Letter {
  claimId?: string;
}

export interface GrievanceAppealLetter extends Letter {
  companyReceiptDate?: DateTime;
}

export interface GrievanceAppealCase {
  caseId: string;
  documents: GrievanceAppealLetter[];
}

export interface TaxDocument {
  hasOnDemandAccessibleVersion: boolean;
  linkName: string;
  planYear: string;
  /** The token for `getDocument`. */
  uuid: string;
}

export interface MemberNotice {
  date: DateTime;
  /** The `fileIdentifier` of its attachment. */
  id: string;
  referenceNumber: string;
  serviceProvider: string;
  source?: Documents.Repository;
  type?: Documents.NoticeType;
}

/** A count that the back end did not write as a number is `NaN`. */
export type UnreadDocumentCounts = Partial<Record<Documents.NotificationCategory, number>>;

export interface UpdateNotificationRequest {
  category: Documents.NotificationCategory;
  contractUid: string;
  selectedMbrUid: string;
  uuid: string;
}

export interface NoticeAttachmentRequest {
  fileIdentifier: string;
  source?: Documents.Repository;
}
