import type { DateTime } from 'luxon';

import type { MessageCenter } from '@core/models';

export interface MessageSummary {
  flagged: boolean;
  /** A `MessageCenter.FromType`, or a name. */
  from: string;
  hasAttachments: boolean;
  isChatTranscript: boolean;
  /** The system that holds the message. */
  origin?: string;
  read?: boolean;
  received: DateTime;
  subject: string;
  uid: string;
}

/** What it takes to open or change a message. Plain data, so that it can be a route parameter. */
export type MessageReference = Pick<MessageSummary, 'flagged' | 'isChatTranscript' | 'origin' | 'uid'>;

export interface Folder {
  count: number;
  messages: MessageSummary[];
  unread: number;
}

export type Summaries = Partial<Record<MessageCenter.FolderType, Folder>>;

export interface FolderStatus {
  count?: number;
  folder?: MessageCenter.FolderType;
  unread?: number;
}

export interface Attachment {
  id: string;
  name: string;
  /** In bytes. */
  size: string;
  type: MessageCenter.AttachmentType;
}

export interface ThreadEntry {
  attachmentsInfo: Attachment[];
  /** Plain text or HTML. */
  body: string;
  date: DateTime;
  from: { from: string };
}

export interface MessageDetails {
  claimId?: string;
  hasAttachments: boolean;
  /** The conversation was closed for its age; a new message can refer to it. */
  isExpired?: boolean;
  read?: boolean;
  replyEnabled: boolean;
  /** The rule behind a care-opportunity message. */
  ruleId?: string;
  subject: string;
  thread: ThreadEntry[];
  uid: string;
  umgaNoticeDetails?: { umgaNoticeFileId?: string };
}

export interface MessageKey {
  msgOrigin?: string;
  msgUid: string;
}

export interface StatusChange extends MessageKey {
  isChatTranscriptMessage: boolean;
  status: MessageCenter.MessageStatus;
}

export interface Subject {
  children?: Subject[];
  id: string;
  name: string;
}

export interface GrievancesAppealsRequest {
  authorization?: string;
  claimNumber?: string;
  contactType?: MessageCenter.GrievancesAppealsContactType;
  dateOfService?: string;
  details?: string;
  doctorName?: string;
  emailAddress?: string;
  grievanceFor?: MessageCenter.GrievanceFor;
  /** Of the other person that the request is filed for. */
  name?: string;
  phoneNumber?: string;
  prescription?: string;
  requestType?: MessageCenter.GrievancesAppealsType;
  title?: string;
  topic?: Subject;
}

export interface NewMessage {
  body?: string;
  fileAttachments?: Attachment[];
  grievancesAppeals?: GrievancesAppealsRequest;
  /** The expired message that this one follows up. */
  messageId?: string;
  subject: Subject;
  title?: string;
}

export interface Reply {
  body: string;
  claimId?: string;
  fileAttachments?: Attachment[];
}

export interface UploadResult {
  documentNumber: string;
  name: string;
}

export interface PriorAuthorizationRequest {
  ndcId: string;
  patientDob: string;
  patientFirstName: string;
  patientLastName: string;
  prescriberFaxNumber: string;
  prescriberLastName: string;
}

export interface PriorAuthorizationResult {
  message: string;
  success: boolean;
}

export interface Feedback {
  feedbackMessage: string;
  responseId: string;
  ruleId: string;
  /** The id of the message. */
  rxCostSaving: string;
}

export interface FeedbackResult {
  description: string;
  processedOn: Date;
  status: string;
}

export interface ChatHours {
  topics: { chatOpen: boolean; scheduleDescription: string[] }[];
}
