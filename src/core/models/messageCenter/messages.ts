export enum FolderType {
  ARCHIVED = 'ARCHIVED',
  CHAT_TRANSCRIPTS = 'CHAT_TRANSCRIPTS',
  DELETED = 'DELETED',
  IMPORTANT = 'IMPORTANT',
  INBOX = 'INBOX',
  SENT = 'SENT',
  UNREAD = 'UNREAD',
}

export enum MessageStatus {
  ARCHIVED = 'Archived',
  DELETED = 'MessageDeleted',
  FLAG = 'Starred',
  INBOX = 'Inbox',
  READ = 'Read',
  UNFLAG = 'Unflag',
  UNREAD = 'Unread',
}

/** Why a folder cannot be listed. */
export enum MessageSummaryErrors {
  NO_EMAIL_ON_FILE = 'NO_EMAIL_ON_FILE',
  NO_EMAIL_OR_TEXT = 'NO_EMAIL_OR_TEXT',
}

export enum AttachmentType {
  DOC = 'DOC',
  DOCX = 'DOCX',
  GENERIC_FILE = 'GENERIC_FILE',
  JPEG = 'JPEG',
  PDF = 'PDF',
  PNG = 'PNG',
  TIFF = 'TIFF',
  XLS = 'XLS',
  XLSX = 'XLSX',
}

/** Senders of messages; the content holds their display names. */
export enum FromType {
  ADHERANCE = 'ADHERANCE',
  CARE_GAPS = 'General Care Gap',
  CHAT_TRANSCRIPT = 'ChatTranscript',
  CORE = 'CORE',
  COST_OF_SAVINGS = 'Cost of Savings',
  EIGHT = '8',
  FIVE = '5',
  FOUR = '4',
  MEMBER_SERVICES = 'Member Services',
  ONE = '1',
  PSD = 'PSD',
  RHI = 'Rhi',
  SEM = 'SEM',
  SEVEN = '7',
  SIX = '6',
  SMART_REWARD = 'MHC',
  THREE = '3',
  TWO = '2',
}
