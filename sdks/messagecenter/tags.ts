/**
 * Holds the texts under which the message area reports what a member does and which page is shown.
 * Placeholders such as `${documentType}` stand in single quotes, so JavaScript leaves them as they
 * are and the caller has to fill them. Backticks would make them look for a variable at load time.
 */
export const MESSAGE_CENTER_TAGS = {
  ACTIONS: {
    DOWNLOAD_ATTACHMENT_VIEW_DOCUMENT: 'Message Center - Download Attachment - ${documentType}',
    MESSAGE_COP_CLICK_TO_CHAT: 'Message Center - Care Opportunity - ${careGapRuleId} - Click to Chat',
    MESSAGE_DETAIL_VIEW_NOTICE_BUTTON: 'Message Details - View Notice Button',
    MESSAGE_DETAILS_ARCHIVE: 'Message Details - Archive',
    MESSAGE_DETAILS_DELETE: 'Message Details - Delete',
    MESSAGE_DETAILS_FLAG: 'Message Details - Flag',
    MESSAGE_DETAILS_INBOX: 'Message Details - Move to Inbox',
    MESSAGE_DETAILS_UNFLAG: 'Message Details - Unflag',
    MESSAGE_SUMMARY_ERROR: 'Message Summary - Error - Contact Us Link',
    UPLOAD_ATTACHMENT_MODAL_ATTACH_FILE_LINK: 'Upload Attachment Modal - Attach File Link',
  },
  STATES: {
    COMPOSE_MESSAGE: 'tavrin | messages | compose',
    DOWNLOAD_ATTACHMENT_MODAL: 'tavrin | messages | download attachment',
    GRIEVANCES_APPEALS: 'tavrin | messages | grievances and appeals',
    MESSAGE_DETAILS: 'tavrin | messages | details',
    MESSAGE_SUMMARY: 'tavrin | messages',
  },
};
