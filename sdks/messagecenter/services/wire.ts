/**
 * Describes message data in the form in which it travels, before it becomes the types that the
 * screens use. Dates are strings here, many flags may be absent, and some names differ: `starred`
 * stands beside `flagged` in the screens' summary.
 */
export interface MessageSummaryDTO {
  chatTranscript?: boolean;
  /** A deleted message is still listed in the folder that it was deleted from. */
  deleted?: boolean;
  from: string;
  hasAttachments?: boolean;
  origin?: string;
  read?: boolean;
  received: string;
  starred?: boolean;
  subject: string;
  uid: string;
}

export interface FolderResponse extends Partial<FolderStatusResponse> {
  messages?: MessageSummaryDTO[];
}

/**
 * The size may come as a number or as text, while the `Attachment` of the screens holds text only,
 * so it has to be converted on the way.
 */
export interface FileAttachmentDTO {
  fileIdentifier: string;
  fileName: string;
  fileSize: number | string;
  fileType: string;
}

export interface MessageDetailsResponse {
  allowReply: boolean;
  hasAttachments: boolean;
  read?: boolean;
  subject: string;
  thread: { body: string; date: string; fileAttachments?: FileAttachmentDTO[]; from: string }[];
  uid: string;

  // The commercial line only
  claimNumber?: string;
  expired?: boolean;
  ruleId?: string;
  umgaNotice?: { fileId?: string };
}

export interface CategoryDTO {
  categoryId: number;
  categoryNm: string;
  children?: CategoryDTO[];
}

/** The commercial line sends `categories`, Tolva `subjects`. */
export interface SubjectsResponse {
  /**
   * Categories have number ids and can nest; subjects have text ids and are flat. Both fields are
   * optional, so a reader has to cope with either one missing.
   */
  categories?: CategoryDTO[];
  subjects?: { id: string; name: string }[];
}

export enum TolvaFolderType {
  ARCHIVED = 'ARCHIVED',
  CHAT_TRANSCRIPTS = 'CHAT_TRANSCRIPTS',
  DELETED = 'DELETED',
  IMPORTANT = 'IMPORTANT',
  INBOX = 'INBOX',
  SENT = 'SENT',
}

export interface FolderStatusResponse {
  name: string;
  totalCount: number;
  unreadCount: number;
}

export enum AttachmentActionType {
  GRIEVANCE_APPEAL = 'UploadAppealAttachment',
  SECURE_MESSAGE = 'UploadSMAttachment',
}

export enum FormType {
  SECURE_MESSAGING = 'Secure Messaging',
}

export interface UploadResponse {
  documentNumber: string;
  fileName: string;
}

export interface FeedbackResponse {
  prcssngDateTime: string;
  statusCode: string;
  statusDescription: string;
}

export interface ChatHoursResponse {
  /**
   * `chatOpen` is text here but a boolean in `ChatHours`. Any text that is not empty is truthy, so
   * it must be compared, not cast.
   */
  topicsInfo?: { chatOpen: string; scheduleDesc?: string }[];
}
