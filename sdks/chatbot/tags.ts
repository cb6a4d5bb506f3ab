/**
 * Fixed analytics texts, grouped first by chat feature and then by kind: `action` for what someone
 * selects or does, `state` for what is displayed. Action texts join capitalised parts with
 * hyphens, while state texts are lower case with a bar. Without `as const` the values are typed as
 * plain `string`.
 */
export const CHATBOT_ANALYTIC_TAGS = {
  benefits: {
    action: { PLAN_DETAILS_SELECTED: 'Chat - Benefits - Plan Details' },
    state: { DISPLAYED: 'tavrin | chat benefits card' },
  },
  chatAttachmentDownload: { action: { DOWNLOAD_SELECTED: 'Chat - Attachment - Download' } },
  chatAttachmentUpload: { action: { ATTACH_FILE_SELECTED: 'Chat - Attachment - Attach File' } },
  idCard: {
    action: {
      DOWNLOAD_SELECTED: 'Chat - ID Card - Download',
      EMAIL_SELECTED: 'Chat - ID Card - Email',
      FAX_SELECTED: 'Chat - ID Card - Fax',
    },
    state: { DISPLAYED: 'tavrin | chat id card' },
  },
  intervention: {
    action: { ACCEPTED: 'Chat - Offer - Accepted' },
    state: { DISPLAYED: 'tavrin | chat offer' },
  },
  landing: { state: { DISPLAYED: 'tavrin | chat' } },
  liveAgent: { action: { USER_CLOSES_AGENT_CHAT: 'Chat - Representative - Close' } },
  suggestions: {
    action: { ADVOCATE_CALLED: 'Chat - Advocate - Call', SELECTED: 'Chat - Suggestion' },
  },
};
