/*
 * Describes the bodies exchanged with the back end, as opposed to the types the app works with.
 * Adapters translate between the two, except for tax forms, which use the app's type directly.
 */
import type { Documents } from '@core/models';

import type { TaxDocument } from './types';

export interface LetterDTO {
  downloadToken: string;
  hcid: string;
  id: string;
  isRead: boolean;
  /**
   * Text here, and a date only after the adapter. It may be missing or empty.
   */
  letterDate?: string;
  letterSubType: string;
  letterType: string;
  mbrFullName: string;
  product: string;
  uuid: string;
}

export interface GeneralNotificationsResponse {
  data: (LetterDTO & { claimId?: string })[];
}

export interface GrievanceAppealResponse {
  data: { caseId: string; documents: (LetterDTO & { companyReceiptDate?: string })[] }[];
}

export interface TaxDocumentsResponse {
  /**
   * A topic may come without its list, which the adapter reads as empty.
   */
  topics: { documents?: TaxDocument[] }[];
}

export interface UnreadDocumentCountResponse {
  /**
   * The counts arrive as text.
   */
  metadataInfo: Record<'BILLING' | 'GENERAL' | 'GRIEVANCE_APPEAL', string>;
}

export interface UpdateNotificationBody {
  contractUid: string;
  notificationsCategory: Documents.NotificationCategory;
  selectedMbrUid: string;
  UUID: string;
}

export enum ApiResponseType {
  SUCCESS = 'success',
}

export interface UpdateNotificationResponse {
  status: string;
}

/**
 * Member names must match those of `Documents.NoticeType`, because the notices adapter pairs the
 * two enums by name. The texts are what the back end sends.
 */
export enum DocumentTypeDTO {
  APPEAL_APPROVAL = 'Appeal Approval',
  APPEAL_DENIAL = 'Appeal Denial',
  APPEAL_NOTICE = 'Appeal Notice',
  APPEAL_RECEIVED = 'Appeal Received',
  COMPLAINT_RECEIVED = 'Complaint Received',
  COMPLAINT_RESOLUTION = 'Complaint Resolution',
  INFORMATION_REQUESTED = 'Info Request',
  OTHER = 'Other',
  SERVICE_APPROVAL = 'Service Approval',
  SERVICE_CHANGE = 'Service Change',
  SERVICE_DENIAL = 'Service Denial',
}

export interface MemberNoticeDTO {
  date: string;
  /**
   * A plain string, since the back end may send a text that the enum lacks.
   */
  documentType: string;
  id: string;
  referenceNumber: string;
  serviceProvider: string;
  source: string;
}
