import { DateTime } from 'luxon';

import { MessageCenter } from '@core/models';
import { BLANK_PDF, mocksOf } from '@core/service';

import type { messageCenterEndpoints } from '../services/endpoints';
import type { MessageDetailsResponse, MessageSummaryDTO } from '../services/wire';

const { FromType, MessageSubjectID: Subject } = MessageCenter;

const yesterday = DateTime.now().minus({ days: 1 }).toISO();

export const mockSummary: MessageSummaryDTO = {
  from: FromType.MEMBER_SERVICES,
  hasAttachments: true,
  read: false,
  received: yesterday,
  subject: 'Your question about a claim',
  uid: 'message-1',
};

export const mockDetails: MessageDetailsResponse = {
  allowReply: true,
  hasAttachments: true,
  read: false,
  subject: mockSummary.subject,
  thread: [
    {
      body: 'We have reviewed your claim again. The new statement is attached.',
      date: yesterday,
      fileAttachments: [{ fileIdentifier: 'file-1', fileName: 'Statement.pdf', fileSize: 48_200, fileType: 'pdf' }],
      from: mockSummary.from,
    },
  ],
  uid: mockSummary.uid,
};

const chatHours = {
  topicsInfo: [{ chatOpen: 'N', scheduleDesc: 'Monday to Friday: 8 a.m. to 8 p.m.; Saturday: 9 a.m. to 1 p.m.' }],
};

export const messageCenterMocks = mocksOf<typeof messageCenterEndpoints>({
  both: {
    COMPOSE_MESSAGE: {},
    GET_ATTACHMENT: btoa(BLANK_PDF),
    GET_MESSAGE_DETAILS: mockDetails,
    GET_MESSAGE_SUMMARY: { messages: [mockSummary] },
    MESSAGE_CENTER_REPLY: {},
    UPDATE_MESSAGE_STATUS: {},
  },
  commercial: {
    GET_CHAT_HOURS: chatHours,
    GET_CHAT_HOURS_V2: chatHours,
    GET_MESSAGE_CENTER_SUBJECTS: {
      categories: [
        { categoryId: Number(Subject.BILLING), categoryNm: 'Billing' },
        { categoryId: Number(Subject.CANCEL_OR_REINSTATE_MY_POLICY), categoryNm: 'Cancel or reinstate' },
        { categoryId: Number(Subject.DENTAL), categoryNm: 'Dental' },
        { categoryId: Number(Subject.PHARMACY), categoryNm: 'Pharmacy' },
      ],
    },
    GET_MESSAGE_NOTICE: { contentData: btoa(BLANK_PDF) },
    GIVE_FEEDBACK: { prcssngDateTime: yesterday, statusCode: '200', statusDescription: 'Feedback saved' },
    SUBMIT_PRIOR_AUTHORIZATION: { message: 'Request received', success: true },
  },
  tolva: {
    GET_MESSAGE_CENTER_SUBJECTS: { subjects: [{ id: 'general', name: 'General question' }] },
    MESSAGE_CENTER_STATUS: { name: 'INBOX', totalCount: 1, unreadCount: 1 },
    MESSAGE_CENTER_UPLOAD_ATTACHMENT: { documentNumber: 'DOC-1', fileName: 'Receipt.pdf' },
  },
});
