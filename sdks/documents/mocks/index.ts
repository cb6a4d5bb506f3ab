import { DateTime } from 'luxon';

import { Documents } from '@core/models';
import { mockPdf, mocksOf } from '@core/service';

import type { documentsEndpoints } from '../services/endpoints';
import { ApiResponseType, DocumentTypeDTO, type LetterDTO, type MemberNoticeDTO } from '../services/wire';

const daysAgo = (days: number) => DateTime.now().minus({ days }).toISODate();

export const mockLetter: LetterDTO = {
  downloadToken: 'token-1',
  hcid: 'QVA482910357',
  id: '1',
  isRead: false,
  letterDate: daysAgo(12),
  letterSubType: 'MORE INFORMATION NEEDED',
  letterType: Documents.LetterType.CLAIMS,
  mbrFullName: 'Maria Alvarez',
  product: 'Choice PPO 1500',
  uuid: 'letter-1',
};

export const mockNotice: MemberNoticeDTO = {
  date: daysAgo(20),
  documentType: DocumentTypeDTO.SERVICE_APPROVAL,
  id: 'notice-1',
  referenceNumber: 'UM48201937',
  serviceProvider: 'Pecan Grove Physical Therapy',
  source: Documents.Repository.ONDEMAND,
};

export const documentsMocks = mocksOf<typeof documentsEndpoints>({
  commercial: {
    GET_DOWNLOAD_PDF_DOCUMENTS: mockPdf,
    GET_GENERAL_NOTIFICATION_DOCUMENTS: { data: [mockLetter] },
    GET_GRIEVANCE_APPEAL_DOCUMENTS: {
      data: [{ caseId: 'A-204817', documents: [{ ...mockLetter, letterType: Documents.LetterType.APPEAL }] }],
    },
    GET_TAX_DOCUMENTS: {
      topics: [
        {
          documents: [
            { hasOnDemandAccessibleVersion: true, linkName: 'Form 1095-B', planYear: '2025', uuid: 'tax-2025' },
          ],
        },
      ],
    },
    GET_UNREAD_DOCUMENT_COUNT: { metadataInfo: { BILLING: '1', GENERAL: '1', GRIEVANCE_APPEAL: '1' } },
    UPDATE_NOTIFICATIONS: { status: ApiResponseType.SUCCESS },
  },
  tolva: { GET_MEMBER_NOTICE_DOCUMENT: mockPdf, GET_MEMBER_NOTICES: [mockNotice] },
});
