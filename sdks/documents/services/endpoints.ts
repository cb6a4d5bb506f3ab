/*
 * Declares the HTTP endpoints of both document services, then exports them one by one in the form
 * that the services call.
 */
import { endpointsOf, http } from '@core/service';

import type {
  GeneralNotificationsResponse,
  GrievanceAppealResponse,
  MemberNoticeDTO,
  TaxDocumentsResponse,
  UnreadDocumentCountResponse,
  UpdateNotificationResponse,
} from './wire';

/**
 * Each path needs `mbrUid`, and an attachment's also needs `fileIdentifier`. The type arguments
 * describe the expected body for the compiler and check nothing at run time. The one write is
 * marked repeatable: a letter already marked as read stays read.
 */
export const documentsEndpoints = {
  GET_DOWNLOAD_PDF_DOCUMENTS: http.get<Blob>('/members/{mbrUid}/documents/pdf'),
  GET_GENERAL_NOTIFICATION_DOCUMENTS: http.get<GeneralNotificationsResponse>('/members/{mbrUid}/documents/letters'),
  GET_GRIEVANCE_APPEAL_DOCUMENTS: http.get<GrievanceAppealResponse>('/members/{mbrUid}/documents/cases'),
  GET_MEMBER_NOTICES: http.get<MemberNoticeDTO[]>('/members/{mbrUid}/notices'),
  GET_MEMBER_NOTICE_DOCUMENT: http.get<Blob>('/members/{mbrUid}/notices/{fileIdentifier}'),
  GET_TAX_DOCUMENTS: http.get<TaxDocumentsResponse>('/members/{mbrUid}/documents/tax-forms'),
  GET_UNREAD_DOCUMENT_COUNT: http.get<UnreadDocumentCountResponse>('/members/{mbrUid}/documents/unread'),
  UPDATE_NOTIFICATIONS: http.put<UpdateNotificationResponse>('/members/{mbrUid}/documents/read', {
    isRepeatable: true,
  }),
};

/**
 * An endpoint added above must also be named here before a service can import it.
 */
export const {
  GET_DOWNLOAD_PDF_DOCUMENTS,
  GET_GENERAL_NOTIFICATION_DOCUMENTS,
  GET_GRIEVANCE_APPEAL_DOCUMENTS,
  GET_MEMBER_NOTICES,
  GET_MEMBER_NOTICE_DOCUMENT,
  GET_TAX_DOCUMENTS,
  GET_UNREAD_DOCUMENT_COUNT,
  UPDATE_NOTIFICATIONS,
} = endpointsOf(documentsEndpoints);
